import { isStringANumber } from '../../../models/formatters/isStringANumber';
import type { Product } from '../../../models/SDKModels';

type Plan = Pick<Product, 'dataInclusion' | 'dataInclusionText' | 'name'>;

/** "50GB", the words for a plan without a limit, or else the name of the plan. */
export const dataOf = ({ dataInclusion, dataInclusionText, name }: Plan) =>
  dataInclusion && isStringANumber(dataInclusion) ? `${dataInclusion}GB` : dataInclusionText || name;

/** What summaries call the plan; nothing for a plan that doesn't say how much data it has. */
export function planHeadline(plan: Plan) {
  if (!plan.dataInclusion) return '';
  return `${plan.dataInclusion === 'Unlimited' ? 'Unlimited data' : dataOf(plan)} mobile plan`;
}
