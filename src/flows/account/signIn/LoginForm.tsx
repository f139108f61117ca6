import { useRef, useState } from 'react';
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
import { StyledText } from '../../../ui/text/StyledText';
import { loginStyles } from './loginStyles';

type Props = {
  isBusy: boolean;
  isFrozen: boolean;
  /** Resolves why the customer was not signed in, or nothing. */
  onSubmit: (email: string, password: string) => Promise<string | undefined>;
  onForgotPassword: () => void;
};

/** What stands under a field after it was refused. */
type Refusal = { email?: string; password?: string };

function refuse(email: string, password: string): Refusal | null {
  if (!isValidEmail(email)) return { email: AppTexts.IE_InvalidMessage };
  if (!passwordRequirements(password, { special: 0 }).valid) return { password: AppTexts.LP_InvalidPassword };
  return null;
}

export function LoginForm({ isBusy, isFrozen, onSubmit, onForgotPassword }: Props) {
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [refusal, setRefusal] = useState<Refusal>({});
  const [resets, setResets] = useState(0);
  const emailField = useRef<InputHandle>(null);
  const passwordField = useRef<InputHandle>(null);

  /** A field's own text may be newer than the form's state. */
  async function submit(address = email, secret = password) {
    if (isFrozen) return;
    const refused = refuse(address, secret);
    setRefusal(refused ?? {});
    if (refused) return (refused.email ? emailField : passwordField).current?.focus();
    Keyboard.dismiss();
    let failure = await onSubmit(address, secret);
    // Only accounts from earlier have a full stop behind their address.
    const account = withoutFullStop(address);
    if (failure && account !== address) failure = await onSubmit(account, secret);
    if (failure) setRefusal({ password: failure });
  }

  return (
    <>
      <InputEmail
        ref={emailField}
        testID="login-email"
        isValid={!refusal.email}
        forcedMessage={refusal.email}
        onChange={(text) => {
          setEmail(text ?? '');
          setRefusal({});
        }}
        onSubmit={(typed) => submit(typed)}
      />
      <InputPassword
        key={resets} // a forgotten password goes, and its refusal with it
        ref={passwordField}
        testID="login-password"
        placeholder={AppTexts.LP_PasswordPlaceholder}
        invalidMessage={AppTexts.LP_InvalidPassword}
        hideInfo
        // A refused password may be sent again: the refusal can lie with the connection.
        hasFailedValidation={Boolean(refusal.password)}
        forcedMessage={refusal.password}
        onChange={(text) => {
          setPassword(text);
          setRefusal({});
        }}
        onSubmit={(typed) => submit(email, typed)}
      />
      <TouchableOpacityActionWrapper
        testID="login-forgot-password"
        disabled={isFrozen}
        onPress={() => {
          setResets(resets + 1);
          onForgotPassword();
        }}
        style={styles.forgot}
      >
        <StyledText style={loginStyles.link}>{AppTexts.LP_ForgotPasswordButton}</StyledText>
      </TouchableOpacityActionWrapper>
      <ButtonRounded testID="login-button" isLoading={isBusy} isFrozen={isFrozen} onPress={() => submit()}>
        {AppTexts.LP_LoginButton}
      </ButtonRounded>
    </>
  );
}

const styles = StyleSheet.create({
  forgot: { alignSelf: 'flex-end', marginRight: 36, marginBottom: 24, paddingVertical: 8 },
});
