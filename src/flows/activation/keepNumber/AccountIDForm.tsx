import { InputText, type InputTextProps } from '../../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';

const LENGTH = 40;

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> &
  Pick<InputTextProps, 'placeholder' | 'isValid' | 'invalidMessage' | 'isUppercase' | 'keyboardType' | 'onChange'> & {
    /** Why the number was refused; it can be sent again. */
    refusal: string | null;
    onSubmit(accountNumber: string): void;
  };

/** The form that asks for the account number with the previous provider. */
export const AccountIDForm = ({ title, subtitle, buttonLabel, isLoading, refusal, ...field }: Props) => (
  <ComponentLayout
    testID="port-account"
    title={title}
    subtitle={subtitle}
    buttonLabel={buttonLabel}
    isLoading={isLoading}
  >
    <InputText
      {...field}
      testID="port-account-input"
      mask={'%i'.repeat(LENGTH)}
      forcedMessage={refusal}
      hasFailedValidation={Boolean(refusal)}
    />
  </ComponentLayout>
);
