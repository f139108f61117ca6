/** What the customer authorises with another plan, or with one that starts again. It follows the links of the consent. */
export const monthlyConsent =
  ' and authorise tarvel to debit my nominated payment method for this order and for my recurring monthly subscription.';
