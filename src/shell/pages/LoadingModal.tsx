import { AppTexts } from '../../base/AppTexts';
import { ModalPage } from '../../ui/modal/ModalPage';

/** A short wait. The opener closes it. */
export const LoadingModal = () => (
  <ModalPage iconRef={AppTexts.LM_Icon} title={AppTexts.LM_Title} subtitle={AppTexts.LM_Subtitle} />
);
