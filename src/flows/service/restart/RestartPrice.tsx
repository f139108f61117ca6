import { AppTexts } from '../../../base/AppTexts';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { SummaryCard } from '../../../ui/cards/plan/SummaryCard';
import type { Price } from '../purchase/prices';
import type { useRestartPromoCode } from './useRestartPromoCode';

type Props = { price: Price; promo: ReturnType<typeof useRestartPromoCode> };

/** What the restart costs, line by line, with a promo code if there is one. */
export function RestartPrice({ price, promo }: Props) {
  const { summary, isLoading, failure } = price;
  const { campaign, add, remove } = promo;
  if (failure) {
    // The code may be what stands in the way of a price.
    return campaign ? (
      <Card>
        <CardLineItem iconRef="sale" label={campaign.name} isRemovable onRemovePress={remove} />
      </Card>
    ) : null;
  }
  const isToday = summary.promotionalText.length > 0 || summary.walletCreditsApplied > 0;
  return (
    <SummaryCard
      testID="restart-price"
      heading={isToday ? AppTexts.PS_SectionTitle_today : AppTexts.PS_SectionTitle_monthly}
      data={summary}
      isLoading={isLoading}
      campaign={campaign}
      showNumber={false}
      showTotal={summary.totalAmount > 0}
      onPressAddPromoCode={add}
      onPressRemovePromoCode={remove}
    />
  );
}
