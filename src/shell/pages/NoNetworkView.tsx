import { AppTexts } from '../../base/AppTexts';
import { ModalPage } from '../../ui/modal/ModalPage';

/** Says that the phone is offline. */
export const NoNetworkView = () => (
  <ModalPage iconRef="error" title={AppTexts.NNMP_Title} subtitle={AppTexts.NNMP_Title_Subtitle} />
);
