import { ActivatedHomePage } from '../../flows/activation/home/ActivatedHomePage';
import { TabHomeActivatePage } from '../../flows/activation/home/TabHomeActivatePage';
import { TabHomeSwapPage } from '../../flows/activation/swap/TabHomeSwapPage';
import { TabHomeUsePage } from '../../flows/home/use/TabHomeUsePage';
import { useOrderContext } from '../../stores/order/OrderContext';
import { useServiceContext } from '../../stores/service/ServiceContext';
import { chooseHome } from './chooseHome';
import { useHomeVisit } from './useHomeVisit';

const homes = {
  activate: TabHomeActivatePage,
  activated: ActivatedHomePage,
  swap: TabHomeSwapPage,
  use: TabHomeUsePage,
};

/** The home that fits the customer: that of a new SIM, of one that takes the place of another, or of a service in use. The flows don't know each other's. */
export function TabHomePage() {
  const isSwappingESIM = useOrderContext((store) => store.order.isSwappingESIM);
  const home = useServiceContext((store) => chooseHome({ ...store, isSwappingESIM }));
  useHomeVisit(home);
  const Home = homes[home];
  return <Home />;
}
