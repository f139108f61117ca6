import type { CardNonceResult } from '../../common/card/CreditCardComponent';

/** What the order keeps of a card: enough to show it and to charge it once. */
export const cardPayment = ({ last4Digits, expiry, token, nonce }: CardNonceResult) => ({
  creditCardDetails: { last4Digits, expiry },
  paymentDetails: { token, nonce },
  paymentMethod: 'card',
});
