import { convertKbToGb } from '../../../models/formatters/convertKbToGb';
import type { PlanStateEnum, Product } from '../../../models/SDKModels';
import { mayDonate } from '../donate/mayDonate';

type Facts = {
  isRoaming: boolean;
  hasActiveIntlRoamingBooster: boolean;
  hasActiveIDDAddon: boolean;
  myDataBank: Pick<Product, 'dataBankBalance'> | null;
  planState?: PlanStateEnum;
};

/** Overseas, data for there comes first. At home, what the customer has comes before what could be bought. */
function priorities(facts: Facts) {
  const { isRoaming, hasActiveIntlRoamingBooster: hasBooster, hasActiveIDDAddon } = facts;
  const banked = convertKbToGb(facts.myDataBank?.dataBankBalance ?? 0);
  return {
    plan: 10,
    donate: mayDonate(banked, facts.planState) ? 5 : null,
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
    .flatMap(([card, rank]) => (rank === null ? [] : { card, rank }))
    .sort((a, b) => b.rank - a.rank)
    .map(({ card }) => card);
}
