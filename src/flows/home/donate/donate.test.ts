/*
 * Sends donations to a sandbox back end and compares three things: the fate that is resolved, the
 * trees the back end has counted and the balance in the store. Mishaps are switched on for single
 * requests, to tell a refused donation from one whose answer is lost and from one that can't be
 * verified at all.
 */
import { sandboxForTests } from '../../../../sandbox/forTests';
import { DATA_TO_DONATE_IN_KB } from '../../../base/constants';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { donate } from './donate';

const sandbox = sandboxForTests();
const DONATION = 'POST service/donate/tree';
const given = () => sandbox.customer('ada').donatedPoints;
/**
 * The store counts in kilobytes; 1048576 of them (1024 × 1024) make a gigabyte.
 */
const balance = () => Math.round(ServiceContext.getState().myDataBank!.dataBankBalance / 1048576);

// The sign-in comes first, since the store is loaded for the customer who is signed in.
beforeEach(async () => {
  await sandbox.signIn('ada');
  await ServiceContext.getState().hydrate();
});
afterEach(() => ServiceContext.getState().resetState());

// The last two columns are the trees added and the gigabytes left: a donation takes 42 down to 22.
// A lost answer still ends as "done", because the balance read afterwards has dropped.
test.each([
  ['that works', null, 'done', 1, 22],
  ['that is refused', 'refused', 'refused', 0, 42],
  ['whose answer gets lost', 'lost', 'done', 1, 22],
] as const)('a donation %s', async (_, mishap, fate, trees, left) => {
  const before = given();
  if (mishap) sandbox.goWrong(DONATION, mishap, { times: 1, status: 400 });
  expect(await donate(DATA_TO_DONATE_IN_KB)).toBe(fate);
  expect(given() - before).toBe(trees);
  expect(balance()).toBe(left);
});

// The back end's answer is enough for the fate here; the balance would be needed only if that
// answer were missing.
test('the old balance is not shown after a donation that works while the new one can’t be read', async () => {
  sandbox.goWrong('GET service/products');
  expect(await donate(DATA_TO_DONATE_IN_KB)).toBe('done');
  expect(ServiceContext.getState().planLoad).toBe('failed');
});

describe('a donation that is carried out while nobody can tell', () => {
  let before: number;
  beforeEach(async () => {
    before = given();
    sandbox.goWrong(DONATION, 'lost', { times: 1 });
    const first = donate(DATA_TO_DONATE_IN_KB);
    // Waits until the back end has carried out the donation before reading the products is made to
    // fail. With the answer lost as well, nothing is left to decide by, hence "open".
    while (given() === before) await new Promise((resolve) => setTimeout(resolve, 10));
    sandbox.goWrong('GET service/products');
    expect(await first).toBe('open');
  });

  test('is found before another one is sent', async () => {
    // Reading the products comes first and fails, so this call ends without sending. The next one
    // can read them, finds the lower balance and reports the first donation, which is why only one
    // tree is added.
    expect(await donate(DATA_TO_DONATE_IN_KB)).toBe('open');
    sandbox.goRight();
    expect(await donate(DATA_TO_DONATE_IN_KB)).toBe('done');
    expect(given() - before).toBe(1);
  });

  test('doesn’t stand for the next one of a customer who has seen the new balance', async () => {
    sandbox.goRight();
    // Loading the lower balance settles the open donation, so the next call counts as a new one
    // and is really sent.
    await ServiceContext.getState().hydrate();
    expect(await donate(DATA_TO_DONATE_IN_KB)).toBe('refused'); // it was sent, but too little is left
  });
});
