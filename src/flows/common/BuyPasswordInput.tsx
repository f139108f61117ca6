import { AppTexts } from '../../base/AppTexts';
import { InputPassword } from '../../ui/fields/InputPassword';
import type { InputTextProps } from '../../ui/fields/InputText';
import { type FieldFailure, verdictOf } from '../../ui/fields/verdictOf';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'isLoading' | 'autoCompleteType'> & {
    /** Why the owner didn't get on with the password, until it is edited. */
    failure?: FieldFailure | null;
    onSubmit?: (password: string) => void;
    onChange?: (text: string) => void;
  };

/** The form that takes a password, a new one unless `autoCompleteType` says otherwise. */
export function BuyPasswordInput({ title, subtitle, buttonLabel, failure = null, ...field }: Props) {
  return (
    <ComponentLayout testID="buy-password" title={title} subtitle={subtitle} buttonLabel={buttonLabel}>
      <InputPassword
        autoCompleteType="new-password"
        {...field}
        {...verdictOf(failure)}
        testID="buy-password-input"
        label={AppTexts.BPP_Label}
        placeholder={AppTexts.BPP_Placeholder}
        emptyMessage={AppTexts.BPP_EmptyMessage}
        hidePassword={false}
      />
    </ComponentLayout>
  );
}
