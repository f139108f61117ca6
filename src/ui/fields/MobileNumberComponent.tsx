import { useEffect, useState } from 'react';
import { newestOnly } from '../../base/newestOnly';
import { currentClient } from '../../client/currentClient';
import type { ErrorResponse } from '../../models/SDKModels';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { useFrontCheck } from '../hooks/useFrontCheck';
import { useOnChange } from '../hooks/useOnChange';
import { InputMobile } from './InputMobile';
import type { InputTextProps } from './InputText';
import { verdictOf } from './verdictOf';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'placeholder' | 'infoMessage' | 'validMessage' | 'invalidMessage'> & {
    prefixTestID?: string;
    /** Asks the back end whether the number can be brought along before it is accepted. */
    validate?: boolean;
    usePhoneValidation?: boolean;
    /** Takes the ten digits. */
    onSubmit?: (number: string) => void;
    onLoading?: (isLoading: boolean) => void;
  };

/** The form that asks for a mobile number. */
export function MobileNumberComponent({
  prefixTestID = 'mobile-number',
  title,
  subtitle,
  buttonLabel,
  validate = false,
  onSubmit,
  onLoading,
  ...field
}: Props) {
  const [isLoading, setIsLoading] = useState(false);
  const [failure, setFailure] = useState<ErrorResponse | null>(null);
  const [checks] = useState(newestOnly);
  const isInFront = useFrontCheck();
  useEffect(() => checks.drop, [checks]);
  useOnChange(isLoading, onLoading);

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
    setFailure(null);
    setIsLoading(true);
    const result = await currentClient().verifyPhoneNumber(number);
    if (!isNewest()) return;
    setIsLoading(false);
    if (!isInFront()) return; // the customer has gone back
    result.when({ success: () => onSubmit?.(number), failure: setFailure });
  }

  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      isLoading={isLoading}
    >
      <InputMobile
        {...field}
        testID={`${prefixTestID}-input`}
        {...verdictOf(failure)}
        onChange={forgetCheck}
        onSubmit={submit}
      />
    </ComponentLayout>
  );
}
