import type { ComponentProps } from 'react';
import { SummaryFooter } from '../../../ui/footers/SummaryFooter';
import { PriceFailure } from '../../common/purchase/PriceFailure';
import type { Price } from './prices';
import { useTapOnce } from './useTapOnce';

type Props = Omit<ComponentProps<typeof SummaryFooter>, 'data' | 'isLoading' | 'onPress'> & {
  price: Price;
  /** Leads away from the page, and runs once until the customer is back. */
  onPay(): unknown;
  /** Returns false once it has shown what is missing. */
  isReady?(): boolean;
};

/** The price of a purchase, and the button that pays it once the price is up to date. */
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
