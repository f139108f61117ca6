import type { ComponentProps } from 'react';
import type { PlanSummary } from './PlanSummary';
import { SummaryCard } from './SummaryCard';

type Props = Omit<
  ComponentProps<typeof PlanSummary>,
  'forceMonth' | 'productRemovable' | 'onPressRemoveProduct' | 'showSubtext'
>;

/** The order's summary on the page that changes its plan. */
export const PlanSummeryChangePlan = ({ navigation: _navigation, ...summary }: Props) => (
  <SummaryCard heading="Your plan" {...summary} />
);
