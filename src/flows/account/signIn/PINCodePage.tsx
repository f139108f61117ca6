/*
 * Runs the PIN entry as a small state machine. Each time the page gets the focus, `show` puts it
 * back to "entering" and `begin` decides between the login page, the block, the sensor and the
 * keyboard. A PIN of full length goes through `check`, which ends in `unlock` or `refuse`. The
 * count of wrong PINs lies in storage, so it outlives the page, and only `unlock` sets it back to
 * zero here.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppConfig } from '../../../base/AppConfig';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { wait } from '../../../base/wait';
import { useLocalStorageService } from '../../../client/localStorageService';
import { useSDKContext } from '../../../client/SDKContext';
import { appStart } from '../../../start/appStart';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { IconLink } from '../../../ui/buttons/IconLink';
import { frameStyles } from '../../../ui/frames/frameStyles';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useLater } from '../../../ui/hooks/useLater';
import { IconFont } from '../../../ui/icons/IconFont';
import { Spinner } from '../../../ui/icons/Spinner';
import { TextSubtitle } from '../../../ui/text/TextSubtitle';
import { Colors } from '../../../ui/theme/Colors';
import { PINField, SHAKE_TIME } from '../pin/PINField';
import { useBioAuthHelper } from '../useBioAuthHelper';

const { pinCodeLength } = AppConfig.constants;
/** After so many wrong PINs in a row only the password opens the app. */
const MOST_WRONG_PINS = 10;
const BLOCKED = 'Too many wrong PINs. Please log in with your password.';
/**
 * Milliseconds for which the text of a refusal stays, unless typing removes it sooner.
 */
const REFUSAL_SHOWS = 1800;

/**
 * Steps without an entry fall back to the request to type the PIN. The message of a refusal goes
 * before both.
 */
const statuses: { [step in Step]?: string } = { checking: AppTexts.PCP_Loading, blocked: BLOCKED };

/** What the page is doing. Once it is "done" it is on its way to another page. */
type Step = 'entering' | 'checking' | 'refused' | 'blocked' | 'done';

/** Opens a locked app with the PIN, or with the phone's sensor. */
export function PINCodePage() {
  const navigation = useAppNavigation();
  const { onLogin } = useRouteParams<'PINCodePage'>();
  const storage = useLocalStorageService();
  const { halmAuthCredentialsRef } = useSDKContext('halmAuthCredentialsRef');
  const { hasSensor, showBioAuthPrompt } = useBioAuthHelper();
  const field = useRef<{ focus(): void }>(null);
  const later = useLater();
  const [pin, setPIN] = useState('');
  // An object and not a bare string, so that two refusals with the same text can be told apart by
  // identity.
  const [refusal, setRefusal] = useState<{ message: string } | null>(null);
  // Separate from the step "done", which `openLoginPage` sets too: only a real unlock replaces the
  // field with the spinner.
  const [isUnlocking, setIsUnlocking] = useState(false);
  const [step, setStepShown] = useState<Step>('entering');
  // Async code, such as the sensor's prompt, needs the latest step.
  const stepNow = useRef<Step>('entering');
  // A ref outlasts the reset in `show`, so coming back to the page doesn't bring up the prompt a
  // second time.
  const hasPrompted = useRef(false);

  // Turns false as soon as a full PIN is being checked or the customer has gone on to the
  // password.
  const canPrompt = async () => (await isStillOn(navigation)) && stepNow.current === 'entering';

  // Steps must change only through here. The ref is right at once for code that is waiting, and
  // the state follows with the next render.
  function setStep(next: Step) {
    stepNow.current = next;
    setStepShown(next);
  }

  /** The latest `onLogin`: a link opened meanwhile replaces it. */
  const goOn = useEffectEvent(() => onLogin?.());

  // Sets "done" before anything else, so a timer or check that is still pending finds that the
  // page has moved on.
  function unlock(method: 'app.unlock.pincode' | 'app.unlock.bioauth') {
    setStep('done');
    setIsUnlocking(true);
    void storage.setWrongPINCount(0);
    Actioner.trigger(keyDefs.UNLOCK, { method });
    goOn();
  }

  // The order matters: without credentials the login page takes over, and a blocked app gets
  // neither the sensor nor the keyboard. The keyboard opens last, once the prompt was skipped or
  // has failed.
  async function begin() {
    if (!halmAuthCredentialsRef.current) return navigation.navigate('LoginPage', { onLogin }); // a PIN opens nothing now
    if ((await storage.getWrongPINCount()) >= MOST_WRONG_PINS) return setStep('blocked');
    if (!hasPrompted.current && (await accountPreferences.hasBioAuthEnabled()) && (await hasSensor())) {
      hasPrompted.current = true;
      await wait(200); // the page is still sliding in
      if (await showBioAuthPrompt(canPrompt)) return unlock('app.unlock.bioauth');
    }
    field.current?.focus();
  }

  // Coming back from the login page finds the step at "done", in which a typed PIN would never be
  // checked, so all of the entry's state is reset here.
  const show = useEffectEvent(() => {
    setPIN('');
    setRefusal(null);
    setStep('entering');
    setIsUnlocking(false);
    later(begin, 300);
  });
  // The empty list keeps the callback the same between renders. With a new one the focus effect
  // would run after each key and wipe the PIN.
  useFocusEffect(useCallback(() => show(), []));

  /** The next PIN can be typed once the dots have shaken. */
  function refuse(message: string, next: Step = 'entering') {
    const shown = { message };
    setRefusal(shown);
    setStep('refused');
    later(() => {
      // The step has changed if the customer opened the login page or came back during the shake.
      // The timer then leaves the new state alone.
      if (stepNow.current !== 'refused') return;
      setPIN('');
      setStep(next);
    }, SHAKE_TIME);
    // Removes only its own refusal, so a newer one keeps its full time.
    later(() => setRefusal((held) => (held === shown ? null : held)), REFUSAL_SHOWS);
  }

  async function check(typed: string) {
    setStep('checking');
    const isSameStart = appStart.makeSameStartCheck();
    const result = await accountPreferences.checkPINCode(typed);
    // The answer is dropped, and no wrong PIN counted, if the page has left this step or the app
    // has started anew during the wait.
    if (stepNow.current !== 'checking' || !isSameStart()) return;
    // A check that failed says nothing about the PIN, so it doesn't add to the count.
    if (result.isError) return refuse(result.getFailure().message);
    if (result.getSuccess()) return unlock('app.unlock.pincode');
    // With 8 stored, a wrong PIN makes 9 and entry goes on; with 9 stored it makes 10, and the
    // page blocks after the shake.
    const wrongPINs = (await storage.getWrongPINCount()) + 1;
    // Written before `refuse` allows the next PIN, so the following check counts on from the new
    // number.
    await storage.setWrongPINCount(wrongPINs);
    refuse(AppTexts.PCP_Wrong, wrongPINs < MOST_WRONG_PINS ? 'entering' : 'blocked');
  }

  function type(text: string) {
    setPIN(text);
    setRefusal(null);
    // Text that changes during a check or a shake is shown but starts no second check.
    if (step === 'entering' && text.length === pinCodeLength) void check(text);
  }

  function openLoginPage() {
    // Reads the ref because a second tap can arrive before the render with the new step, and would
    // push the login page twice.
    if (stepNow.current === 'done') return;
    setStep('done');
    navigation.push('LoginPage', { onLogin, forceDefaultLoginFlow: true }); // over this one, so that "back" leads to the PIN
  }

  const LoginControl = step === 'blocked' ? ButtonRounded : IconLink; // by then the only way on
  return (
    <ModalLayout theme="pink" testID="pin-code">
      <IconFont iconRef="logo" size={38} style={styles.logo} />
      {isUnlocking ? (
        <View style={styles.unlocking}>
          <Spinner size="large" color={Colors.BLACK} />
          <TextSubtitle align="center">{AppTexts.PCP_Loading}</TextSubtitle>
        </View>
      ) : (
        <ScrollView
          automaticallyAdjustKeyboardInsets // the keyboard stays, and large text reaches under it
          keyboardShouldPersistTaps="always"
          alwaysBounceVertical={false}
          style={frameStyles.fill}
          contentContainerStyle={styles.entry}
        >
          <PINField
            ref={field}
            value={step === 'blocked' ? '' : pin}
            onChange={type}
            status={refusal?.message ?? statuses[step] ?? AppTexts.PCP_Insert}
            isRefused={refusal !== null}
            isDisabled={step === 'blocked'}
          />
          <LoginControl testID="pin-code-password" onPress={openLoginPage}>
            {AppTexts.PCP_Forgot}
          </LoginControl>
        </ScrollView>
      )}
    </ModalLayout>
  );
}

const styles = StyleSheet.create({
  logo: { marginTop: 56, alignSelf: 'center' },
  entry: { paddingTop: 90, alignItems: 'center', gap: 10 },
  unlocking: { marginTop: 110, alignItems: 'center', gap: 20 },
});
