import { type ReactNode, useState } from 'react';
import { useAppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardWithIcon } from '../../../ui/cards/CardWithIcon';
import { LoadFailure } from '../../../ui/cards/LoadFailure';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import type { Sale, ServiceState } from './PurchasePage';
import { purchaseLoad } from './purchaseLoad';

type Props = {
  /** The first word of the purchase’s `charge`. */
  charge?: Sale;
  isForSale(service: ServiceState): boolean;
  children: ReactNode;
};

/**
 * Links open purchase summaries in every state of the plan. This shows one only while there is something to buy, and until
 * it is paid: a link may have led away from the answer.
 */
export function WhileForSale({ charge, isForSale, children }: Props) {
  const isInFront = useIsInFront();
  const [openedAt] = useState(() => performance.now());
  const present = useServiceContext((service) => {
    if (charge && (service.lastPaid[charge] ?? 0) > openedAt) return 'paid';
    const load = purchaseLoad(service);
    return load === 'loaded' && !isForSale(service) ? 'not for sale' : load;
  });
  const [shown, setShown] = useState(present);
  // Frozen while covered: once bought, it would change on the way out.
  if (isInFront && shown !== present) setShown(present);

  if (shown === 'loaded') return children;
  if (shown === 'paid') return <Paid />;
  if (shown === 'not for sale') return <NotForSale />;
  return (
    <Card isLoading={shown === 'loading'}>
      <LoadFailure />
    </Card>
  );
}

function Paid() {
  const navigation = useAppNavigation();
  return (
    <CardWithIcon
      iconRef="success"
      title="Your payment went through"
      buttonLabel="Ok"
      onPress={() => navigation.goBack()}
    />
  );
}

/** The home says what is the matter with the plan. */
function NotForSale() {
  const navigation = useAppNavigation();
  return (
    <CardWithIcon
      iconRef="error"
      title="This isn’t available at the moment"
      buttonLabel="Ok"
      onPress={() => navigation.navigate('TabHome')}
    />
  );
}
