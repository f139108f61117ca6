/*
 * Holds the password and whether it is hidden, and measures the text against the password rules on
 * each render. The same rules decide whether InputText may submit and fill the checklist below it,
 * so the two can't disagree. The button on the right only flips the hiding; the text stays as it
 * is.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../base/AppTexts';
import { TouchableOpacityActionWrapper } from '../buttons/TouchableOpacityActionWrapper';
import { useOnOpenOrChange } from '../hooks/useOnOpenOrChange';
import { IconFont } from '../icons/IconFont';
import { InputText, type InputTextProps } from './InputText';
import type { OwnTextProps } from './OwnTextProps';
import { PasswordChecklist } from './PasswordChecklist';
import { passwordRequirements } from './passwordRequirements';

type Props = OwnTextProps &
  Pick<InputTextProps, 'label' | 'placeholder' | 'invalidMessage' | 'emptyMessage' | 'autoCompleteType'> & {
    /** Leaves out the checklist. */
    hideInfo?: boolean;
    /** Whether the password is hidden at first. */
    hidePassword?: boolean;
    /**
     * Gets the text as typed, whether or not it meets the rules.
     */
    onChange?: (password: string) => void;
  };

export function InputPassword({
  testID = 'input-password',
  placeholder = AppTexts.IP_Placeholder,
  autoCompleteType = 'current-password',
  value,
  isValid = true,
  hideInfo = false,
  hidePassword = true,
  onValidate,
  onChange,
  ...others
}: Props) {
  const [text, setText] = useState(value ?? '');
  // The prop only sets the start. From then on the eye button decides, and a later change of
  // hidePassword has no effect.
  const [isHidden, setIsHidden] = useState(hidePassword);
  // With special at 0, "Secret12" is enough: eight characters, a number, and letters of both
  // cases.
  const rules = passwordRequirements(text, { special: 0 });
  // Both must agree. An isValid of null counts as a refusal here, so the owner can hold back a
  // password that meets all the rules, but can't let a weaker one through.
  const isAccepted = isValid === true && rules.valid;
  useOnOpenOrChange(isAccepted, onValidate);
  useOnOpenOrChange(text, onChange);
  return (
    <InputText
      {...others}
      testID={testID}
      placeholder={placeholder}
      value={text}
      isValid={isAccepted}
      onChange={setText}
      infoMessage={hideInfo ? null : PasswordChecklist({ rules })}
      isSecure={isHidden}
      autoCompleteType={autoCompleteType}
      autoCapitalize="none"
      style={!hideInfo && styles.withRules}
      returnKeyType="go"
      returnKeyLabel="Go"
      InputRightComponent={
        <TouchableOpacityActionWrapper
          testID={`${testID}-visibility`}
          aria-label={isHidden ? 'Show password' : 'Hide password'}
          hitSlop={8}
          onPress={() => setIsHidden(!isHidden)}
        >
          <IconFont iconRef={isHidden ? 'eye_hidden' : 'eye'} size={36} />
        </TouchableOpacityActionWrapper>
      }
    />
  );
}

const styles = StyleSheet.create({
  /** The rules take two lines until the last one is met: what comes below stays where it is. */
  withRules: { minHeight: 108 },
});
