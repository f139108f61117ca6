/*
 * Chooses the headline of the plan card by going through the conditions in order and stopping at
 * the first that holds. The plan state comes first, then an upgrade, then how much data there is,
 * and a donation last.
 */
import { PlanStateEnum } from '../../../models/SDKModels';
import type { PlanFacts } from './PlanFacts';
import type { PlanFigures } from './planFigures';

export const headlines = {
  NEED_MORE_DATA: 'Need some more data?',
  LOOKING_GOOD: 'You’re looking good',
  UPGRADED: 'Upgraded! Did you feel that?',
  PAYMENT_FAILED: 'Your last payment didn’t go through',
  USING_DATA_BANK: 'You’re using your databank',
  STILL_ON_BREAK: 'Still on break?',
  UNLIMITED_DATA: 'You’ve got plenty of data',
  CANCEL_SUBSCRIPTION: 'You’ve cancelled your subscription',
  DONATED_DATA: "You've done a great thing!",
};
type Headline = keyof typeof headlines;

/** The other states say nothing of their own. */
const byState: Partial<Record<PlanStateEnum, Headline>> = {
  [PlanStateEnum.SUSPENDED_PAYMENT]: 'PAYMENT_FAILED',
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY]: 'LOOKING_GOOD',
  [PlanStateEnum.PAYMENT_HOLIDAY]: 'PAYMENT_FAILED',
  [PlanStateEnum.SUSPENDED_PAUSE]: 'STILL_ON_BREAK',
  [PlanStateEnum.SUSPENDED]: 'CANCEL_SUBSCRIPTION',
};

/** The one thing to know about the plan. */
export function planHeadline(facts: PlanFacts, figures: PlanFigures): Headline {
  const ofState = facts.planState && byState[facts.planState];
  if (ofState) return ofState;
  if (facts.upgradeNotification) return 'UPGRADED';
  // Has to precede the data checks, as an unlimited plan with empty wallets would count as out of
  // data.
  if (facts.myPlan.isUnlimited) return 'UNLIMITED_DATA';
  // A plan with its data in words has a used share of 0 and never runs low, so being out of data
  // is tested as well.
  if (figures.isRunningLow || figures.isOutOfData) return 'NEED_MORE_DATA';
  // A 40 GB plan that reads 0.0 gets here only with at least 2.0 banked; with less it was running
  // low above.
  if (figures.isUsingBank) return 'USING_DATA_BANK';
  return facts.donateNotification ? 'DONATED_DATA' : 'LOOKING_GOOD';
}
