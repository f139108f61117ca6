import type { ReactNode } from 'react';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardWithIcon } from '../../../ui/cards/CardWithIcon';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import type { ServiceState } from './PurchasePage';
import { purchaseLoad } from './purchaseLoad';

type Props = { isForSale(service: ServiceState): boolean; children: ReactNode };

/** Links open purchase summaries in every state of the plan. This shows one only while there is something to buy. */
export function WhileForSale({ isForSale, children }: Props) {
  const load = useServiceContext(purchaseLoad);
  const isOffered = useServiceContext(isForSale);
  if (load !== 'loaded') {
    return (
      <Card isLoading={load === 'loading'}>
        <LoadFailure />
      </Card>
    );
  }
  if (isOffered) return children;
  return (
    <CardWithIcon
      iconRef="error"
      title="This can’t be bought at the moment"
      buttonLabel="Try again"
      onPress={() => void ServiceContext.getState().hydrate()}
    />
  );
}
