/*
 * Tells when the next payment is due, or that one failed or the plan is stopping. billingHeader
 * turns the plan's state into a title and the names of a date and an amount, which are then looked
 * up among the store's values.
 */
import { DateTime } from 'luxon';
import { StyleSheet } from 'react-native';
import { formatPrice } from '../../../models/formatters/money';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Spinner } from '../../../ui/icons/Spinner';
import { CardLineItem } from '../CardLineItem';
import { CardScheduleItem } from '../CardScheduleItem';
import { billingHeader } from './billing';

const reload = () => void ServiceContext.getState().hydrate();

/** The next payment, or what came in its way. */
export function BillingInfoCardHeader({ showAmount = false }: { showAmount?: boolean }) {
  const { planLoad, planState, service, myPlan, ...next } = useServiceContext(
    'planLoad',
    'planState',
    'service',
    'myPlan',
    'nextRenewal',
    'nextRechargeAmount',
    'hasNextRechargeAmount',
  );
  // Failure is tested first, because the next check would show it as a spinner that never ends.
  if (planLoad === 'failed') return <CardLineItem title="Something went wrong." label="Try again" onPress={reload} />;
  if (planLoad !== 'loaded') return <Spinner style={styles.spinner} />;
  const { title, date, amount } = billingHeader(planState);
  // The keys must match the date names that billingHeader returns: a payment holiday names
  // 'failure', and so gets the day of the failed payment.
  const dates = {
    renewal: next.nextRenewal,
    failure: service.lastScheduledPaymentFailureDate,
    end: myPlan.expiry,
    today: DateTime.now(),
  };
  const amounts = { next: next.hasNextRechargeAmount ? next.nextRechargeAmount : null, debt: service.debtOutstanding };
  // Null means no amount; a due amount of 0 is still formatted and shown.
  const due = showAmount && amount ? amounts[amount] : null;
  return <CardScheduleItem title={title} date={date && dates[date]} amount={due === null ? null : formatPrice(due)} />;
}

const styles = StyleSheet.create({ spinner: { alignSelf: 'center', marginVertical: 20 } });
