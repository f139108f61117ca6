import { AppTexts } from '../../base/AppTexts';
import { getFormattedAmount } from '../../models/formatters/money';
import { removeTrailingFullstop } from '../../models/formatters/removeTrailingFullstop';

export type PriceData = {
  totalAmount: number | string;
  promotionalText?: string[] | null;
};

export type PriceOptions = {
  data: PriceData;
  isLoading?: boolean;
  /** Stands after the amount in place of "today" or the monthly price's note. */
  priceInfo?: string;
  /** Shown in place of the total. */
  forcedPrice?: number | string | null;
  /** One more line under the price. */
  forcedMessage?: string | null;
  hidePromotionalText?: boolean;
};

/** What a price footer says: the price, and the promotions that led to it. */
export function priceLines(options: PriceOptions) {
  const { data, isLoading, priceInfo, forcedPrice, forcedMessage, hidePromotionalText } = options;
  if (isLoading) return { headline: AppTexts.BSF_Updating, lines: [] };
  const promotions = (!hidePromotionalText && data.promotionalText) || [];
  const suffix = promotions.length ? AppTexts.BSF_PriceToday : `/ ${AppTexts.BSF_PriceMonth}`;
  return {
    headline: `$${getFormattedAmount(forcedPrice || data.totalAmount)} ${priceInfo ?? suffix}`,
    // The first text only says that there is a promotion; "today" says that already.
    lines: [...promotions.slice(1).map(removeTrailingFullstop), ...(forcedMessage ? [forcedMessage] : [])],
  };
}
