/*
 * Holds what the customer sees while an eSIM is set up, once it is there, and when that failed.
 * The first two are constants; a failure is put together from its reason and the order.
 */
import { AppTexts } from '../../../base/AppTexts';
import type { Order } from '../../../models/SDKModels';

const { EPPF_Title, EPPF_Subtitle, EPPF_PrimaryButton, EPPF_SecondaryButton } = AppTexts;

export const settingUp = { iconRef: 'loading', title: AppTexts.EPP_Title, subtitle: AppTexts.EPP_Subtitle };

export const isSetUp = {
  iconRef: 'esim',
  title: AppTexts.EPPS_Title,
  subtitle: AppTexts.EPPS_Subtitle,
  primaryButton: AppTexts.EPPS_PrimaryButton,
};

/** What the customer reads when there is no eSIM in the phone, or nobody could be told of it. */
export const failure = (reason: 'TooLong' | 'Wrong' | 'TooMany', { orderType, swapType }: Order) => {
  const texts = EPPF_Subtitle[orderType];
  // Only 'TooMany' has a subtitle for each kind of swap. Any other swapType, or none, falls back
  // to 'setup', so the lookup below doesn't depend on the order being a swap.
  const ofSwap = swapType === 'esim_esim' || swapType === 'physical_esim' ? swapType : 'setup';
  return {
    iconRef: 'alert',
    title: EPPF_Title[reason],
    subtitle: reason === 'TooMany' ? texts.TooMany[ofSwap] : texts[reason],
    primaryButton: EPPF_PrimaryButton[reason],
    secondaryButton: reason === 'TooMany' ? EPPF_SecondaryButton.TooMany : null,
  };
};
