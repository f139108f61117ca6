import { DateTime } from 'luxon';
import { nextRenewal } from '../../../stores/service/nextRenewal';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import type { PlanFacts } from './PlanFacts';

export function usePlanFacts(dataUsed: string | null): PlanFacts {
  const facts = useServiceContext((store) => ({
    planState: store.planState,
    service: store.service,
    myPlan: store.myPlan,
    myDataBank: store.myDataBank,
    myScheduledPlan: store.myScheduledPlan,
    nextAvailablePlan: store.nextAvailablePlan,
    availableDataPackAddon: store.availableDataPackAddon,
    nextRechargeDate: nextRenewal(store),
    paymentMethod: store.paymentMethod,
    upgradeNotification: store.upgradeNotification,
    donateNotification: store.donateNotification,
    addonNotification: store.addonNotification,
  }));
  return { ...facts, dataUsed, now: DateTime.now() };
}
