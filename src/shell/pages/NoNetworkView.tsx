import { AppTexts } from '../../base/AppTexts';
import { StatusModal } from './StatusModal';

/** Says that the phone is offline. */
export const NoNetworkView = () => (
  <StatusModal iconRef="error" title={AppTexts.NNMP_Title} subtitle={AppTexts.NNMP_Title_Subtitle} />
);
