import { AppTexts } from '../../../base/AppTexts';
import { PlanStateEnum } from '../../../models/SDKModels';

type Footer = { label: string; route: 'BillingInfoPage' | 'ChangePaymentMethodStack' };

type Card = {
  planState: PlanStateEnum | undefined;
  /** Whether the card also says when the next payment is due. */
  showHeader: boolean;
  isExpired: boolean;
};

/** Where the card of the payment method leads. */
export function billingFooter({ planState, showHeader, isExpired }: Card): Footer {
  if (planState === PlanStateEnum.PAYMENT_HOLIDAY) {
    return showHeader
      ? { label: AppTexts.BIC_ReviewPayNow, route: 'BillingInfoPage' }
      : { label: AppTexts.BIC_UpdateRetry, route: 'ChangePaymentMethodStack' };
  }
  return showHeader && !isExpired
    ? { label: AppTexts.BIC_BillingInfo, route: 'BillingInfoPage' }
    : { label: AppTexts.BIC_ChangePayment, route: 'ChangePaymentMethodStack' };
}

type Header = {
  title: string;
  /** The day that counts: of the next renewal, of the failed payment, of the plan's end, or this one. */
  date?: 'renewal' | 'failure' | 'end' | 'today';
  amount?: 'next' | 'debt';
};

const next: Header = { title: AppTexts.BICH_Default, date: 'renewal', amount: 'next' };
const paused: Header = { title: AppTexts.BICH_SuspendedPause };
const suspended: Header = { title: AppTexts.BICH_Suspended };

/** The plan still runs, and will be paused; its unpaid renewal counts now. */
const duePause: Header = { title: AppTexts.BICH_ScheduledPause, date: 'today', amount: 'debt' };

const headers: Partial<Record<PlanStateEnum, Header>> = {
  [PlanStateEnum.PAYMENT_HOLIDAY]: { title: AppTexts.BICH_PaymentHoliday, date: 'failure', amount: 'debt' },
  [PlanStateEnum.SCHEDULED_PAUSE]: { ...next, title: AppTexts.BICH_ScheduledPause },
  [PlanStateEnum.SCHEDULED_SUSPEND]: { ...next, title: AppTexts.BICH_ScheduledSuspend, date: 'end' },
  [PlanStateEnum.SCHEDULED_PAUSE_PAYMENT_HOLIDAY]: duePause,
  [PlanStateEnum.SUSPENDED_PAUSE]: paused,
  [PlanStateEnum.SUSPENDED]: suspended,
  [PlanStateEnum.SUSPENDED_PAYMENT]: suspended,
};

/** What is next for the customer's payments. */
export const billingHeader = (planState: PlanStateEnum | undefined) => (planState && headers[planState]) ?? next;
