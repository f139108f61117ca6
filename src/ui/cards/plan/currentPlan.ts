import { AppTexts } from '../../../base/AppTexts';
import { formatPrice } from '../../../models/formatters/money';
import { PlanStateEnum, type Product } from '../../../models/SDKModels';

type Prices = {
  /** What the customer pays each month, add-on included. */
  current: number;
  /** Of the plan that a restart brings. */
  again: number;
};
type Offer = {
  amount(prices: Prices): string;
  isRedAmount?: boolean;
  label: string;
  route: 'PlanProductPage' | 'BillingInfoPage' | 'PlanRepurchaseSummaryPage';
  params?: { navbarTitle: string };
};

const monthly = (price: number) => `${formatPrice(price)}/mth`;

const running: Offer = {
  amount: ({ current }) => monthly(current),
  label: 'Plan info',
  route: 'PlanProductPage',
};
const expired: Offer = {
  amount: () => AppTexts.PC_Expired,
  isRedAmount: true,
  label: AppTexts.PC_RepurchasePlan,
  route: 'PlanRepurchaseSummaryPage',
  params: { navbarTitle: AppTexts.PRSP_NavbarTitle_repurchase },
};

const offers: Partial<Record<PlanStateEnum, Offer>> = {
  [PlanStateEnum.PAYMENT_HOLIDAY]: {
    ...running,
    label: AppTexts.THP_PaymentFailed_ButtonLabel,
    route: 'BillingInfoPage',
  },
  [PlanStateEnum.SUSPENDED]: expired,
  [PlanStateEnum.SUSPENDED_PAYMENT]: expired,
  [PlanStateEnum.SUSPENDED_PAUSE]: {
    amount: ({ again }) => monthly(again),
    label: AppTexts.PC_RestartPlan,
    route: 'PlanRepurchaseSummaryPage',
    params: { navbarTitle: AppTexts.PRSP_NavbarTitle_restart },
  },
};

/** What the plan costs, and what there is to do about it, in each of its states. */
export function currentPlanOffer(planState: PlanStateEnum | undefined, prices: Prices) {
  const offer = (planState && offers[planState]) ?? running;
  return { ...offer, amount: offer.amount(prices) };
}

/** Some customers of the largest plan keep the discount of an old campaign for as long as they stay on it. */
export const hasOngoingDiscount = ({ responseData: { planCode, campaigns } }: Product) =>
  planCode === 'TARVELa' && Boolean(campaigns?.some(({ campaignId }) => campaignId === 'QMR-FB'));
