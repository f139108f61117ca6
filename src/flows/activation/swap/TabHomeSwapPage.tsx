import { AppTexts } from '../../../base/AppTexts';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { WifiTracker } from '../../../ui/cards/sim/WifiTracker';
import { StepsHome } from '../home/StepsHome';
import { ESIMSwapCardWithItems } from './ESIMSwapCardWithItems';
import { canCancelSwap } from './swapRules';

/** The home while the service moves to a new eSIM. */
export function TabHomeSwapPage() {
  const order = useOrderContext((store) => store.order);
  const service = useServiceContext((store) => store.service);
  const { swapType } = order;
  const canCancel = swapType !== null && canCancelSwap(order, service);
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
