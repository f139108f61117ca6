/*
 * Works out the state of a subscription from five flags and offers questions about the result. The
 * flags run through a table with one row per state. No two rows can accept the same flags, so here
 * their order doesn't decide. Flags that fit no row give undefined.
 */
import { getState, Predicate } from './Predicate';

export enum PlanStateEnum {
  ACTIVE = 'ACTIVE',
  SCHEDULED_PAUSE = 'SCHEDULED_PAUSE',
  /** Cancelled; it runs to the end of the period. */
  SCHEDULED_SUSPEND = 'SCHEDULED_SUSPEND',
  /** The renewal could not be paid. */
  PAYMENT_HOLIDAY = 'PAYMENT_HOLIDAY',
  SUSPENDED_PAUSE = 'SUSPENDED_PAUSE',
  SUSPENDED = 'SUSPENDED',
  SUSPENDED_PAYMENT = 'SUSPENDED_PAYMENT',
  /** The blank at the end is part of what the analytics services know it by. */
  SCHEDULED_PAUSE_PAYMENT_HOLIDAY = 'SCHEDULED_PAUSE_PAYMENT_HOLIDAY ',
}

const { SCHEDULED_PAUSE, PAYMENT_HOLIDAY, SCHEDULED_PAUSE_PAYMENT_HOLIDAY } = PlanStateEnum;
const { SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT } = PlanStateEnum;

type State = PlanStateEnum | null | undefined;
/**
 * Null and undefined may be passed and give false, as none of the lists below holds them.
 */
const isOneOf =
  (...states: State[]) =>
  (state: State) =>
    states.includes(state);

/**
 * SCHEDULED_SUSPEND is left out, because that plan still runs.
 */
export const hasPlanEnded = isOneOf(SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT);
export const willPlanPause = isOneOf(SCHEDULED_PAUSE, SCHEDULED_PAUSE_PAYMENT_HOLIDAY);
/**
 * A plan that will pause with a debt counts both here and in `willPlanPause`.
 */
export const isRenewalUnpaid = isOneOf(PAYMENT_HOLIDAY, SCHEDULED_PAUSE_PAYMENT_HOLIDAY);

const { True: T, False: F, Any } = Predicate;
type Test = typeof Any;

/**
 * All parameters have the same type, so the compiler won't notice two tests in the wrong order.
 */
const row = (
  isPaused: Test,
  isEnabled: Test,
  hasCorePlan: Test,
  hasPaymentRetries: Test,
  hasDebtOutstanding: Test,
) => ({
  isPaused,
  isEnabled,
  hasCorePlan,
  hasPaymentRetries,
  hasDebtOutstanding,
});

/**
 * Debt separates ACTIVE from PAYMENT_HOLIDAY; retries matter only once the plan has ended without
 * a pause.
 */
const matchPlanState = getState<PlanStateEnum>({
  // The tests of: paused, enabled, core plan, payment retries, debt.
  [PlanStateEnum.ACTIVE]: row(F, T, T, Any, F),
  [PlanStateEnum.SCHEDULED_PAUSE]: row(T, T, T, Any, F),
  [PlanStateEnum.SCHEDULED_SUSPEND]: row(Any, F, T, Any, Any),
  [PlanStateEnum.PAYMENT_HOLIDAY]: row(F, T, T, Any, T),
  [PlanStateEnum.SUSPENDED_PAUSE]: row(T, F, F, Any, Any),
  [PlanStateEnum.SUSPENDED]: row(F, F, F, F, Any),
  [PlanStateEnum.SUSPENDED_PAYMENT]: row(F, F, F, T, Any),
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY]: row(T, T, T, Any, T),
});

type PlanRecords = {
  isPaused?: boolean;
  isEnabled?: boolean;
  hasCorePlan: boolean;
  hasPaymentRetries: boolean;
  hasDebtOutstanding: boolean;
};

export const PlanStateMachine = {
  getState: (records: PlanRecords): PlanStateEnum | undefined => matchPlanState(records),
};
