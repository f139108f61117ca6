import { type Ref, useImperativeHandle, useRef } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { InputPassword } from '../../ui/fields/InputPassword';
import type { InputHandle, InputTextProps } from '../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../ui/frames/ComponentLayout';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel'> &
  Pick<InputTextProps, 'value' | 'forcedMessage' | 'isLoading'> & {
    ref?: Ref<InputHandle>;
    layoutVariant?: ComponentLayoutProps['variant'];
    /** The owner's verdict, besides the rules for passwords. */
    isValid?: boolean;
    onSubmit?: (password: string) => void;
    onChange?: (text: string) => void;
  };

/** The form that takes a new password. */
export function BuyPasswordInput({
  ref,
  title,
  subtitle,
  buttonLabel,
  layoutVariant,
  isValid = true,
  ...field
}: Props) {
  const input = useRef<InputHandle>(null);
  useImperativeHandle(ref, () => input.current!);
  return (
    <ComponentLayout
      testID="buy-password"
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      variant={layoutVariant}
      onPress={() => input.current?.submit()}
    >
      <InputPassword
        {...field}
        ref={input}
        testID="buy-password-input"
        label={AppTexts.BPP_Label}
        placeholder={AppTexts.BPP_Placeholder}
        emptyMessage={AppTexts.BPP_EmptyMessage}
        hidePassword={false}
        isValid={isValid}
      />
    </ComponentLayout>
  );
}
