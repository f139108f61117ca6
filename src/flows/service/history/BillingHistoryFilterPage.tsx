/*
 * Keeps the tapped period in local state and hands it to onDone on the way back, so trying several
 * periods tells the opening page nothing until the customer leaves.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { ChoicePage, periodSection } from '../../common/history/ChoicePage';

/** Chooses another billing period. The choice counts when the page is left. */
export function BillingHistoryFilterPage() {
  const { data, onDone } = useRouteParams<'BillingHistoryFilterPage'>();
  const [period, setPeriod] = useState(data.initialSelectedPeriod);
  return (
    <ChoicePage
      title={AppTexts.BHFP_NavbarTitle}
      onBack={() => onDone?.(period)}
      sections={[periodSection(data.billingPeriods, period, setPeriod)]}
    />
  );
}
