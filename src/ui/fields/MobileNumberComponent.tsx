import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { newestOnly } from '../../base/newestOnly';
import { currentClient } from '../../client/currentClient';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { InputMobile } from './InputMobile';
import type { InputHandle, InputTextProps } from './InputText';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'placeholder' | 'infoMessage' | 'validMessage' | 'invalidMessage'> & {
    ref?: Ref<InputHandle>;
    prefixTestID?: string;
    layoutVariant?: ComponentLayoutProps['variant'];
    /** Asks the back end whether the number can be brought along before it is accepted. */
    validate?: boolean;
    usePhoneValidation?: boolean;
    /** Takes the ten digits. */
    onSubmit?: (number: string) => void;
    onLoading?: (isLoading: boolean) => void;
  };

/** The form that asks for a mobile number. */
export function MobileNumberComponent({
  ref,
  prefixTestID = 'mobile-number',
  layoutVariant,
  title,
  subtitle,
  buttonLabel,
  validate = false,
  onSubmit,
  onLoading,
  ...field
}: Props) {
  const input = useRef<InputHandle>(null);
  useImperativeHandle(ref, () => input.current!);
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);
  const [checks] = useState(newestOnly);
  useEffect(() => checks.drop, []);
  useEffect(() => onLoading?.(isLoading), [isLoading]);

  /** A reply about a number that was edited meanwhile counts for nothing. */
  function forgetCheck() {
    checks.drop();
    setIsLoading(false);
    setFailure(null);
  }

  async function submit(number: string) {
    if (!validate) return onSubmit?.(number);
    if (isLoading) return;
    const isNewest = checks.start();
    setIsLoading(true);
    const result = await currentClient().verifyPhoneNumber(number);
    if (!isNewest()) return;
    setIsLoading(false);
    result.when({ success: () => onSubmit?.(number), failure: ({ message }) => setFailure(message) });
  }

  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      variant={layoutVariant}
      isLoading={isLoading}
      onPress={() => input.current?.submit()}
    >
      <InputMobile
        {...field}
        ref={input}
        testID={`${prefixTestID}-input`}
        isValid={!failure}
        forcedMessage={failure}
        onChange={forgetCheck}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
