import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';

type Facts = { template: string; value: string | null; isActivationCompleted: boolean };

/** What customers get for inviting a friend: from their activation on. */
export function referralText({ template, value, isActivationCompleted }: Facts) {
  const CTA = fillText(template, { price: value });
  return isActivationCompleted ? CTA : fillText(AppTexts.TSP_ReferFriendInfo_NotActive, { CTA });
}
