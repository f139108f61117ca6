import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { StepsHome } from '../home/StepsHome';
import { useReloadEvery } from '../home/useReloadEvery';
import { ESIMSwapCardWithItems } from './ESIMSwapCardWithItems';
import { canCancelSwap, isSwitched } from './swapRules';

/** The home while the service moves to a new eSIM. */
export function TabHomeSwapPage() {
  const order = useOrderContext((store) => store.order);
  const service = useServiceContext((store) => store.service);
  const { swapType } = order;
  const canCancel = swapType !== null && canCancelSwap(order, service);

  // Another phone may have gone on with the swap, or ended it.
  useFocusEffect(useCallback(() => void ActivateContext.getState().refresh(), []));
  // With nothing left to do, a reload closes the swap.
  useReloadEvery(order.isESIMSetup && isSwitched(order, service) ? 10_000 : null);

  return (
    <StepsHome
      testID="home-swap"
      change={canCancel ? { label: AppTexts.THP_CancelSwap[swapType], route: 'CancelESIMSwapPage' } : null}
    >
      <WifiTracker />
      <ESIMSwapCardWithItems />
    </StepsHome>
  );
}
