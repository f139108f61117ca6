/*
 * Collects address and password, checks both on the phone and only then calls `onSubmit`, whose
 * resolved text appears at the password field. Each refusal is stored with the exact text it was
 * about, and is shown only while the fields still hold that text. Both return keys and the button
 * go through the same delayed `submit`.
 */
import { useEffectEvent, useRef, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { TouchableOpacityActionWrapper } from '../../../ui/buttons/TouchableOpacityActionWrapper';
import { InputEmail } from '../../../ui/fields/InputEmail';
import { InputPassword } from '../../../ui/fields/InputPassword';
import type { InputHandle } from '../../../ui/fields/InputText';
import { passwordRequirements } from '../../../ui/fields/passwordRequirements';
import { withoutFullStop } from '../../../ui/fields/plainText';
import { isValidEmail } from '../../../ui/fields/validators';
import { useLater } from '../../../ui/hooks/useLater';
import { useRequest } from '../../../ui/hooks/useRequest';
import { StyledText } from '../../../ui/text/StyledText';
import { loginStyles } from './loginStyles';

/**
 * `isBusy` only puts the spinner on the button, while `isFrozen` also stops submitting and the
 * link for a forgotten password. `LoginPage` freezes the form without making it busy while it
 * moves on to the sign-up.
 */
type Props = {
  isBusy: boolean;
  isFrozen: boolean;
  /** Resolves why the customer was not signed in, or nothing. */
  onSubmit: (email: string, password: string) => Promise<string | undefined>;
  onForgotPassword: (email: string) => void;
};

/**
 * Checks the address first, so with two bad fields only the address is refused and gets the focus.
 * Null means that both may be sent.
 */
function refuse(email: string, password: string) {
  if (!isValidEmail(email)) return { email: AppTexts.IE_InvalidMessage };
  if (!passwordRequirements(password, { special: 0 }).valid) return { password: AppTexts.LP_InvalidPassword };
  return null;
}

export function LoginForm({ isBusy, isFrozen, onSubmit, onForgotPassword }: Props) {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const typed = `${email} ${password}`;
  const [refused, setRefused] = useState<{ of: string; email?: string; password?: string } | null>(null);
  // After a refusal of password "abc", typing a "d" changes `typed` and hides it. Deleting the "d"
  // brings it back, since `refused` itself is still held.
  const refusal = refused?.of === typed ? refused : null; // none stays beside a corrected text
  const [resets, setResets] = useState(0);
  const emailField = useRef<InputHandle>(null);
  const passwordField = useRef<InputHandle>(null);
  const { send } = useRequest();
  const later = useLater();

  // Tries the address as it was typed, and a second time without its full stop only if the first
  // try failed and there was one to remove. The customer then sees the outcome of the second try.
  async function logIn() {
    const failure = await onSubmit(email, password);
    // Only accounts from earlier have a full stop behind their address.
    const account = withoutFullStop(email);
    return failure && account !== email ? onSubmit(account, password) : failure;
  }

  // An effect event reads the state of the latest render, so the delayed call sees keys that
  // arrived after the press. `isFrozen` is tested here as well because the return key doesn't pass
  // through the disabled button.
  const submitTyped = useEffectEvent(() => {
    if (isFrozen) return;
    const problem = refuse(email, password);
    // With no problem this stores null, which clears an earlier refusal before the new request.
    setRefused(problem && { of: typed, ...problem });
    if (problem) return (problem.email ? emailField : passwordField).current?.focus();
    Keyboard.dismiss();
    // `typed` is the text from the moment of sending. If the customer edits a field during the
    // wait, the failure no longer matches and stays hidden.
    return send(logIn, (failure) => failure && setRefused({ of: typed, password: failure }));
  });
  /** Keys that reach a busy app together with it count. */
  const submit = () => later(() => submitTyped(), 0);

  return (
    <>
      <InputEmail
        ref={emailField}
        testID="login-email"
        isValid={!refusal?.email}
        forcedMessage={refusal?.email}
        onChange={(text) => setEmail(text ?? '')}
        onSubmit={submit}
      />
      <InputPassword
        key={resets} // a forgotten password goes
        ref={passwordField}
        testID="login-password"
        placeholder={AppTexts.LP_PasswordPlaceholder}
        invalidMessage={AppTexts.LP_InvalidPassword}
        hideInfo
        // A refused password may be sent again: the refusal can lie with the connection.
        hasFailedValidation={Boolean(refusal?.password)}
        forcedMessage={refusal?.password}
        onChange={setPassword}
        onSubmit={submit}
      />
      <TouchableOpacityActionWrapper
        testID="login-forgot-password"
        disabled={isFrozen}
        onPress={() => {
          // A new key makes React mount a fresh password field, so whatever the old one held
          // inside is dropped.
          setResets(resets + 1);
          setRefused(null);
          onForgotPassword(email);
        }}
        style={styles.forgot}
      >
        <StyledText style={loginStyles.link}>{AppTexts.LP_ForgotPasswordButton}</StyledText>
      </TouchableOpacityActionWrapper>
      <ButtonRounded testID="login-button" isLoading={isBusy} isFrozen={isFrozen} onPress={submit}>
        {AppTexts.LP_LoginButton}
      </ButtonRounded>
    </>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-end', marginRight: 36, marginBottom: 24, paddingVertical: 8 },
});
