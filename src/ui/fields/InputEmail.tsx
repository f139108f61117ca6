/*
 * Keeps an email address as it is typed and hands it on without blanks. An address is accepted
 * when both the owner and isValidEmail agree, and that verdict goes to onValidate and to
 * InputText, which submits nothing else.
 */
import { type ReactNode, useState } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { removeSpaces } from '../../models/formatters/removeSpaces';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { InputText } from './InputText';
import type { OwnTextProps } from './OwnTextProps';
import { withoutUnseen } from './plainText';
import { isValidEmail } from './validators';

type Props = OwnTextProps & {
  infoMessage?: ReactNode;
  /** Lower case and without blanks; null for an empty field. */
  onChange?: (email: string | null) => void;
};

/**
 * Replaces the 50 characters that InputText allows by default. It counts because this field has no
 * mask.
 */
const LONGEST_ADDRESS = 254;

export function InputEmail({
  testID = 'input-email',
  value,
  isValid = false,
  onValidate,
  onChange,
  onSubmit,
  ...others
}: Props) {
  const [text, setText] = useState(value ?? '');
  // The owner's isValid is false unless given, so an owner that leaves it out never gets a submit.
  const isAccepted = isValid === true && isValidEmail(text.trim()); // keyboards and pasting add a blank that nobody sees
  useOnOpenOrChange(isAccepted, onValidate);
  return (
    <InputText
      {...others}
      testID={testID}
      label={AppTexts.IE_Label}
      placeholder={AppTexts.IE_Placeholder}
      invalidMessage={AppTexts.IE_InvalidMessage}
      value={text}
      isValid={isAccepted}
      maxLength={LONGEST_ADDRESS}
      isLowercase
      clean={withoutUnseen}
      keyboardType="email-address"
      autoCompleteType="email"
      autoCapitalize="none"
      onChange={(next) => {
        // The field keeps its blanks while the owner gets none. Writing the shortened text back
        // would change the field under the cursor.
        setText(next);
        onChange?.(removeSpaces(next));
      }}
      onSubmit={(email) => onSubmit?.(removeSpaces(email) ?? '')}
    />
  );
}
