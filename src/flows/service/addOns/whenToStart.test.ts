/*
 * Checks when a renewal counts as near, and what an add-on costs for each start, with prices built
 * from the sandbox's catalogue.
 */
import { DateTime } from 'luxon';
import { internationalCalls, plans } from '../../../../sandbox/world/catalogue';
import { priceOf } from '../../../../sandbox/world/price';
import { PlanSummary } from '../../../models/SDKModels';
import { isRenewalNear, totalsOf } from './whenToStart';

// Five days is the last that counts as near. A date already past and a missing one count too.
test.each([
  [5, true],
  [6, false],
  [-9, true],
  [null, true],
])('a renewal in %p days is near: %p', (days, isNear) => {
  expect(isRenewalNear(days === null ? null : DateTime.now().plus({ days }))).toBe(isNear);
});

const price = (products: typeof plans, wallet: number) => PlanSummary.Construct(priceOf(products, { wallet }));

// Today's $5 shrinks to $3 with $2 in the wallet, but the later $45 ignores the same $2, and the
// monthly sum stays at $45 throughout.
test.each([
  ['now', 0, 5, ['$5']],
  ['now', 2, 3, ['$5', '-$2']],
  ['later', 2, 45, ['$40', '$5']],
] as const)('an add-on from %s on, with $%d in the wallet, costs $%d', (start, wallet, total, amounts) => {
  const totals = totalsOf(start, price([internationalCalls], wallet), price([plans[1]], wallet));
  expect(totals).toMatchObject({ total, monthly: 45 });
  expect(totals.lines.map(({ amount }) => amount)).toEqual(amounts);
});
