/*
 * Works out the content of the plan card from a set of facts, without touching a store or the
 * screen. planCard first derives the figures and hands the same ones to headline, banner, figure
 * and actions, so these agree on when data is low. The payment note needs the facts alone.
 */
import { AppTexts } from '../../../base/AppTexts';
import { hasPlanEnded, isRenewalUnpaid, PlanStateEnum, willPlanPause } from '../../../models/SDKModels';
import type { PlanFacts } from './PlanFacts';
import { paymentFailureNote } from './paymentFailureNote';
import { planActions } from './planActions';
import { planBanner, untilRenewal } from './planBanner';
import { type PlanFigures, planFigures } from './planFigures';
import { headlines, planHeadline } from './planHeadline';

function speedNote({ isRunningLow, isOutOfData }: PlanFigures) {
  // Goes first, since being out of data doesn't imply running low for a plan without a numeric
  // allowance.
  if (!isRunningLow) return null;
  if (isOutOfData) return 'Add more data to increase your speed';
  return 'If you run out of data, we’ll reduce your\nspeed to 1.5Mbps.';
}

/** The figure that counts: what is left, what was used of unlimited data, or what waits in a locked data bank. */
function figureOf(facts: PlanFacts, figures: PlanFigures) {
  // Checked before the plan itself, so an ended unlimited plan shows its locked bank too.
  if (hasPlanEnded(facts.planState)) return { kind: 'locked', gigabytes: figures.lockedGB } as const;
  function renewal(words: string) {
    // Nothing renews before it is paid, nor while it is paused.
    if (isRenewalUnpaid(facts.planState) || willPlanPause(facts.planState)) return null;
    // The cancel text replaces the words entirely and carries no date.
    return facts.service.isScheduled ? untilRenewal(words, facts) : AppTexts.PC_PlanWillCancel;
  }
  if (facts.myPlan.isUnlimited) return { kind: 'used', renewal: renewal(AppTexts.PC_PlanWillRenew) } as const;
  return {
    kind: 'available',
    gigabytes: figures.availableGB,
    renewal: renewal('More data'),
    bar: {
      progress: figures.planUsed,
      dbProgress: figures.bankUsed,
      planValue: facts.myPlan.dataInclusionText,
      CRBalance: figures.planLeftGB,
      DBBalance: figures.bankLeftGB,
    },
    speedNote: speedNote(figures),
  } as const;
}

/** Everything that the plan card says and offers. */
export function planCard(facts: PlanFacts) {
  // The usage badge below is for data that is low but not gone, and it stays away during a payment
  // holiday, when the card is about the payment.
  const figures = planFigures(facts.myPlan, facts.myDataBank);
  return {
    headline: headlines[planHeadline(facts, figures)],
    banner: planBanner(facts, figures),
    note: paymentFailureNote(facts),
    hasUsageBadge: figures.isRunningLow && !figures.isOutOfData && facts.planState !== PlanStateEnum.PAYMENT_HOLIDAY,
    figure: figureOf(facts, figures),
    actions: planActions(facts, figures),
  };
}

/**
 * Derived from planCard, so the components follow its shape; the const assertions keep the kinds
 * apart as literal types.
 */
export type PlanCardContent = ReturnType<typeof planCard>;
