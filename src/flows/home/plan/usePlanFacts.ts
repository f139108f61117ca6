/*
 * Collects the facts for the plan card from the service store, renaming nextRenewal to
 * nextRechargeDate on the way, and adds the current time.
 */
import { DateTime } from 'luxon';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import type { PlanFacts } from './PlanFacts';

export function usePlanFacts(): PlanFacts {
  const facts = useServiceContext((store) => ({
    planState: store.planState,
    service: store.service,
    myPlan: store.myPlan,
    myDataBank: store.myDataBank,
    nextPlan: store.nextPlan,
    nextAvailablePlan: store.nextAvailablePlan,
    availableDataPackAddon: store.availableDataPackAddon,
    nextRechargeDate: store.nextRenewal,
    paymentMethod: store.hasNewPaymentMethod ? null : store.paymentMethod,
    upgradeNotification: store.upgradeNotification,
    donateNotification: store.donateNotification,
    addonNotification: store.addonNotification,
  }));
  // Read outside the selector on each render, so the selected values depend on the store alone and
  // a clock tick doesn't change them.
  return { ...facts, now: DateTime.now() };
}
