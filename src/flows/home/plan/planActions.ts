import { AppTexts } from '../../../base/AppTexts';
import { formatPrice, subtractPrices } from '../../../models/formatters/money';
import { PlanStateEnum, type Product, willPlanPause } from '../../../models/SDKModels';
import type { PlanAction } from './PlanAction';
import type { PlanFacts } from './PlanFacts';
import type { PlanFigures } from './planFigures';

const resume: PlanAction = {
  picture: 'planResumeButton',
  label: AppTexts.PC_RemovePause,
  ctaText: AppTexts.PC_RemovePause,
  route: 'PlanResumeModalPage',
};

function upgrade(from: Product, to: Product): PlanAction {
  const price = `/${formatPrice(subtractPrices(to.price, from.price))}`;
  const more = Number(to.dataInclusion) - Number(from.dataInclusion); // no number where one says it in words
  const name = to.dataInclusionText || to.name;
  const [gain, reported] =
    more > 0 ? [`+${more}GB${price}`, `+${more}GB${price}`] : [`to ${name}${price}`, `to ${name}`];
  return {
    picture: 'upgrade',
    label: `Upgrade your plan ${gain}`,
    ctaText: `Upgrade your plan ${reported} `, // reports have always ended so
    route: 'UpgradePlanPage',
  };
}

const addData = (label: string): PlanAction => ({
  picture: 'bank',
  label,
  ctaText: label,
  route: 'AddDataModalPage',
});

/** What there is to do: calling off a pause, or getting more data by either of two ways. */
export function planActions(facts: PlanFacts, { isRunningLow }: PlanFigures) {
  const { planState, myPlan, nextAvailablePlan, availableDataPackAddon: pack } = facts;
  if (willPlanPause(planState)) return { main: resume, other: null };
  if (!isRunningLow) return { main: null, other: null };
  // A plan that ends or isn't paid can't be changed.
  const canChangePlan = planState === PlanStateEnum.ACTIVE;
  return {
    main: canChangePlan && nextAvailablePlan ? upgrade(myPlan, nextAvailablePlan) : null,
    other: pack.id ? addData(pack.extraInclusions[0] ?? pack.name) : null,
  };
}
