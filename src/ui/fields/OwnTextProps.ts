import type { InputTextProps } from './InputText';

/** For uncontrolled fields: `value` is only the initial text. */
export type OwnTextProps = Pick<
  InputTextProps,
  | 'ref'
  | 'testID'
  | 'value'
  | 'isValid'
  | 'hasFailedValidation'
  | 'isLoading'
  | 'hasSpinner'
  | 'validMessage'
  | 'forcedMessage'
  | 'onFocus'
  | 'onBlur'
  | 'onSubmit'
> & {
  /** Called when the field first shows, and whenever its validity changes. */
  onValidate?: (isValid: boolean) => void;
};
