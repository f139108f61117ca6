import { DateTime } from 'luxon';
import type { ProductRecord } from '../../src/models/Product';
import type { Customer } from './Customer';
import { held, isPlan } from './catalogue';
import { changeDataBank, dataBankOf } from './dataBank';
import { inDays } from './dates';

const isBooster = ({ type }: ProductRecord) => type === 'BOOSTER';
const endOf = ({ wallets }: ProductRecord) => Date.parse(wallets?.[0]?.expiry ?? '');

/** Boosters stand side by side, each as a product of its own, and last for their own days. */
export function addBooster(customer: Customer, product: ProductRecord) {
  const own = customer.serviceProducts.filter(isBooster).map(({ id }) => Number(id));
  const id = Math.max(customer.id * 1000, ...own) + 1;
  const booster = { ...held(product, inDays(product.validForDays!)), id, productId: product.id };
  customer.serviceProducts = [booster, ...customer.serviceProducts];
}

/** What the customer has today. */
export const currentProducts = ({ serviceProducts }: Customer) =>
  serviceProducts.filter((product) => !isBooster(product) || endOf(product) > Date.now());

/** What stays with a customer whose month is over. The data bank takes what is left of the plan's data. */
export function lastingProducts(customer: Customer) {
  for (const { allowanceRemaining } of dataSources.plan(customer).flatMap(dataOf))
    changeDataBank(customer, Number(allowanceRemaining));
  return [...currentProducts(customer).filter(isBooster), dataBankOf(customer)!];
}

const dataOf = ({ wallets = [] }: ProductRecord) =>
  wallets.filter(({ walletType, unlimited }) => walletType === 'DATA' && !unlimited);

export const hasMoreData = (products: ProductRecord[], kilobytes: number) =>
  products.flatMap(dataOf).some(({ allowanceRemaining }) => Number(allowanceRemaining) > kilobytes);

/** Where data comes from. */
export const dataSources = {
  all: ({ serviceProducts }: Customer) => serviceProducts,
  plan: ({ serviceProducts }: Customer) => serviceProducts.filter(isPlan),
  dataBank: ({ serviceProducts }: Customer) => serviceProducts.filter(({ isDataBank }) => isDataBank),
  /** The booster that ends first is used first. */
  booster: (customer: Customer) =>
    currentProducts(customer)
      .filter((product) => isBooster(product) && hasMoreData([product], 0))
      .sort((a, b) => endOf(a) - endOf(b))
      .slice(0, 1),
};

/** Data is used until at most this much is left of each allowance. */
export function takeData(customer: Customer, source: keyof typeof dataSources, kilobytes: number) {
  for (const product of dataSources[source](customer)) {
    for (const wallet of dataOf(product)) {
      const used = Math.max(0, Number(wallet.allowanceRemaining) - kilobytes);
      wallet.allowanceRemaining = Number(wallet.allowanceRemaining) - used;
      if (!isBooster(product)) customer.usedData += used;
    }
  }
}

/** What is gone from the roaming boosters, and since when there are any. */
export function usedAbroad({ serviceProducts }: Customer, walletType: string) {
  const boosters = serviceProducts.filter(isBooster);
  if (!boosters.length) return null;
  const days = boosters.map((booster) => DateTime.fromMillis(endOf(booster)).minus({ days: booster.validForDays }));
  const wallets = boosters.flatMap((booster) => booster.wallets!).filter((wallet) => wallet.walletType === walletType);
  const used = wallets.reduce((sum, wallet) => sum + wallet.allowanceTotal! - wallet.allowanceRemaining!, 0);
  return { since: DateTime.min(...days)!, used };
}
