/*
 * Draws a name field with its title and button, and works out whether the text may be submitted.
 * It keeps its own copy of the text and a refusal flag, which the parent raises through forceError
 * and the next edit lowers.
 */
import { useEffect, useState } from 'react';
import { AppConfig } from '../../../base/AppConfig';
import { InputText, type InputTextProps } from '../../../ui/fields/InputText';
import { ComponentLayout, type ComponentLayoutProps } from '../../../ui/frames/ComponentLayout';

type Props = Pick<ComponentLayoutProps, 'title' | 'subtitle' | 'buttonLabel' | 'isLoading'> &
  Pick<
    InputTextProps,
    | 'value'
    | 'placeholder'
    | 'infoMessage'
    | 'emptyMessage'
    | 'invalidMessage'
    | 'forcedMessage'
    | 'isDisabled'
    | 'autoCapitalize'
  > & {
    prefixTestID?: string;
    /**
     * The mask repeats '%s' this many times: 3 gives '%s%s%s'.
     */
    maxLength?: number;
    /** With `validate`, what is typed must pass this as well. */
    validate?: boolean;
    /**
     * Must be given along with `validate`; without it no text counts as valid.
     */
    validateFn?: (text: string) => boolean;
    /** When it turns true the name counts as wrong until it is edited. */
    forceError?: boolean;
    onSubmit?: (name: string) => void;
    onChange?: () => void;
    onPress?: () => void;
  };

/** The form that asks for a name. */
export function BuyNameInput({
  prefixTestID = 'name',
  title,
  subtitle,
  buttonLabel,
  isLoading,
  value,
  maxLength = AppConfig.constants.nameInputMaxLength,
  validate = false,
  validateFn,
  forceError = false,
  autoCapitalize = 'sentences',
  onSubmit,
  onChange,
  ...field
}: Props) {
  const [text, setText] = useState(value ?? '');
  const [isRefused, setIsRefused] = useState(forceError);
  // Runs only when forceError changes. After an edit has cleared the flag, a parent that leaves
  // forceError at true does not raise it again: it must go to false first.
  useEffect(() => setIsRefused(forceError), [forceError]);
  // With `validate` off, 'Ada' is valid until it is refused and empty text is not; with it on,
  // validateFn must also return exactly true.
  const isValid = text !== '' && !isRefused && (!validate || validateFn?.(text) === true);

  return (
    <ComponentLayout
      testID={prefixTestID}
      title={title}
      subtitle={subtitle}
      buttonLabel={buttonLabel}
      isLoading={isLoading}
    >
      <InputText
        {...field}
        testID={`${prefixTestID}-input`}
        value={value}
        mask={'%s'.repeat(maxLength)}
        keyboardType="ascii-capable"
        autoCapitalize={autoCapitalize}
        isValid={isValid}
        hasFailedValidation={isRefused || Boolean(field.forcedMessage)}
        onChange={(next) => {
          setText(next);
          setIsRefused(false);
          onChange?.();
        }}
        onSubmit={onSubmit}
      />
    </ComponentLayout>
  );
}
