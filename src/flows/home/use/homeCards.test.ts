/*
 * Checks the order of the home's cards for one set of facts at a time, written as a line of names
 * from the top.
 */
import { KILOBYTES_IN_GB } from '../../../base/constants';
import { PlanStateEnum } from '../../../models/SDKModels';
import { homeCards } from './homeCards';

/**
 * The balance sits exactly on the limit for donating, so the row with 29.9 GB shows the other side
 * of it.
 */
const atHome = {
  isRoaming: false,
  hasActiveIntlRoamingBooster: false,
  hasActiveIDDAddon: false,
  myDataBank: { dataBankBalance: 30 * KILOBYTES_IN_GB },
  planState: PlanStateEnum.ACTIVE,
};

// Each row overrides a few facts of atHome. With a booster, boosters rises from 2 to 6 and ties
// with hasIDD, which stays ahead because it is declared earlier. hasIDD is listed even without the
// add-on, since that card hides itself.
test.each([
  ['at home', {}, 'plan hasIDD donate impact boosters offers friends'],
  ['with calls abroad', { hasActiveIDDAddon: true }, 'plan hasIDD donate impact offers boosters friends'],
  ['with a booster', { hasActiveIntlRoamingBooster: true }, 'plan hasIDD boosters donate impact offers friends'],
  ['overseas', { isRoaming: true }, 'boosters offers plan hasIDD donate impact friends'],
  ['without a data bank', { myDataBank: null }, 'plan hasIDD impact boosters offers friends'],
  [
    'with too little banked to donate',
    { myDataBank: { dataBankBalance: 29.9 * KILOBYTES_IN_GB } },
    'plan hasIDD impact boosters offers friends',
  ],
  ['after the plan', { planState: PlanStateEnum.SUSPENDED_PAUSE }, 'plan hasIDD impact boosters offers friends'],
])('%s', (_, facts, cards) => expect(homeCards({ ...atHome, ...facts }).join(' ')).toBe(cards));
