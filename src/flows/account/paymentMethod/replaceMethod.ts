import { currentClient } from '../../../client/currentClient';
import { type Fate, fateOf } from '../../../client/fateOf';
import type { PaymentMethod } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { needsCode } from '../needsCode';

/** What the customer has chosen, as far as the app knows it. A PayPal account has no more. */
export type Chosen = { nonce: string; card?: { last4Digits: string; expiry: string } };

/** `needs code`: the page that asks for it is open already, and the customer stays where this started. */
export type Answer = Fate | 'needs code';

const isMethod = ({ paymentType, last4Digits, expiry }: PaymentMethod, { card }: Chosen) =>
  card
    ? paymentType === 'CREDIT_CARD' && last4Digits === card.last4Digits && expiry === card.expiry
    : paymentType === 'PAYPAL_ACCOUNT';

/** Pays for the subscription with another card or account from now on. */
export async function replaceMethod(chosen: Chosen): Promise<Answer> {
  const { paymentMethod: before, hydrateAfterChange } = ServiceContext.getState();
  const result = await currentClient().changePaymentMethod({ nonce: chosen.nonce });
  if (!result.isOk() && needsCode(result.getFailure())) return 'needs code';
  const readAgain = () => {
    ServiceContext.setState({ paymentMethodLoad: 'loading' });
    return hydrateAfterChange(); // an open renewal is charged to the new one
  };
  const fate = await fateOf(result, async () => {
    await readAgain();
    return !isMethod(before, chosen) && isMethod(ServiceContext.getState().paymentMethod, chosen);
  });
  if (result.isOk()) void readAgain(); // whoever has left meanwhile sees the new one, too
  return fate;
}
