import { useServiceContext } from '../../../stores/service/ServiceContext';
import { TabServiceActivatePage } from './TabServiceActivatePage';
import { TabServiceUsePage } from './TabServiceUsePage';

/** The service as it is, or as it was ordered. */
export function TabServicePage() {
  const isInUse = useServiceContext((store) => store.service.isActivationCompleted && store.isHydrated);
  return isInUse ? <TabServiceUsePage /> : <TabServiceActivatePage />;
}
