/*
 * Asks for one mobile number inside a `ComponentLayout` and passes it to the owner through
 * `onSubmit`. With `validate` the input submits by way of `useFieldCheck`, which is given the back
 * end's check and the owner's callback; its `problem` becomes the input's verdict, and its
 * `isBusy` goes to the layout and to `onLoading`. Without `validate` the input gets `onSubmit`
 * itself.
 */
import { currentClient } from '../../client/currentClient';
import { ComponentLayout, type ComponentLayoutProps } from '../frames/ComponentLayout';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { InputMobile } from './InputMobile';
import type { InputTextProps } from './InputText';
import { useFieldCheck } from './useFieldCheck';
import { verdictOf } from './verdictOf';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'placeholder' | 'infoMessage' | 'validMessage' | 'invalidMessage'> & {
    prefixTestID?: string;
    /** Asks the back end whether the number can be brought along before it is accepted. */
    validate?: boolean;
    /**
     * Not picked out by the component, so it reaches `InputMobile` with the rest of `field`.
     */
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
  const findProblem = async (number: string) => (await currentClient().verifyPhoneNumber(number)).getFailure();
  const { problem, isBusy, forget, submit } = useFieldCheck(findProblem, (number) => onSubmit?.(number));
  useOnOpenOrChange(isBusy, onLoading);

  // The verdict is spread after `field`: where both set the same prop, the verdict wins.
  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      isLoading={isBusy}
    >
      <InputMobile
        {...field}
        testID={`${prefixTestID}-input`}
        {...verdictOf(problem)}
        onChange={forget}
        onSubmit={validate ? submit : onSubmit}
      />
    </ComponentLayout>
  );
}
