import { convertKbToGb } from '../../../models/formatters/convertKbToGb';
import type { Product } from '../../../models/SDKModels';

/** From this share of the plan's data on, in percent, customers should think of more. */
const MOST = 85;
/** Gigabytes in the data bank that still carry a customer on. */
const ENOUGH_BANKED = 2;

/** The part that is used up, in percent with one decimal. */
function usedShare(left: number, total: number) {
  return total ? Math.round(((total - left) / total) * 1000) / 10 : 0;
}

/** How much data is left, in the plan and in the data bank. What customers read, with its one decimal, is what counts. */
export function planFigures(plan: Product, bank: Product | null) {
  const planLeft = Number(plan.dataWallet?.allowanceRemaining) || 0;
  const bankLeft = bank?.dataBankBalance ?? 0;
  const planLeftGB = convertKbToGb(planLeft);
  const bankLeftGB = convertKbToGb(bankLeft);
  const allowance = plan.isUnlimited ? 0 : Number(plan.dataInclusion) || 0;
  const planUsed = usedShare(Number(planLeftGB), allowance);
  const hasBankedEnough = Number(bankLeftGB) >= ENOUGH_BANKED;
  return {
    planLeftGB,
    bankLeftGB,
    availableGB: convertKbToGb(planLeft + bankLeft),
    /** Of a bank that is locked until the plan runs again. Its data may have no expiry meanwhile. */
    lockedGB: convertKbToGb(bankLeft || Number(bank?.dataWallet?.allowanceRemaining) || 0),
    planUsed,
    bankUsed: usedShare(Number(bankLeftGB), Number(convertKbToGb(bank?.dataBankBalanceTotal ?? 0))),
    isRunningLow: planUsed >= MOST && !hasBankedEnough,
    isOutOfData: planLeft === 0 && bankLeft === 0,
    isUsingBank: Number(planLeftGB) === 0 && Number(bankLeftGB) > 0,
  };
}

export type PlanFigures = ReturnType<typeof planFigures>;
