import type { ComponentProps } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import type { AppNavigation } from '../../../base/routeParams';
import { SummaryCard } from './SummaryCard';

type Props = Omit<ComponentProps<typeof SummaryCard>, 'heading' | 'showDetails' | 'showNumber' | 'showAddPromoCode'> & {
  /** Accepted, and not needed: the list finds the page that it stands on. */
  navigation?: Pick<AppNavigation, 'navigate'>;
  /** Speaks of the monthly total, even when a promotion lowers what is due today. */
  forceMonth?: boolean;
};

/** What the customer pays, and for what. */
export function PlanSummary({ navigation: _navigation, forceMonth = false, showTotal = false, ...summary }: Props) {
  const { promotionalText, totalAmount } = summary.data;
  const isToday = promotionalText.length > 0 && !forceMonth;
  return (
    <SummaryCard
      heading={isToday ? AppTexts.PS_SectionTitle_today : AppTexts.PS_SectionTitle_monthly}
      showTotal={showTotal && Boolean(totalAmount)}
      {...summary}
    />
  );
}
