/*
 * Confirms that international calls were removed, with the date and the price of the next payment
 * when both are certain, and in plain words otherwise.
 */
import { AppTexts } from '../../../base/AppTexts';
import { formatDate } from '../../../models/formatters/dates';
import { fillText } from '../../../models/formatters/fillText';
import { getFormattedAmount } from '../../../models/formatters/money';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { CardTextItem } from '../CardTextItem';

/** From when the customer pays less without the calls abroad, unless a pause or credit changes the next payment. */
export function IDDStopNote() {
  const date = useServiceContext((service) => service.nextRenewal);
  // Null unless the plan is active, no wallet balance can lower the payment, and the amount is
  // known. A price of 0 is not null and is still stated.
  const price = useServiceContext(({ planState, service, hasNextRechargeAmount, nextRechargeAmount }) =>
    planState === 'ACTIVE' && !service.hasWalletBalance && hasNextRechargeAmount ? nextRechargeAmount : null,
  );
  if (!date || price === null) return <CardTextItem text="You’ve removed International calls & text" />;
  const values = { date: formatDate(date.toLocal(), 'dd MMMM'), price: getFormattedAmount(price) };
  return <CardTextItem text={fillText(AppTexts.TSeP_IDDSuspended, values)} />;
}
