import { useState } from 'react';
import { GreenIdVerificationStatusEnum } from '../../../base/AppEnums';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { knownVerdicts, uploaded, uploadFailed, uploading } from './uploadVerdicts';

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
      return setContent(isVerified || isPending ? uploaded : uploadFailed);
    }
    // Staff may have the photo although its answer got lost.
    const check = await getStatus();
    const hasArrived = check.isOk() && check.getSuccess().status === GreenIdVerificationStatusEnum.PENDING;
    setContent(hasArrived ? uploaded : uploadFailed);
  });

  const goHome = () => navigation.navigate('HomeStack');
  return (
    <ModalPage
      testID="manual-id-upload-processing"
      theme="salmon"
      {...content}
      onPrimaryAction={goHome}
      onClose={goHome}
    />
  );
}
