/*
 * Carries out purchases and keeps two lists in step: the products a customer holds now and the
 * schedule of what renews. `buy` changes the first and passes on to `addToSchedule` what should
 * renew. A missing schedule ends in a `Refusal`.
 */
import type { ProductRecord } from '../../src/models/Product';
import { addBooster } from './allowances';
import type { Customer } from './Customer';
import { dataPack, held, isPlan } from './catalogue';
import { changeDataBank, GB } from './dataBank';
import { inDays } from './dates';
import { Refusal } from './Refusal';

export function scheduleOf({ schedule }: Customer) {
  if (!schedule) throw new Refusal(404, 'There is no schedule');
  return schedule;
}

/** What the next renewal charges. */
export const linesOfSchedule = (customer: Customer) =>
  scheduleOf(customer).items.map(({ product: { name, price } }) => ({ name: name!, price: price! }));

/** What is bought now. A plan that is no upgrade starts a subscription that had ended. */
export function buy(customer: Customer, products: { product: ProductRecord; isAtu: boolean }[], isUpgrade: boolean) {
  // Called only for its refusal, before anything has changed.
  scheduleOf(customer);
  // Comes before the loop, which needs the new renewal date for `held` and the emptied schedule
  // for its entries.
  if (!isUpgrade && products.some(({ product }) => isPlan(product))) restart(customer);
  for (const { product, isAtu } of products) {
    if (product.id === dataPack.id) changeDataBank(customer, 10 * GB);
    else if (product.type === 'BOOSTER') addBooster(customer, product);
    else {
      // Drops an earlier copy of the same product and, if a plan is bought, the plan held so far.
      const others = customer.serviceProducts.filter(
        (own) => own.id !== product.id && !(isPlan(product) && isPlan(own)),
      );
      customer.serviceProducts = [held(product, customer.nextRenewal!), ...others];
    }
    // Has to follow the change above, as `addToSchedule` marks the product only if the customer
    // already holds it.
    if (isAtu) addToSchedule(customer, product);
  }
}

/** Only what is bought with the plan renews with it. */
function restart(customer: Customer) {
  customer.nextRenewal = inDays(30);
  customer.usedData = 0;
  customer.loyaltyPoints += 1;
  Object.assign(scheduleOf(customer), { items: [], isEnabled: true, isPaused: false, paymentRetries: 0 });
  Object.assign(customer.service!, { hasProducts: true, isScheduled: true, debtOutstanding: 0 });
}

/** There is one plan at a time: another takes its place. */
export function addToSchedule(customer: Customer, product: ProductRecord) {
  const schedule = scheduleOf(customer);
  // Ids go on from the highest in use: customer 101 with an empty schedule gets 10101, then 10102.
  const last = Math.max(customer.id * 100, ...schedule.items.map(({ id }) => Number(id)));
  const others = schedule.items.filter(
    (item) => item.product.id !== product.id && !(isPlan(product) && isPlan(item.product)),
  );
  schedule.items = [...others, { id: last + 1, product }];
  const own = customer.serviceProducts.find(({ id }) => id === product.id);
  if (own) own.productContinue = true;
}

export function removeFromSchedule(customer: Customer, ids: string[]) {
  const schedule = scheduleOf(customer);
  const gone = schedule.items.filter((item) => ids.includes(String(item.id)));
  // All or nothing: an unknown id, or one given twice, makes the counts differ and is refused
  // before any entry goes.
  if (gone.length !== ids.length) throw new Refusal(404, 'No such schedule entry');
  schedule.items = schedule.items.filter((item) => !gone.includes(item));
  // The product itself stays with the customer; it just no longer continues.
  for (const own of customer.serviceProducts) {
    if (gone.some(({ product }) => product.id === own.id)) own.productContinue = false;
  }
}
