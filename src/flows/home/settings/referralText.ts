import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';

type Facts = { title: string; template: string; value: string | null; isActivationCompleted: boolean };

/** What customers get for inviting a friend: from their activation on. The title stands in while the amount isn't known. */
export function referralText({ title, template, value, isActivationCompleted }: Facts) {
  const offer = value && fillText(template, { price: value });
  if (isActivationCompleted) return offer || title;
  const CTA = offer || title.charAt(0).toLowerCase() + title.slice(1);
  return CTA && fillText(AppTexts.TSP_ReferFriendInfo_NotActive, { CTA });
}
