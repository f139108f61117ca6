/*
 * Keeps a draft of the usage type and the period, both starting with the values from the route.
 * Presses change only this draft, and going back hands both values to onDone together.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { UsageType } from '../../../models/UsageRecord';
import { ChoicePage, periodSection } from '../../common/history/ChoicePage';

/**
 * These numbers set the order on the page: Object.values lists integer keys in ascending order,
 * wherever they stand in the object, so the products come before the periods.
 */
export enum SectionsEnum {
  PRODUCTS,
  PERIODS,
}

const products = [
  { label: AppTexts.UHFP_Plan, value: UsageType.DOMESTIC },
  { label: AppTexts.UHFP_Roaming, value: UsageType.ROAMING },
];

/** Chooses which usage is shown. The choice counts when the page is left. */
export function UsageHistoryFilterPage() {
  const { data, onDone } = useRouteParams<'UsageHistoryFilterPage'>();
  const [usageType, setUsageType] = useState(data.usageType);
  // Choosing roaming disables the periods but leaves this value alone, so that the customer finds
  // the same period again after switching back to the plan.
  const [usagePeriod, setUsagePeriod] = useState(data.selectedUsagePeriod);
  const sections = {
    [SectionsEnum.PRODUCTS]: {
      title: AppTexts.UHFP_ProductsTitle,
      choices: products.map(({ label, value }) => ({
        label,
        isChosen: value === usageType,
        onPress: () => setUsageType(value),
      })),
    },
    [SectionsEnum.PERIODS]: {
      ...periodSection(data.usagePeriodsData?.content, usagePeriod, setUsagePeriod),
      isDisabled: usageType === UsageType.ROAMING, // which is shown as a whole
    },
  };
  return (
    <ChoicePage
      testID="usage-filters-scrollview"
      title={AppTexts.UHFP_NavbarTitle}
      onBack={() => onDone({ usageType, usagePeriod })}
      sections={Object.values(sections)}
      footer={AppTexts.UHLP_FooterText}
    />
  );
}
