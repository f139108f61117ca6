/*
 * Checks `renewalWith` against a table of choices, always with `medium` as the new plan. Each row
 * gives a choice and what is scheduled now, then the add-ons, the products to schedule and to
 * unschedule, and the offers it expects. Products are compared by name and in order.
 */
import { dataPack, endlessMusic, internationalCalls, plans, weekendCinema } from '../../../../sandbox/world/catalogue';
import { Product } from '../../../models/SDKModels';
import { add, remove, renewalWith, untouched } from './renewalChoice';

const [small, medium] = plans.map(Product.Construct);
const [calls, music, cinema, pack] = [internationalCalls, endlessMusic, weekendCinema, dataPack].map(Product.Construct);
const names = (products: Product[]) => products.map(({ name }) => name);
/**
 * `cinema` is missing from the available products, so a scheduled one counts as no longer sold.
 * `pack` is available but also named as the data pack, which keeps it out of the expected offers.
 */
const known = (...scheduledProducts: Product[]) => ({
  scheduledProducts,
  availableProducts: [small, medium, calls, music, pack],
  availableDataPackAddon: pack,
});

// Take the second row: `calls` renews but was removed, so no add-on is kept, only `medium` is
// scheduled, `small` and `calls` both go, and `calls` is on offer again beside `music`.
test.each([
  ['what renews already stays', untouched, [small, calls], [calls], [medium], [small], [music]],
  ['what is removed goes', remove(untouched, calls), [small, calls], [], [medium], [small, calls], [calls, music]],
  ['what is added comes', add(untouched, music), [small, calls], [calls, music], [medium, music], [small], []],
  ['a second thought', add(remove(untouched, calls), calls), [small, calls], [calls], [medium], [small], [music]],
  ['added, and not after all', remove(add(untouched, music), music), [small], [], [medium], [small], [calls, music]],
  ['what is no longer sold goes', untouched, [small, cinema], [], [medium], [small, cinema], [calls, music]],
  ['the same plan as before', untouched, [medium, calls], [calls], [medium], [medium], [music]],
])('with another plan: %s', (_, choice, scheduled, addOns, toSchedule, toUnschedule, offers) => {
  const renewal = renewalWith(medium, choice, known(...scheduled));
  expect(names(renewal.addOns)).toEqual(names(addOns));
  expect(names(renewal.productsToSchedule)).toEqual(names(toSchedule));
  expect(names(renewal.productsToUnschedule)).toEqual(names(toUnschedule));
  expect(names(renewal.offers)).toEqual(names(offers));
});
