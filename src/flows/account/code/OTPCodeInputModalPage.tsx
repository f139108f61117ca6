/*
 * Asks for a security code when the page gains focus, checks what the customer types and opens the
 * shared gate with the expiry that comes back. Then it closes itself and hands that expiry to
 * whoever opened it. Requests and checks both pass through settled, which gets a way to find out
 * what happened, and their failures end up in one message under the field.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { wait } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { settled } from '../../../client/fateOf';
import { useSDKContext } from '../../../client/SDKContext';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { leaveRestrictedPage } from '../../../start/leaveRestrictedPage';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { IconLink } from '../../../ui/buttons/IconLink';
import { InputText } from '../../../ui/fields/InputText';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useLater } from '../../../ui/hooks/useLater';
import { useRequest } from '../../../ui/hooks/useRequest';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { readTestCode } from './readTestCode';

/**
 * Sets both the mask of the field and the length at which the input counts as valid, so the two
 * can't drift apart.
 */
const CODE_LENGTH = 6;

/** Takes the code that was sent by SMS, and so opens the pages that ask for one. */
export function OTPCodeInputModalPage() {
  const navigation = useAppNavigation();
  const { onSuccess, popForce } = useRouteParams<'OTPCodeInputModalPage'>();
  // The gate is shared through the SDK context, so what is set here outlives this page.
  const gate = useSDKContext((sdk) => sdk.otpAuthenticatorRef).current;
  const msisdn = useServiceContext((store) => store.service.msisdn);
  const later = useLater();
  const { isBusy, send } = useRequest();
  const [code, setCode] = useState('');
  /** Whether there is a code to wait for. */
  const [hasCode, setHasCode] = useState(false);
  const [isSentAgain, setIsSentAgain] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);

  // Resolves whether a code was sent, which sendAnother needs to know. The first request isn't
  // forced; the customer's own is.
  async function request(isForced: boolean) {
    const result = await settled(await currentClient().getOTPCode(isForced), async () => false); // only the phone tells
    const testCode = result.isOk() && (await readTestCode());
    if (testCode) setCode(testCode);
    // Once a code has been sent, a later request that fails doesn't take that back: true || false
    // stays true, and the subtitle goes on naming the number.
    setHasCode((had) => had || result.isOk());
    // A success also clears the message of an earlier failure.
    setFailure(result.getFailure()?.message ?? null);
    return result.isOk();
  }
  // Lets the focus callback below keep its identity. If it changed with a render, the effect would
  // run again and ask for another code.
  const requestFirst = useEffectEvent(() => request(false));
  useFocusEffect(
    useCallback(() => {
      // The promise is dropped because a focus effect may return only a clean-up function.
      void requestFirst();
    }, []),
  );

  // The link says for three seconds that the code was sent. After a failure it keeps its label,
  // and the message tells why.
  async function sendAnother() {
    if (!(await request(true))) return;
    setIsSentAgain(true);
    later(() => setIsSentAgain(false), 3000);
  }

  /** A code works once. After a lost response it is refused, although it has opened the gate. */
  async function check(typed: string) {
    const client = currentClient();
    const result = await client.verifyOTPCode(typed);
    let otpExpiry = result.getSuccess()?.tokenExpiry ?? null;
    // If the fate of the check is unclear, the status of the gate decides. When the code did its
    // work but the response was lost, isAuthed is true and otpExpiry is taken from the status;
    // otherwise it becomes null and the check counts as failed.
    const checked = await settled(result, async () => {
      const status = (await client.getOTPAuthStatus()).getSuccess();
      otpExpiry = status?.isAuthed ? status.otpExpiry : null;
      return otpExpiry !== null;
    });
    // The expiry decides and the message only explains: submit looks at the message only when
    // there is no expiry.
    return { otpExpiry, message: checked.getFailure()?.message ?? null };
  }

  const submit = (typed: string) =>
    send(
      () => check(typed),
      async ({ otpExpiry, message }) => {
        // Without an expiry the gate stays as it was and the page stays open for another try.
        if (!otpExpiry) return setFailure(message);
        // Must come before goBack and onSuccess, so that the page which appears next finds the
        // gate open.
        gate.set({ otpExpiry, isAuthed: true });
        await wait(250);
        if (!(await isStillOn(navigation))) return; // closed meanwhile: nothing opens by itself
        navigation.goBack();
        onSuccess?.(otpExpiry);
      },
    );

  // Whoever opens the page can replace the way out. The back button and the modal's own close
  // share it, so neither gets round the other.
  const close = popForce ?? leaveRestrictedPage;
  useBackButton(close);

  // Uses || rather than ??, so that an empty text gives way to the general wording too, not just a
  // missing one.
  const number = FormatMobile(msisdn ?? '') || 'your registered number';
  return (
    <ModalLayout onClose={close} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        testID="security-code"
        title={AppTexts.OTPMP_Title}
        subtitle={hasCode ? fillText(AppTexts.OTPMP_Subtitle, { msisdn: number }) : AppTexts.OTPMP_Subtitle_NotSent}
        buttonLabel={AppTexts.OTPMP_ButtonLabel}
        showButton={code !== ''}
        isLoading={isBusy}
        customButton={
          <IconLink testID="security-code-resend" onPress={sendAnother}>
            {isSentAgain ? AppTexts.OTPMP_SecondaryButtonLabel_Sent : AppTexts.OTPMP_SecondaryButtonLabel_Send}
          </IconLink>
        }
      >
        <InputText
          testID="security-code-input"
          placeholder={AppTexts.OTPMP_Placeholder}
          invalidMessage={AppTexts.OTPMP_InvalidMessage}
          mask={'%d'.repeat(CODE_LENGTH)}
          keyboardType="number-pad"
          autoCompleteType="one-time-code"
          autoCapitalize="none"
          returnKeyLabel="Go"
          value={code}
          isValid={code.length === CODE_LENGTH}
          hasFailedValidation={failure !== null}
          forcedMessage={failure}
          onChange={(text) => {
            // Any change of the text removes the old failure, which would otherwise keep marking
            // the new input as wrong.
            setCode(text);
            setFailure(null);
          }}
          onSubmit={submit}
        />
      </ComponentLayout>
    </ModalLayout>
  );
}
