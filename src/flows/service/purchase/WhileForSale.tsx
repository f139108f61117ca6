import { type ReactNode, useState } from 'react';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardWithIcon } from '../../../ui/cards/CardWithIcon';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useRequest } from '../../../ui/hooks/useRequest';
import type { ServiceState } from './PurchasePage';
import { purchaseLoad } from './purchaseLoad';

type Props = { isForSale(service: ServiceState): boolean; children: ReactNode };

/** Links open purchase summaries in every state of the plan. This shows one only while there is something to buy. */
export function WhileForSale({ isForSale, children }: Props) {
  const isInFront = useIsInFront();
  const present = useServiceContext((service) => {
    const load = purchaseLoad(service);
    return load === 'loaded' && !isForSale(service) ? 'not for sale' : load;
  });
  const [shown, setShown] = useState(present);
  // Frozen while covered: once bought, it would read “can’t be bought” on the way out.
  if (isInFront && shown !== present) setShown(present);

  if (shown === 'loaded') return children;
  if (shown === 'not for sale') return <NotForSale />;
  return (
    <Card isLoading={shown === 'loading'}>
      <LoadFailure />
    </Card>
  );
}

function NotForSale() {
  const { isBusy, send } = useRequest();
  return (
    <CardWithIcon
      iconRef="error"
      title="This can’t be bought at the moment"
      buttonLabel="Try again"
      isLoading={isBusy}
      onPress={() => void send(ServiceContext.getState().hydrate, () => {})}
    />
  );
}
