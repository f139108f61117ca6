type Amount = number | string | null;
/** One allowance as its bar shows it. A usage wallet has all of this. */
export type Allowance = {
  /** The used share, in percent. */
  progress?: number;
  /** What is left. */
  data?: Amount;
  total?: Amount;
  unit?: string | null;
  unlimited?: boolean;
  iconRef?: string;
  label?: string;
};

function figure(amount: Amount) {
  const number = Number(amount) || 0;
  return Number.isInteger(number) ? String(number) : number.toFixed(1);
}

/** Such as "2.5/10GB". */
export function allowanceText({ data = null, total = null, unit, unlimited }: Allowance) {
  if (unlimited) return 'Unlimited';
  const left = data === null ? '' : figure(data);
  return `${left}${total === null ? '' : `/${figure(total)}`}${unit ?? ''}`;
}
