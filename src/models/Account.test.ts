/*
 * Checks which name Account greets with, when it counts a customer as verified by payment card,
 * and what it reads before and after an account is loaded.
 */
import { Account, type AccountRecord } from './Account';

/**
 * The cast lets a test pass just the fields it is about, even values such as a null name that the
 * type rules out.
 */
const make = (relatedParty: object, account: object = {}) =>
  Account.Construct({ relatedParty, account } as AccountRecord);

test.each([
  ['the preferred name', { firstName: 'Ann', preferredName: 'Annie' }, 'Annie'],
  ['the first name', { firstName: 'Ann' }, 'Ann'],
  ['the first name in place of a dash', { firstName: 'Ann', preferredName: '-' }, 'Ann'],
  ['the first name when the preferred one is null', { firstName: 'Ann', preferredName: null }, 'Ann'],
  ['a dash', {}, '-'],
])('greets with %s', (_, relatedParty, name) => {
  expect(make(relatedParty).displayedName).toBe(name);
});

test('knows who was verified through the payment card', () => {
  // Leaving out the type stands for a record without one, which must not count even when
  // isVerified is true.
  const verified = (isVerified: boolean, verificationType?: string) =>
    make({}, { isVerified, verificationType }).isBinVerified;
  expect([verified(true, 'Braintree'), verified(false, 'Braintree'), verified(true, 'Green'), verified(true)]).toEqual([
    true,
    false,
    false,
    false,
  ]);
});

test('stands in with empty values until an account is loaded', () => {
  const empty = Account.ConstructEmpty();
  expect(empty).toMatchObject({ isInitialised: false, displayedName: '', preferredName: '-', accountNumber: '' });
  // Here the number is missing, not empty, so the account counts as loaded and its number reads
  // "-".
  const bare = make({});
  expect(bare).toMatchObject({ isInitialised: true, accountNumber: '-', email: null, isEmailVerified: false });
  expect([empty.postalAddress.isSet, bare.billingAddress.isSet]).toEqual([false, false]);
});
