import { DateTime } from 'luxon';
import { formatPrice } from '../../../models/formatters/money';
import { nextRenewal } from '../../../stores/service/nextRenewal';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Spinner } from '../../../ui/icons/Spinner';
import { CardScheduleItem } from '../CardScheduleItem';
import { billingHeader } from './billing';

/** The next payment, or what came in its way. */
export function BillingInfoCardHeader({ showAmount = false }: { showAmount?: boolean }) {
  const { isHydrated, planState, service, myPlan, ...next } = useServiceContext(
    'isHydrated',
    'planState',
    'service',
    'myPlan',
    'hasNextRechargeDate',
    'nextRechargeDate',
    'nextRechargeAmount',
  );
  if (!isHydrated) return <Spinner />;
  const { title, date, amount } = billingHeader(planState);
  const dates = {
    renewal: nextRenewal(next),
    failure: service.lastScheduledPaymentFailureDate,
    end: myPlan.expiry,
    today: DateTime.now(),
  };
  const amounts = { next: next.nextRechargeAmount, debt: service.debtOutstanding };
  return (
    <CardScheduleItem
      title={title}
      date={date && dates[date]}
      amount={showAmount && amount ? formatPrice(amounts[amount]) : null}
    />
  );
}
