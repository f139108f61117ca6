import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { useSDKContext } from '../../../client/SDKContext';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { leaveRestrictedPage } from '../../../start/leaveRestrictedPage';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { IconLink } from '../../../ui/buttons/IconLink';
import { InputText } from '../../../ui/fields/InputText';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useLater } from '../../../ui/hooks/useLater';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { readTestCode } from './readTestCode';

const CODE_LENGTH = 6;

/** Takes the code that was sent by SMS, and so opens the pages that ask for one. */
export function OTPCodeInputModalPage() {
  const navigation = useAppNavigation();
  const { onSuccess, popForce } = useRouteParams<'OTPCodeInputModalPage'>();
  const gate = useSDKContext((sdk) => sdk.otpAuthenticatorRef).current;
  const msisdn = useServiceContext((store) => store.service.msisdn);
  const later = useLater();
  const [code, setCode] = useState('');
  const [isBusy, setIsBusy] = useState(false);
  const [isSent, setIsSent] = useState(false);
  const [failure, setFailure] = useState<string | null>(null);

  /** Resolves why no code was sent, or nothing. */
  async function request(isForced: boolean) {
    const result = await currentClient().getOTPCode(isForced);
    const testCode = result.isOk() && (await readTestCode());
    if (testCode) setCode(testCode);
    return result.getFailure()?.message;
  }
  const requestFirst = useEffectEvent(() => request(false));
  useFocusEffect(
    useCallback(() => {
      void requestFirst();
    }, []),
  );

  async function sendAnother() {
    const message = await request(true);
    if (message) return setFailure(message);
    setFailure(null);
    setIsSent(true);
    later(() => setIsSent(false), 3000);
  }

  async function submit(typed: string) {
    if (isBusy) return;
    setIsBusy(true);
    const result = await currentClient().verifyOTPCode(typed);
    if (!result.isOk()) {
      setIsBusy(false);
      return setFailure(result.getFailure().message);
    }
    const { tokenExpiry } = result.getSuccess();
    gate.set({ otpExpiry: tokenExpiry, isAuthed: true });
    setTimeout(() => {
      navigation.goBack();
      onSuccess?.(tokenExpiry);
    }, 250);
  }

  return (
    <ModalLayout onClose={popForce ?? leaveRestrictedPage} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        testID="security-code"
        title={AppTexts.OTPMP_Title}
        subtitle={fillText(AppTexts.OTPMP_Subtitle, { msisdn: FormatMobile(msisdn ?? '') || 'your registered number' })}
        buttonLabel={AppTexts.OTPMP_ButtonLabel}
        showButton={code !== ''}
        isLoading={isBusy}
        customButton={
          <IconLink testID="security-code-resend" onPress={sendAnother}>
            {isSent ? AppTexts.OTPMP_SecondaryButtonLabel_Sent : AppTexts.OTPMP_SecondaryButtonLabel_Send}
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
            setCode(text);
            setFailure(null);
          }}
          onSubmit={submit}
        />
      </ComponentLayout>
    </ModalLayout>
  );
}
