/*
 * Checks which price, button label, route and page title currentPlanOffer picks for a plan state,
 * and when hasOngoingDiscount holds. Both are called directly, without rendering anything.
 */
import { PlanStateEnum, Product } from '../../../models/SDKModels';
import { currentPlanOffer, hasOngoingDiscount } from './currentPlan';

/**
 * The two prices differ so that a result shows which one was used: $45 for a running plan, $40.50
 * for a restart.
 */
const prices = { current: 45, again: 40.5 };
const running = ['$45/mth', 'Plan info', 'PlanProductPage'];
const expired = ['(EXPIRED)', 'Re-purchase my subscription', 'PlanRepurchaseSummaryPage', 'Re-purchase plan'];

test.each<[PlanStateEnum | undefined, (string | undefined)[]]>([
  [undefined, running],
  [PlanStateEnum.ACTIVE, running],
  [PlanStateEnum.SCHEDULED_PAUSE, running],
  [PlanStateEnum.SCHEDULED_SUSPEND, running],
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY, running],
  [PlanStateEnum.PAYMENT_HOLIDAY, ['$45/mth', 'Review and pay now', 'BillingInfoPage']],
  [PlanStateEnum.SUSPENDED, expired],
  [PlanStateEnum.SUSPENDED_PAYMENT, expired],
  [
    PlanStateEnum.SUSPENDED_PAUSE,
    ['$40.50/mth', 'Re-start my subscription', 'PlanRepurchaseSummaryPage', 'Re-start my subscription'],
  ],
])('a plan in the state %s', (planState, expected) => {
  const { amount, label, route, params } = currentPlanOffer(planState, prices);
  // The page title joins the list only when the offer has params, which is why some expectations
  // have three entries and others four.
  expect([amount, label, route, ...(params ? [params.navbarTitle] : [])]).toEqual(expected);
});

// The plan code and the campaign must both match, so each false row breaks just one of them.
test.each([
  ['TARVELa', 'QMR-FB', true],
  ['TARVELe', 'QMR-FB', false],
  ['TARVELa', 'WELCOME10', false],
])('the plan %s with the campaign %s is discounted: %s', (planCode, campaignId, expected) => {
  expect(hasOngoingDiscount(Product.Construct({ planCode, campaigns: [{ campaignId }] }))).toBe(expected);
});
