import type { InputTextProps } from './InputText';

/** Of fields that keep their own text: the owner gives the first one, and hears of edits and of their validity. */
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
