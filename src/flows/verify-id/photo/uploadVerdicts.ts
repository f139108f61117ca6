/*
 * Holds what the customer sees while a photo is sent and afterwards. `ManualUploadVerifyingPage`
 * spreads one of these objects into its modal: first `uploading` or the verdict of a forced
 * status, then the outcome. If sending fails, the status of the check is looked up in
 * `knownVerdicts` before a failure is shown.
 */
import { GreenIdVerificationStatusEnum as Status } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { inDoubt } from '../../../stores/inDoubt';
import { verified } from '../outcome/verdicts';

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

/**
 * Shown when the failed request may have worked and the status has no entry in `knownVerdicts`, as
 * with LOCKED_OUT. The spread comes first so that the texts below it win.
 */
export const uploadInDoubt = {
  ...inDoubt,
  subtitle: 'Your photo may have arrived all the same. Please look at your identity check before you send another.',
  primaryButton: AppTexts.MUVSP_NextButton,
};

const rejected = {
  iconRef: 'error',
  title: AppTexts.MUVRP_Title,
  subtitle: AppTexts.MUVRP_Subtitle,
  primaryButton: AppTexts.MUVSP_NextButton,
  showHelp: true,
};

/** What the customer is told when the check has ended without this photo, or has it already. */
export const knownVerdicts: Partial<Record<Status, typeof uploaded>> = {
  [Status.PENDING]: uploaded,
  [Status.REJECTED]: rejected,
  [Status.VERIFIED]: verified,
  [Status.VERIFIED_ADMIN]: verified,
  [Status.VERIFIED_WITH_CHANGES]: verified,
};
