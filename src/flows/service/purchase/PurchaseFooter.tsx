import type { ComponentProps } from 'react';
import { SummaryFooter } from '../../../ui/footers/SummaryFooter';
import { PriceFailure } from '../../common/purchase/PriceFailure';
import type { Price } from './prices';
import { useTapOnce } from './useTapOnce';

type Props = Omit<ComponentProps<typeof SummaryFooter>, 'data' | 'isLoading' | 'onPress'> & {
  price: Price;
  /** Leads away from the page, and runs once until the customer is back. */
  onPay(): unknown;
  /** What is missing before; then the button only shows that. */
  isReady?(): boolean;
};

/** The price of a purchase and the button that pays it, as soon as it is the price of what is chosen. */
export function PurchaseFooter({ price, onPay, isReady = () => true, testID, ...footer }: Props) {
  const once = useTapOnce();
  if (price.failure) return <PriceFailure testID={testID} message={price.failure} onRetry={price.retry} />;
  return (
    <SummaryFooter
      {...footer}
      testID={testID}
      data={price.summary}
      isLoading={price.isLoading}
      onPress={() => isReady() && once(onPay)}
    />
  );
}
