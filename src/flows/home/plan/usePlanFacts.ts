import { DateTime } from 'luxon';
import { nextPlan } from '../../../stores/service/nextPlan';
import { nextRenewal } from '../../../stores/service/nextRenewal';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import type { PlanFacts } from './PlanFacts';

export function usePlanFacts(): PlanFacts {
  const facts = useServiceContext((store) => ({
    planState: store.planState,
    service: store.service,
    myPlan: store.myPlan,
    myDataBank: store.myDataBank,
    nextPlan: nextPlan(store),
    nextAvailablePlan: store.nextAvailablePlan,
    availableDataPackAddon: store.availableDataPackAddon,
    nextRechargeDate: nextRenewal(store),
    paymentMethod: store.hasNewPaymentMethod ? null : store.paymentMethod,
    upgradeNotification: store.upgradeNotification,
    donateNotification: store.donateNotification,
    addonNotification: store.addonNotification,
  }));
  return { ...facts, now: DateTime.now() };
}
