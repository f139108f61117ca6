import { useState } from 'react';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { mayHaveWorked } from '../../../client/failureKinds';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { verified } from '../outcome/verdicts';
import { knownVerdicts, uploaded, uploadFailed, uploadInDoubt, uploading } from './uploadVerdicts';

/** Sends the photo, once, and says whether it has arrived. No `ProcessingPage`, since it can be left meanwhile. */
export function ManualUploadVerifyingPage() {
  const navigation = useAppNavigation();
  const { forcedStatus } = useRouteParams<'ManualUploadVerifyingPage'>();
  const known = forcedStatus && knownVerdicts[forcedStatus];
  const [content, setContent] = useState<ModalPageProps>(known ?? uploading);

  useOnOpen(async () => {
    if (known) return;
    const { saveManualUpload, getStatus } = GreenIdContext.getState();
    const result = await saveManualUpload();
    if (result.isOk()) {
      const { isVerified, isPending } = result.getSuccess();
      if (isVerified) return setContent(verified); // by an earlier document: then no photo was sent
      return setContent(isPending ? uploaded : uploadFailed);
    }
    // Staff may have the photo although its answer got lost, or the check has ended meanwhile.
    const check = await getStatus();
    const verdict = check.isOk() && knownVerdicts[check.getSuccess().status];
    setContent(verdict || (mayHaveWorked(result.getFailure()) ? uploadInDoubt : uploadFailed));
  });

  const goHome = () => navigation.navigate('HomeStack');
  return (
    <ModalPage
      testID="manual-id-upload-processing"
      theme="salmon"
      {...content}
      onPrimaryAction={goHome}
      onClose={goHome}
      back={goHome}
    />
  );
}
