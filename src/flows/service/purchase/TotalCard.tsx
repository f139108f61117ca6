/*
 * Turns a plan summary into lines for products and reductions, and draws lines with a bold total
 * beneath them. The caller chooses which lines to join and passes the total separately.
 */
import { AppTexts } from '../../../base/AppTexts';
import { formatPrice } from '../../../models/formatters/money';
import type { PlanSummary } from '../../../models/SDKModels';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardWithItems } from '../../../ui/cards/CardWithItems';

/**
 * The amount is finished text, not a number to calculate with. Campaign amounts are taken as they
 * come, while wallet credits are formatted here with a minus in front; credits of 0 add no line.
 */
type Line = { iconRef: string; label?: string | null; amount: string | null };

/** What products cost, each by itself. */
export const productLines = ({ products }: PlanSummary): Line[] =>
  products.map(({ iconRef, name, originalPrice }) => ({ iconRef, label: name, amount: formatPrice(originalPrice) }));

/** What is taken off that today. */
export const reductionLines = ({ campaigns, walletCreditsApplied: credits }: PlanSummary): Line[] => [
  ...campaigns.map(({ name, amount }) => ({ iconRef: 'sale', label: name, amount })),
  ...(credits > 0 ? [{ iconRef: 'wallet', label: AppTexts.PS_WalletCredits, amount: `-${formatPrice(credits)}` }] : []),
];

/**
 * The total isn't summed from the lines, so the two agree only if the caller takes them from
 * matching data.
 */
type Props = { testID: string; isLoading: boolean; lines: Line[]; total: number };

/** How a total comes about. */
export function TotalCard({ testID, isLoading, lines, total }: Props) {
  // Appended last, whatever lines come in. Keys are positions because labels may be missing or
  // repeated.
  const totalLine = { iconRef: 'tarvel_on', label: AppTexts.PS_Total, amount: formatPrice(total), isBold: true };
  return (
    <CardWithItems testID={testID} showSeparator isLoading={isLoading}>
      {[...lines, totalLine].map((line, i) => (
        <CardLineItem key={i} {...line} />
      ))}
    </CardWithItems>
  );
}
