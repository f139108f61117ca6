import { useState } from 'react';
import { GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useOnChange } from '../../../ui/hooks/useOnChange';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { hasNoVerdict, isSettled, mismatch, verdictOn, verifying } from './verdicts';

const saves = {
  [GreenIdSourceGroupEnum.LICENCE]: 'saveDriversLicence',
  [GreenIdSourceGroupEnum.MEDICARE]: 'saveMedicareCard',
  [GreenIdSourceGroupEnum.PASSPORT]: 'saveAustralianPassport',
  [GreenIdSourceGroupEnum.VISA]: 'saveForeignPassport',
  [GreenIdSourceGroupEnum.MANUAL]: 'saveManualUpload',
} as const;

/** Sends a document's form, once, and says what came of it. */
export function VerifyingPage() {
  const navigation = useAppNavigation();
  const { group, forcedStatus } = useRouteParams<'VerifyingPage'>();
  const [content, setContent] = useState<ModalPageProps>(verifying);

  async function submit() {
    if (forcedStatus && isSettled(forcedStatus)) return setContent(verdictOn(forcedStatus));
    const save = group && saves[group];
    if (!save) return setContent(mismatch);
    const result = await GreenIdContext.getState()[save]();
    if (result.isOk()) return setContent(verdictOn(result.getSuccess().overallVerificationStatus));
    const error = result.getFailure();
    if (!hasNoVerdict(error)) return setContent(mismatch);
    if (navigation.isFocused()) navigation.navigate('VerifyIdErrorModalPage', { error });
  }
  useOnChange(forcedStatus, submit);

  const goHome = () => navigation.navigate('HomeStack');
  return (
    <ModalPage
      testID="id-verification-processing"
      theme="salmon"
      {...content}
      onPrimaryAction={() => (content === mismatch ? navigation.navigate('ChooseIdTypePage') : goHome())}
      onClose={goHome}
    />
  );
}
