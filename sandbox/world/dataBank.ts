/*
 * Creates, finds and adjusts the data bank, which is an ordinary entry among a customer's
 * products, marked by `isDataBank`.
 */
import type { ProductRecord } from '../../src/models/Product';
import type { Customer } from './Customer';
import { inDays } from './dates';
import { Refusal } from './Refusal';

export const GB = 1048576;

export const newDataBank = (gigabytes: number): ProductRecord => ({
  id: 50,
  name: 'Data bank',
  price: 0,
  type: 'ADDON',
  family: 'DATA',
  isDataBank: true,
  wallets: [
    {
      walletType: 'DATA',
      allowanceRemaining: gigabytes * GB,
      allowanceTotal: gigabytes * GB,
      expiry: inDays(100 * 365), // its data doesn't expire, but without a date it would count as expired
    },
  ],
});

export const dataBankOf = ({ serviceProducts }: Customer) => serviceProducts.find(({ isDataBank }) => isDataBank);

/**
 * Negative kilobytes take data out. Both refusals come before the first write, so a refused change
 * alters nothing.
 */
export function changeDataBank(customer: Customer, kilobytes: number) {
  const wallet = dataBankOf(customer)?.wallets?.[0];
  if (!wallet) throw new Refusal(400, 'There is no data bank');
  const left = (wallet.allowanceRemaining ?? 0) + kilobytes;
  if (left < 0) throw new Refusal(400, 'Not enough data in the bank');
  wallet.allowanceRemaining = left;
  // The total is a high-water mark: 2GB plus 4GB makes both 6GB, and taking 1GB leaves 5GB of 6GB.
  wallet.allowanceTotal = Math.max(wallet.allowanceTotal ?? 0, left);
}
