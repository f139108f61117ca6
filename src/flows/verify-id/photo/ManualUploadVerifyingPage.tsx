import { useState } from 'react';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { GreenIdContext } from '../../../stores/greenId/GreenIdContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { knownVerdicts, uploaded, uploadFailed, uploading } from './uploadVerdicts';

/** Sends the photo, once, and says whether it has arrived. */
export function ManualUploadVerifyingPage() {
  const navigation = useAppNavigation();
  const { forcedStatus } = useRouteParams<'ManualUploadVerifyingPage'>();
  const known = forcedStatus && knownVerdicts[forcedStatus];
  const [content, setContent] = useState<ModalPageProps>(known ?? uploading);

  useOnOpen(async () => {
    if (known) return;
    const result = await GreenIdContext.getState().saveManualUpload();
    const reply = result.isOk() && result.getSuccess();
    setContent(reply && (reply.isVerified || reply.isPending) ? uploaded : uploadFailed);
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
