import { useRef } from 'react';
import { NavigationService } from '../../../base/NavigationService';
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { useLater } from '../../../ui/hooks/useLater';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import type { ServiceState } from './PurchasePage';
import { purchaseLoad } from './purchaseLoad';
import { openReference } from './purchaseReference';

type Refusal = { title: string; subtitle: string; primaryButton: string };

/**
 * Decides once, as soon as the customer's plan is known, whether a summary may sell. If so, it opens the purchase's
 * reference; else it says why not, after `openingTime`, and leads home.
 */
export function useSaleCheck(refusalOf: (service: ServiceState) => Refusal | null, openingTime: number) {
  const navigation = useAppNavigation();
  const later = useLater();
  const isDecided = useRef(false);
  const isKnown = useServiceContext((service) => purchaseLoad(service) === 'loaded');

  useOnOpenOrChange(isKnown, () => {
    if (!isKnown || isDecided.current) return;
    isDecided.current = true;
    const refusal = refusalOf(ServiceContext.getState());
    if (!refusal) return openReference();
    const onPrimaryAction = () => NavigationService.navigate('TabHome');
    const config = { iconRef: 'error', ...refusal, onPrimaryAction };
    later(() => navigation.navigate('DynamicModalPage', { config, hideDismiss: true }), openingTime);
  });
}
