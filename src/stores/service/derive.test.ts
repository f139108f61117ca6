/*
 * Checks what is derived from a customer's products, the products on offer and the renewal
 * schedule. Catalogue records are turned into models and passed straight to deriveFromRecords, so
 * neither a client nor the store takes part. The cases cover the add-on for international calls,
 * roaming boosters and the choice of other plans.
 */
import { DateTime } from 'luxon';
import { catalogue, internationalCalls, plans, roamingBooster } from '../../../sandbox/world/catalogue';
import type { ProductRecord } from '../../models/Product';
import { ATUSchedule, Product, Service } from '../../models/SDKModels';
import { deriveFromRecords } from './derive';

/**
 * The schedule is enabled, not paused and without payment retries, and the plan counts as known,
 * so a case differs only in its products.
 */
const derive = (has: ProductRecord[], scheduled: ProductRecord[] = [], offered = catalogue) =>
  deriveFromRecords(
    Service.ConstructEmpty(),
    Product.ConstructList(has),
    Product.ConstructList(offered),
    ATUSchedule.Construct({
      isPaused: false,
      isEnabled: true,
      paymentRetries: 0,
      items: scheduled.map((product, id) => ({ id, product })),
    }),
    true,
  );

const [small, medium, large] = plans;
const ending = { ...internationalCalls, productContinue: false };

it.each([
  ['goes on by itself', [medium, internationalCalls], [medium], 'NONE', false, false],
  ['is renewed', [medium, ending], [medium, internationalCalls], 'IDD_ACTIVE', false, true],
  ['stops at the renewal', [medium, ending], [medium], 'IDD_SCHEDULE_SUSPEND', false, false],
  ['starts at the renewal', [medium], [medium, internationalCalls], 'IDD_SCHEDULE_ACTIVE', false, true],
  ['is not there', [medium], [medium], 'IDD_INACTIVE', true, false],
])('knows an add-on for international calls that %s', (_, has, scheduled, iddAddonState, canPurchase, canRemove) => {
  expect(derive(has, scheduled)).toMatchObject({
    iddAddonState,
    canPurchaseIDDAddon: canPurchase,
    canRemoveIDDAddon: canRemove,
  });
});

it('takes only boosters for roaming for roaming, those with data first, then those that end first', () => {
  const booster = (id: number, allowanceRemaining: number, days: number): ProductRecord => ({
    ...roamingBooster,
    id,
    wallets: [{ walletType: 'DATA', allowanceRemaining, expiry: DateTime.now().plus({ days }).toISO() }],
  });
  const data = { ...roamingBooster, id: 31, family: 'DATA' };
  // Booster 1 ends first but has no data left, so it comes last; 3 ends in 4 days and goes before
  // 2 with 9. The last one is a data product, which the filter drops.
  const held = [booster(1, 0, 1), booster(2, 2 ** 21, 9), booster(3, 2 ** 21, 4), data];
  const { activeIntlRoamingBoosters, availableIntlRoamingBooster } = derive(held, [], [data, roamingBooster]);
  expect(activeIntlRoamingBoosters.map(({ id }) => id)).toEqual([3, 2, 1]);
  expect(availableIntlRoamingBooster.id).toBe(roamingBooster.id);
});

it.each([
  [small, [medium.id, large.id], medium.id],
  [medium, [small.id, large.id], large.id],
  [large, [small.id, medium.id], undefined],
])('offers the other plans, and the next dearer one', (mine, others, next) => {
  // Reversing the catalogue changes the order on offer, while the result must still go by price.
  const { otherPlanProducts, nextAvailablePlan } = derive([mine], [mine], [...catalogue].reverse());
  expect(otherPlanProducts.map(({ id }) => id)).toEqual(others);
  // For the dearest plan nextAvailablePlan is null, which ?. turns into undefined.
  expect(nextAvailablePlan?.id).toBe(next);
});
