import { useBuyContext } from '../../../stores/buy/BuyContext';
import { SummaryFooter } from '../../../ui/footers/SummaryFooter';
import { PriceFailure } from '../../common/purchase/PriceFailure';

type Props = { label: string; onPress(): void; testID?: string };

/** The price of the order and the button that goes on. Nobody can go on with a price that isn't this order's. */
export function OrderFooter({ label, onPress, testID }: Props) {
  const { planSummary, isPriceCurrent } = useBuyContext('planSummary', 'isPriceCurrent');
  if (planSummary.error) return <PriceFailure testID={testID} message={planSummary.error.message} />;
  return (
    <SummaryFooter
      testID={testID}
      data={planSummary.data}
      isLoading={!isPriceCurrent}
      label={label}
      onPress={onPress}
    />
  );
}
