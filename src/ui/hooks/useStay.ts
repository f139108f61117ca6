import { useEffect } from 'react';
import { useAppNavigation } from '../../base/routeParams';
import { useIsInFront } from './useIsInFront';
import { useNoWayBack } from './useNoWayBack';

/** Keeps the customer on a page under the home's header while something runs whose end the page must show. */
export function useStay(isBusy: boolean) {
  const navigation = useAppNavigation();
  const isInFront = useIsInFront();
  useNoWayBack(isBusy && isInFront);
  useEffect(() => {
    if (!isBusy) return;
    navigation.setParams({ isFrozen: true });
    return () => navigation.setParams({ isFrozen: false });
  }, [isBusy, navigation]);
}
