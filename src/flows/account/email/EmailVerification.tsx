import { useEffect, useEffectEvent, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { newestOnly } from '../../../base/newestOnly';
import { useAppNavigation } from '../../../base/routeParams';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';

type Failure = { title?: string; subtitle: string };

type Props = {
  /** When the link was opened: each opening is verified anew. */
  timestamp?: number;
  /** Resolves why the address was not verified, or null. */
  verify: () => Promise<Failure | null>;
};

const verifying = { iconRef: 'loading', title: AppTexts.AEVP_Verifying };
const verified = {
  iconRef: 'envelope',
  title: AppTexts.AEVP_Title,
  subtitle: AppTexts.AEVP_Subtitle,
  primaryButton: AppTexts.AEVP_PrimaryButton,
};

/** Where the link of a verification e-mail lands. */
export function EmailVerification({ timestamp, verify }: Props) {
  const navigation = useAppNavigation();
  const [content, setContent] = useState<object>(verifying);
  const [runs] = useState(newestOnly);

  const run = useEffectEvent(async () => {
    const isNewest = runs.start();
    setContent(verifying);
    const failure = await verify();
    if (isNewest()) setContent(failure ? { iconRef: 'error', primaryButton: 'Ok', ...failure } : verified);
  });
  useEffect(() => void run(), [timestamp]);

  return (
    <ModalLayout theme="pink">
      <DynamicModalContent {...content} onPrimaryAction={() => navigation.navigate('TabHome')} onDismiss={() => {}} />
    </ModalLayout>
  );
}
