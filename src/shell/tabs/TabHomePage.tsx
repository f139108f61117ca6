import { ActivatedHomePage } from '../../flows/activation/home/ActivatedHomePage';
import { TabHomeActivatePage } from '../../flows/activation/home/TabHomeActivatePage';
import { TabHomeUsePage } from '../../flows/home/use/TabHomeUsePage';
import { useServiceContext } from '../../stores/service/ServiceContext';
import { chooseHome } from './chooseHome';
import { useHomeVisit } from './useHomeVisit';

const homes = { activate: TabHomeActivatePage, activated: ActivatedHomePage, use: TabHomeUsePage };

/** The home that fits the customer: that of a new SIM, or that of a service in use. The flows don't know each other's. */
export function TabHomePage() {
  const home = useServiceContext(chooseHome);
  useHomeVisit(home);
  const Home = homes[home];
  return <Home />;
}
