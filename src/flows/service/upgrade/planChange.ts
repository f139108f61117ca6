import type { DateTime } from 'luxon';
import { AppTexts } from '../../../base/AppTexts';
import { formatDate } from '../../../models/formatters/dates';
import { fillText } from '../../../models/formatters/fillText';
import { getDaysLeft } from '../../../models/formatters/getDaysLeft';
import { subtractPrices } from '../../../models/formatters/money';
import type { Product } from '../../../models/SDKModels';

/** How a change of plan goes: a cheaper plan waits for the next renewal, any other starts and is paid today. */
export const planChange = (from: Product, to: Product) => ({
  isDowngrade: to.price < from.price,
  difference: subtractPrices(to.price, from.price),
});

/** "5 Mar" */
export const renewalDay = (date: DateTime) => formatDate(date.toLocal(), 'd MMM');

/** "in 12 days (5 Mar)" */
export const renewsWhen = (date: DateTime) => `${getDaysLeft(date)} (${renewalDay(date)})`;

/** What follows from a change that went through. `renewal` is null while that day isn't known. */
export function changedText(isDowngrade: boolean, renewal: DateTime | null) {
  if (!renewal) return isDowngrade ? AppTexts.CPLPP_SuccessMessage_default : AppTexts.PCPMP_Success_Subtitle_Default;
  const text = isDowngrade ? AppTexts.PCPMP_Success_Subtitle_Downgrade : AppTexts.PCPMP_Success_Subtitle_Upgrade;
  const days_from_now = getDaysLeft(renewal);
  const today = text.replace('{{days_from_now}} time on', 'today,');
  const date = formatDate(renewal.toLocal(), 'dd MMMM yyyy');
  return fillText(days_from_now === 'today' ? today : text, { days_from_now, date });
}

const icons = { calls: 'phone', data: 'databanking', text: 'comment' };

/** The glyph for something that an upgrade brings, by what its text speaks of. */
export const iconOfExtra = (text: string) =>
  Object.entries(icons).find(([word]) => text.includes(word))?.[1] ?? 'tarvel';
