/*
 * Keeps the typed date in its own state and checks it again on each render. The result of
 * checkDate goes two ways: its verdict to onValidate and to InputText, and its message to
 * InputText as the invalid one. The mask sets the slashes and limits the length.
 */
import { useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { checkDate, type DateLimits } from './checkDate';
import { InputText, type InputTextProps } from './InputText';
import type { OwnTextProps } from './OwnTextProps';

type Props = Omit<OwnTextProps, 'isValid'> &
  DateLimits &
  Pick<InputTextProps, 'label' | 'placeholder' | 'showPlaceholder' | 'hasFailedValidation' | 'infoMessage'> & {
    onChange?: (date: string) => void;
  };

/** A date as "DD/MM/YYYY" that says itself what is wrong with it. */
export function InputDate({
  testID = 'input-date',
  placeholder = AppTexts.ID_Placeholder,
  value,
  minimumDate,
  maximumDate,
  emptyMessage,
  invalidMessage,
  onValidate,
  onChange,
  ...others
}: Props) {
  // The value only fills the field at first. A later change of that prop doesn't reach the text.
  const [text, setText] = useState(value ?? '');
  const { isValid, message } = checkDate(text, { minimumDate, maximumDate, emptyMessage, invalidMessage });
  useOnOpenOrChange(isValid, onValidate);
  // Owners get the text as it is shown, slashes included, even while it isn't a full date.
  useOnOpenOrChange(text, onChange);
  return (
    <InputText
      {...others}
      testID={testID}
      placeholder={placeholder}
      value={text}
      onChange={setText}
      isValid={isValid}
      emptyMessage={emptyMessage}
      invalidMessage={message}
      mask="%D%D/%M%M/%Y%Y%Y%Y"
      keyboardType="number-pad"
      autoCapitalize="none"
      returnKeyType="go"
      returnKeyLabel="Go"
    />
  );
}
