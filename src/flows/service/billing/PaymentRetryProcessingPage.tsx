/*
 * Describes paying the outstanding balance as a purchase for the shared PurchasePage, which takes
 * no parameters from the route here.
 */
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { type PurchaseOf, PurchasePage } from '../purchase/PurchasePage';

const payOutstanding: PurchaseOf<'PaymentRetryProcessingPage'> = (_, { home, back }) => ({
  testID: 'modal-payment-retry',
  charge: 'outstanding',
  send: (reference) => currentClient().payOutstandingBalance(reference),
  // The comparison turns a string into a number, so "0.00" counts as paid and "12.50" doesn't; a
  // negative balance counts as paid too.
  isDone: ({ service }) => service.debtOutstanding <= 0, // also "0.00"
  done: () => ({
    iconRef: 'rocket',
    title: AppTexts.BPrP_Title_success,
    subtitle: AppTexts.BPrP_Subtitle_success,
    primaryButton: AppTexts.BPrP_ButtonLabel_success,
    onPrimaryAction: home,
  }),
  // Leads back to where the customer came from, not home as after success, so that paying can be
  // tried again.
  refused: () => ({
    iconRef: 'error',
    title: AppTexts.BPrP_Title_failed,
    subtitle: AppTexts.BPrP_Subtitle_failed,
    primaryButton: AppTexts.BPrP_ButtonLabel_failed,
    onPrimaryAction: back,
  }),
});

/** Pays what the last renewal left open. */
export const PaymentRetryProcessingPage = () => <PurchasePage purchase={payOutstanding} />;
