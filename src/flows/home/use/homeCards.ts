import { MIN_DATA_TO_DONATE_IN_GB } from '../../../base/constants';
import { convertKbToGb } from '../../../models/formatters/convertKbToGb';
import { PlanStateEnum, type Product } from '../../../models/SDKModels';

type Facts = {
  isRoaming: boolean;
  hasActiveIntlRoamingBooster: boolean;
  hasActiveIDDAddon: boolean;
  myDataBank: Pick<Product, 'dataBankBalance'> | null;
  planState?: PlanStateEnum;
};

const { SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT } = PlanStateEnum;
const ended: (PlanStateEnum | undefined)[] = [SUSPENDED, SUSPENDED_PAUSE, SUSPENDED_PAYMENT];

function canDonate({ myDataBank, planState }: Facts) {
  const banked = Number(convertKbToGb(myDataBank?.dataBankBalance ?? 0));
  return banked >= MIN_DATA_TO_DONATE_IN_GB && !ended.includes(planState);
}

/** Overseas, data for there comes first. At home, what the customer has comes before what could be bought. */
function priorities(facts: Facts) {
  const { isRoaming, hasActiveIntlRoamingBooster: hasBooster, hasActiveIDDAddon } = facts;
  return {
    plan: 10,
    donate: canDonate(facts) ? 5 : null,
    impact: 5,
    hasIDD: 6,
    boosters: isRoaming ? 20 : hasBooster ? 6 : 2,
    offers: isRoaming ? 20 : hasBooster || hasActiveIDDAddon ? 5 : 2,
    friends: 0,
  };
}

export type HomeCard = keyof ReturnType<typeof priorities>;

/** The cards of the home from the top. Those of one priority keep the order in which they stand above. */
export function homeCards(facts: Facts) {
  const ranks = Object.entries(priorities(facts)) as [HomeCard, number | null][];
  return ranks
    .filter(([, rank]) => rank !== null)
    .sort(([, a], [, b]) => b! - a!)
    .map(([card]) => card);
}
