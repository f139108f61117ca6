import { ImpactRange } from '../../../models/SDKModels';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';

/** What the customer's trees have achieved; null while the trees or the levels aren't known. */
export function useMyLevel() {
  const range = useDashboardContext((dashboard) => dashboard.myImpactRange);
  // Before the activation nobody asks for them: there are none.
  const areTreesKnown = useServiceContext(
    ({ loyaltyPoints, service }) => loyaltyPoints !== null || !service.isActivationCompleted,
  );
  return areTreesKnown && range !== ImpactRange.Default ? range : null;
}
