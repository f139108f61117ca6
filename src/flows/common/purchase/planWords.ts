import { isStringANumber } from '../../../models/formatters/isStringANumber';
import type { Product } from '../../../models/SDKModels';

type Plan = Pick<Product, 'dataInclusion' | 'dataInclusionText'>;

/** "50GB", or the words for a plan without a limit. */
export const dataOf = ({ dataInclusion, dataInclusionText }: Plan) =>
  dataInclusion && isStringANumber(dataInclusion) ? `${dataInclusion}GB` : dataInclusionText;

/** What summaries call the plan; nothing for a plan that doesn't say how much data it has. */
export function planHeadline(plan: Plan) {
  if (!plan.dataInclusion) return '';
  return `${plan.dataInclusion === 'Unlimited' ? 'Unlimited data' : dataOf(plan)} mobile plan`;
}
