const cents = (price: number) => Math.round((price || 0) * 100);

/** Prices are added and subtracted in cents, so that no fraction of a cent creeps in. */
export const addPrices = (...prices: number[]) => prices.reduce((sum, price) => sum + cents(price), 0) / 100;
export const subtractPrices = (from: number, ...prices: number[]) => (cents(from) - cents(addPrices(...prices))) / 100;

/** The digits of an amount: whole dollars without decimals, others with two. A text that is no plain number stays as it is. */
export function getFormattedAmount(amount: number | string): string {
  if (typeof amount === 'string' && !/^-?\d+(\.\d+)?$/.test(amount)) return amount;
  const value = cents(Number(amount)) / 100;
  return Number.isInteger(value) ? String(value) : value.toFixed(2);
}

export const formatPrice = (amount: number) => `$${getFormattedAmount(amount)}`;
