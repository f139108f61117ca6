import { GreenIdVerificationStatusEnum as Status } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';

export const uploading = { iconRef: 'loading', title: AppTexts.MUVIPP_Title, subtitle: AppTexts.MUVIPP_Subtitle };

export const uploaded = {
  iconRef: 'tick-outlined',
  title: AppTexts.MUVSP_Title,
  subtitle: AppTexts.MUVSP_Subtitle,
  primaryButton: AppTexts.MUVSP_NextButton,
};

export const uploadFailed = {
  iconRef: 'error',
  title: AppTexts.MUVFP_Title,
  subtitle: AppTexts.MUVFP_Subtitle,
  primaryButton: AppTexts.MUVFP_PrimaryButton,
  showHelp: true,
};

const rejected = {
  iconRef: 'error',
  title: AppTexts.MUVRP_Title,
  subtitle: AppTexts.MUVRP_Subtitle,
  primaryButton: AppTexts.MUVSP_NextButton,
  showHelp: true,
};

/** Statuses that are shown at once when the check already has them. */
export const knownVerdicts: Partial<Record<Status, typeof uploaded>> = {
  [Status.PENDING]: uploaded,
  [Status.REJECTED]: rejected,
};
