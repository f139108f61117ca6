import { useState } from 'react';
import { GreenIdSourceGroupEnum, type GreenIdVerificationStatusEnum } from '../../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { AccountContext } from '../../../stores/account/AccountContext';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { useErrorPage } from '../start/useErrorPage';
import { hasEnded, isSettled, mismatch, verdictOn, verified, verifying } from './verdicts';

const saves = {
  [GreenIdSourceGroupEnum.LICENCE]: 'saveDriversLicence',
  [GreenIdSourceGroupEnum.MEDICARE]: 'saveMedicareCard',
  [GreenIdSourceGroupEnum.PASSPORT]: 'saveAustralianPassport',
  [GreenIdSourceGroupEnum.VISA]: 'saveForeignPassport',
  [GreenIdSourceGroupEnum.MANUAL]: 'saveManualUpload',
} as const;

/** The only refusal that is about what was sent. A document that doesn't match is no refusal. */
const NOT_ACCEPTED = 400;

/** Sends a document's form, once, and says what came of it. No `ProcessingPage`, since it can be left meanwhile. */
export function VerifyingPage() {
  const navigation = useAppNavigation();
  const { group, forcedStatus } = useRouteParams<'VerifyingPage'>();
  const [content, setContent] = useState<ModalPageProps>(verifying);
  const showFailure = useErrorPage();

  function show(status: GreenIdVerificationStatusEnum) {
    const verdict = verdictOn(status);
    setContent(verdict);
    // While the customer reads the good news, so that the home doesn't ask for the check any more.
    if (verdict === verified) void AccountContext.getState().getAccount(true);
  }

  async function submit() {
    if (forcedStatus && isSettled(forcedStatus)) return show(forcedStatus);
    const save = group && saves[group];
    if (!save) return setContent(mismatch);
    const { [save]: send, getStatus } = GreenIdContext.getState();
    const result = await send();
    if (result.isOk()) return show(result.getSuccess().overallVerificationStatus);
    const error = result.getFailure();
    // The check may have ended all the same: with this document, whose answer got lost, or with one before it.
    const status = (await getStatus()).getSuccess()?.status;
    if (status && (hasEnded(status) || error.statusCode === NOT_ACCEPTED)) show(status);
    else showFailure({ error });
  }
  useOnOpenOrChange(forcedStatus, submit);

  const goHome = () => navigation.navigate('HomeStack');
  return (
    <ModalPage
      testID="id-verification-processing"
      theme="salmon"
      {...content}
      onPrimaryAction={() => (content === mismatch ? navigation.navigate('ChooseIdTypePage') : goHome())}
      onClose={goHome}
      back="primary"
    />
  );
}
