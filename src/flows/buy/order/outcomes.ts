/*
 * Turns the state of an order into the texts, icon and buttons of the page that reports it.
 * Waiting and a lost answer are fixed values, while success and refusal are worked out from the
 * order or the error. Nothing here keeps state or navigates.
 */
import { SIMChannelEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';
import type { ErrorResponse, OnboardingDetails } from '../../../models/SDKModels';

/**
 * A missing button label means that the outcome offers no such button: processing has none,
 * unknown only the first.
 */
export type Outcome = {
  title: string;
  subtitle: string;
  iconRef: string;
  primaryButton?: string;
  secondaryButton?: string;
};

export const processing: Outcome = {
  title: AppTexts.BPrP_Title,
  subtitle: AppTexts.BPrP_Subtitle,
  iconRef: 'loading',
};

/** The order may have been placed, but its answer got lost. */
export const unknown: Outcome = {
  title: AppTexts.BOFP_Title_Unknown,
  subtitle: AppTexts.BOFP_Subtitle_Unknown,
  iconRef: 'error',
  primaryButton: AppTexts.BOFP_CheckButton_Unknown,
};

const PAYMENT_REFUSED = 406;

/** The welcome, in the words that fit the order and what is known of its delivery. */
export function placed({ simType, simChannel, email }: OnboardingDetails, deliveredBy?: string | null): Outcome {
  // The parts are joined without a separator, so each text brings its own line breaks. A null
  // date, a missing email or a SIM that is not from a shop adds an empty string and leaves no gap.
  const subtitle = [
    deliveredBy ? fillText(AppTexts.BOWP_ETA, { eta: deliveredBy }) : '',
    AppTexts.BOWP_Subscription[simType],
    simChannel === SIMChannelEnum.RETAIL ? AppTexts.BOWP_Retail : '',
    email ? fillText(AppTexts.BOWP_Email, { email }) : '',
    AppTexts.BOWP_Info[simChannel],
  ].join('');
  return {
    title: AppTexts.BOWP_Title[simChannel],
    subtitle,
    iconRef: 'sale',
    primaryButton: AppTexts.BOWP_PrimaryButton[simChannel],
    secondaryButton: AppTexts.BOWP_SecondaryButton,
  };
}

/**
 * Status 406 gives the payment texts; any other status, such as 500, gives the system ones.
 */
export function refused(error: ErrorResponse): Outcome {
  const isPayment = error.statusCode === PAYMENT_REFUSED;
  return {
    title: isPayment ? AppTexts.BOFP_Title_PaymentError : AppTexts.BOFP_Title_SystemError,
    subtitle: isPayment ? AppTexts.BOFP_Subtitle_PaymentError : AppTexts.BOFP_Subtitle_SystemError,
    iconRef: 'error',
    primaryButton: isPayment ? AppTexts.BOFP_ChangeButton_PaymentError : AppTexts.BOFP_ChangeButton_SystemError,
  };
}
