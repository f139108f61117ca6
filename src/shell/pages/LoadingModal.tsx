import { AppTexts } from '../../base/AppTexts';
import { StatusModal } from './StatusModal';

/** A short wait. Whoever opens the page closes it. */
export const LoadingModal = () => (
  <StatusModal iconRef={AppTexts.LM_Icon} title={AppTexts.LM_Title} subtitle={AppTexts.LM_Subtitle} />
);
