import { AppTexts } from '../../base/AppTexts';
import { InputPassword } from '../../ui/fields/InputPassword';
import type { InputTextProps } from '../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'forcedMessage' | 'isLoading'> & {
    /** The owner's verdict, besides the rules for passwords. */
    isValid?: boolean;
    onSubmit?: (password: string) => void;
    onChange?: (text: string) => void;
  };

/** The form that takes a new password. */
export function BuyPasswordInput({ title, subtitle, buttonLabel, isValid = true, ...field }: Props) {
  return (
    <ComponentLayout testID="buy-password" title={title} subtitle={subtitle} buttonLabel={buttonLabel}>
      <InputPassword
        {...field}
        testID="buy-password-input"
        autoCompleteType="new-password"
        label={AppTexts.BPP_Label}
        placeholder={AppTexts.BPP_Placeholder}
        emptyMessage={AppTexts.BPP_EmptyMessage}
        hidePassword={false}
        isValid={isValid}
      />
    </ComponentLayout>
  );
}
