import { useRef, useState } from 'react';
import { ModalLayout } from '../frames/ModalLayout';
import { useBackButton } from '../hooks/useBackButton';
import { DynamicModalContent, type ModalContent } from './DynamicModalContent';

type Button = 'primary' | 'secondary';

export type ModalPageProps = Omit<ModalContent, 'theme' | 'onPrimaryAction' | 'onSecondaryAction'> & {
  /** The colour of the page: a theme's name, perhaps from a remote record. */
  theme?: string | null;
  /** The picture's, where it differs. */
  iconTheme?: string | null;
  /** Without it there is no cross, nor while something runs. */
  onClose?: (() => void) | null;
  /** While an action runs, its button shows that, and no other can be pressed. */
  onPrimaryAction?: (() => unknown) | null;
  onSecondaryAction?: (() => unknown) | null;
  /** What the phone's back button presses or does. Without it, "back" closes the page. */
  back?: Button | (() => void);
  paddingTop?: number;
};

function BackButton({ onBack }: { onBack: () => void }) {
  useBackButton(onBack);
  return null;
}

/** A page that tells something, and offers one or two ways on. */
export function ModalPage({
  theme = 'pink',
  iconTheme = theme,
  onClose,
  back,
  paddingTop,
  onPrimaryAction,
  onSecondaryAction,
  isLoading = false,
  isFrozen = false,
  ...content
}: ModalPageProps) {
  const isRunning = useRef(false);
  const [running, setRunning] = useState<Button | null>(null);

  const press = (button: Button, action?: (() => unknown) | null) => async () => {
    if (isRunning.current || isFrozen) return;
    isRunning.current = true;
    try {
      const work = action?.();
      if (!(work instanceof Promise)) return;
      setRunning(button);
      await work;
    } finally {
      isRunning.current = false;
      setRunning(null);
    }
  };

  const isBusy = isFrozen || running !== null;
  const ways = {
    primary: press('primary', onPrimaryAction),
    secondary: press('secondary', onSecondaryAction),
  };
  return (
    <ModalLayout
      label={content.title}
      theme={theme}
      onClose={onClose}
      hideCloseButton={isBusy}
      isFrozen={isBusy}
      paddingTop={paddingTop}
    >
      {back && <BackButton onBack={typeof back === 'string' ? ways[back] : () => !isBusy && back()} />}
      <DynamicModalContent
        {...content}
        theme={iconTheme}
        onPrimaryAction={onPrimaryAction && ways.primary}
        onSecondaryAction={onSecondaryAction && ways.secondary}
        isLoading={isLoading || running === 'primary'}
        isFrozen={isBusy}
      />
    </ModalLayout>
  );
}
