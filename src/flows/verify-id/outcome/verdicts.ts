import { GreenIdVerificationStatusEnum as Status } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';

export const verifying = { iconRef: 'loading', title: AppTexts.VIDVP_Title, subtitle: AppTexts.VIDVP_Subtitle };

export const verified = {
  iconRef: 'sale',
  title: AppTexts.VIDSP_Title,
  subtitle: AppTexts.VIDSP_Subtitle,
  primaryButton: AppTexts.VIDSP_NextButton,
};

/** The details don't match: the only verdict after which another document may be tried. */
export const mismatch = {
  iconRef: 'error',
  title: AppTexts.VIDFP_Title,
  subtitle: AppTexts.VIDFP_Subtitle,
  bulletPoints: AppTexts.VIDFP_Actions,
  primaryButton: AppTexts.VIDFP_NextButton,
};

const verdicts = {
  [Status.VERIFIED]: verified,
  [Status.VERIFIED_ADMIN]: verified,
  [Status.VERIFIED_WITH_CHANGES]: verified,
  [Status.LOCKED_OUT]: {
    iconRef: 'error',
    title: AppTexts.VIDLOP_Title,
    subtitle: AppTexts.VIDLOP_Subtitle,
    primaryButton: AppTexts.VIDLOP_NextButton,
    showHelp: true,
  },
  [Status.PENDING]: {
    iconRef: 'sphere',
    title: AppTexts.VIDPP_Title,
    subtitle: AppTexts.VIDPP_Subtitle,
    primaryButton: AppTexts.VIDPP_NextButton,
  },
};

/** Whether the check takes no other document. */
export const hasEnded = (status: Status): status is keyof typeof verdicts => status in verdicts;

/** What the customer is told about a document, by the status of the check after it. */
export const verdictOn = (status: Status) => (hasEnded(status) ? verdicts[status] : mismatch);

/** Statuses that are shown at once when the check already has them. */
export const isSettled = (status?: Status) => status === Status.PENDING || status === Status.LOCKED_OUT;
