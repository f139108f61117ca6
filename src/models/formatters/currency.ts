/** Such as "$5.00", without a sign: whoever shows it puts one before it. */
export const currency = (amount: number) => `$${Math.abs(amount).toFixed(2)}`;
