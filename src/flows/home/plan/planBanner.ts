/*
 * Picks the one banner of the plan card, or none. A plan state with a banner of its own wins, then
 * data running low, then a scheduled switch of plan, then news of something just done. The order
 * of the checks in planBanner is that ranking, so moving one changes which message hides the
 * others.
 */
import { AppTexts } from '../../../base/AppTexts';
import { getDaysLeft } from '../../../models/formatters/getDaysLeft';
import { formatPrice } from '../../../models/formatters/money';
import { PlanStateEnum } from '../../../models/SDKModels';
import type { PictureName } from '../../../ui/pictures/drawings';
import { type PlanAction, repurchase } from './PlanAction';
import type { PlanFacts } from './PlanFacts';
import type { PlanFigures } from './planFigures';

export type PlanBanner = {
  tone: 'alert' | 'information' | 'success';
  picture: PictureName;
  text: string;
  /**
   * Only some alerts carry one; the helpers for the other two tones don't take an action.
   */
  action?: PlanAction;
};

const alert = (text: string, action?: PlanAction): PlanBanner => ({ tone: 'alert', picture: 'warn', text, action });
const inform = (picture: PictureName, text: string): PlanBanner => ({ tone: 'information', picture, text });
const praise = (picture: PictureName, text: string): PlanBanner => ({ tone: 'success', picture, text });

/** Without a date the sentence does without it. */
export const untilRenewal = (words: string, { nextRechargeDate, now }: PlanFacts) =>
  `${words.trimEnd()} ${nextRechargeDate ? getDaysLeft(nextRechargeDate.toLocal(), now) : ''}`.trimEnd();

/**
 * States without an entry, such as ACTIVE and SCHEDULED_SUSPEND, fall through to the checks on
 * data and news. The entries are functions because some sentences need the renewal date.
 */
const byState: Partial<Record<PlanStateEnum, (facts: PlanFacts) => PlanBanner>> = {
  [PlanStateEnum.PAYMENT_HOLIDAY]: () =>
    alert(AppTexts.PC_PlanExpiredPayment, {
      picture: 'walletPaymentFailed',
      label: AppTexts.THP_PaymentFailed_ButtonLabel,
      ctaText: 'Review and pay now',
      route: 'BillingInfoPage',
    }),
  [PlanStateEnum.SUSPENDED]: () =>
    alert(AppTexts.PC_PlanExpired, repurchase(AppTexts.PC_RepurchasePlan, 'Repurchase my subscription')),
  [PlanStateEnum.SUSPENDED_PAYMENT]: () =>
    alert(AppTexts.PC_PlanExpiredPayment, repurchase(AppTexts.PC_PlanPausedRestart)),
  [PlanStateEnum.SUSPENDED_PAUSE]: () => alert(AppTexts.PC_PlanPaused, repurchase(AppTexts.PC_PlanPausedRestart)),
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY]: () => inform('warn', AppTexts.PC_PlanScheduledPause),
  [PlanStateEnum.SCHEDULED_PAUSE]: (facts) => inform('meterIconClock', untilRenewal(AppTexts.PC_PlanWillPause, facts)),
};

/**
 * A 60GB plan at 40.2 that starts three days from now reads "You're scheduled to switch to the
 * 60GB/$40.20 plan in 3 days". A plan without a data text goes by its name.
 */
function scheduledSwitch(facts: PlanFacts) {
  const { nextPlan } = facts;
  if (!nextPlan) return null;
  const plan = `${nextPlan.dataInclusionText || nextPlan.name}/${formatPrice(nextPlan.price)}`;
  return inform('schedule', untilRenewal(`You're scheduled to switch to the ${plan} plan`, facts));
}

/** What presses most; nothing when all is well. */
export function planBanner(facts: PlanFacts, { isRunningLow, isOutOfData }: PlanFigures): PlanBanner | null {
  // A missing state is let through like one without an entry.
  const ofState = facts.planState && byState[facts.planState];
  if (ofState) return ofState(facts);
  // Both flags are needed: an unlimited plan counts no allowance, so it never runs low, yet with
  // empty wallets it would pass as out of data and get this alert.
  if (isRunningLow && isOutOfData) return alert('You’ve run out of data, so your speed has been reduced to 1.5Mbps.');
  if (isRunningLow) return inform('warn', 'You’re running low! Add more to your plan below.');
  const ofSwitch = scheduledSwitch(facts);
  if (ofSwitch) return ofSwitch;
  // Only the first notification present is shown: upgrade, then donation, then data pack.
  if (facts.upgradeNotification) return praise('upgradeTick', facts.upgradeNotification);
  if (facts.donateNotification) return praise('pixelTree1', facts.donateNotification);
  return facts.addonNotification ? praise('upgradeTick', facts.addonNotification) : null;
}
