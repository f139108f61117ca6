/*
 * Has the customer type a new PIN twice and stores it if both entries match. `type` receives the
 * digits; a full entry is either kept as `first`, to be asked for again, or passed to `confirm`. A
 * mismatch or a clear failure shows its message for a while and starts over, whereas a stored PIN,
 * or one in doubt, leads to the success page. `isPaused` keeps a further entry from being handled
 * while one is in progress, and `isFrozen` keeps the customer from leaving during the storing.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { mayHaveWorked } from '../../../client/failureKinds';
import { useLocalStorageService } from '../../../client/localStorageService';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { inDoubt } from '../../../stores/inDoubt';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useLater } from '../../../ui/hooks/useLater';
import { IconFont } from '../../../ui/icons/IconFont';
import { PINField } from './PINField';
import { useOnDismiss } from './useOnDismiss';

const { pinCodeLength } = AppConfig.constants;
/**
 * Milliseconds until a refusal gives way to the first question; the shake in `PINField` takes 510
 * of them.
 */
const REFUSAL_SHOWS = 1800;

const pinInDoubt = {
  title: inDoubt.title,
  subtitle: 'Your security settings show whether there is a PIN.',
};

/** Takes a new PIN, typed twice. */
export function SetPINCodeInputPage() {
  const navigation = useAppNavigation();
  const onDismiss = useOnDismiss();
  const storage = useLocalStorageService();
  const field = useRef<{ focus(): void }>(null);
  const later = useLater();
  const [pin, setPIN] = useState('');
  // Null during the first entry, then the PIN that the second one has to equal.
  const [first, setFirst] = useState<string | null>(null);
  const [refusal, setRefusal] = useState<string | null>(null);
  const [isPaused, setIsPaused] = useState(false);
  const [isFrozen, setIsFrozen] = useState(false);
  // Runs each time the page gets the focus, so the keyboard also returns after another page lay on
  // top. `useCallback` keeps a mere render from starting it again.
  useFocusEffect(useCallback(() => later(() => field.current?.focus(), 100), [later]));

  // Null asks for the first entry, a PIN for its repetition. Both start with no digits, no message
  // and the pause lifted.
  function ask(nextFirst: string | null) {
    setFirst(nextFirst);
    setPIN('');
    setRefusal(null);
    setIsPaused(false);
  }

  function refuse(message: string) {
    setRefusal(message);
    later(() => ask(null), REFUSAL_SHOWS);
  }

  async function confirm(second: string) {
    if (second !== first) return refuse(AppTexts.SPCIP_Wrong);
    setIsFrozen(true); // the customer must learn whether there is a PIN
    const stored = await accountPreferences.setPINCode(second);
    const failure = stored.getFailure();
    // Only a failure that rules out a stored PIN allows another try. One in doubt goes on below,
    // with the texts of `pinInDoubt`.
    if (failure && !mayHaveWorked(failure)) {
      setIsFrozen(false);
      return refuse(failure.message);
    }
    // Done for a PIN in doubt as well, since it may be in force.
    await storage.setWrongPINCount(0);
    // Not over a lock that has come meanwhile, for instance.
    if (await isStillOn(navigation)) {
      navigation.navigate('SetPINCodeSuccessPage', { onDismiss, ...(failure && pinInDoubt) });
    } else {
      // The page may come to the front again, so it must be usable and can be left once more.
      setIsFrozen(false);
      ask(null);
    }
  }

  function type(text: string) {
    setPIN(text);
    // Shorter texts only fill dots. During the pause the text is still shown, but a full one isn't
    // handled a second time.
    if (isPaused || text.length !== pinCodeLength) return;
    setIsPaused(true);
    // The filled dots stay in sight for a moment.
    if (first === null) later(() => ask(text), 200);
    else void confirm(text);
  }

  function close() {
    // Once frozen, a further tap or back press does nothing, so `onDismiss` isn't called again.
    if (isFrozen) return;
    setIsFrozen(true);
    onDismiss();
  }

  /** Back to the offer, when the customer came from there. */
  function goBack() {
    if (isFrozen) return;
    const isOffered = navigation.getState().routes.some(({ name }) => name === 'SetPINCodeInfoPage');
    if (isOffered) navigation.goBack();
    else close();
  }
  useBackButton(goBack);

  const question = first === null ? AppTexts.SPCIP_Create : AppTexts.SPCIP_Confirm;
  return (
    <ModalLayout theme="pink" onClose={close} isFrozen={isFrozen}>
      <IconFont iconRef="logo" size={38} style={styles.logo} />
      <View style={styles.entry}>
        <PINField ref={field} value={pin} onChange={type} status={refusal ?? question} isRefused={refusal !== null} />
      </View>
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  logo: { marginTop: 56, alignSelf: 'center' },
  entry: { marginTop: 90 },
});
