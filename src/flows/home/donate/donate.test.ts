import { sandboxForTests } from '../../../../sandbox/forTests';
import { DATA_TO_DONATE_IN_KB } from '../../../base/constants';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { donate } from './donate';

const sandbox = sandboxForTests();
const DONATION = 'POST service/donate/tree';
const given = () => sandbox.customer('ada').donatedPoints;
const balance = () => Math.round(ServiceContext.getState().myDataBank!.dataBankBalance / 1048576);

beforeEach(async () => {
  await sandbox.signIn('ada');
  await ServiceContext.getState().hydrate();
});
afterEach(() => ServiceContext.getState().resetState());

test.each([
  ['that works', null, true, 1, 22],
  ['that is refused', 'refused', false, 0, 42],
  ['whose answer gets lost', 'lost', true, 1, 22],
] as const)('a donation %s', async (_, mishap, isDone, trees, left) => {
  const before = given();
  if (mishap) sandbox.goWrong(DONATION, mishap, { times: 1, status: 400 });
  expect(await donate(DATA_TO_DONATE_IN_KB)).toBe(isDone);
  expect(given() - before).toBe(trees);
  expect(balance()).toBe(left);
});

test('a donation that is carried out late is found before another one is sent', async () => {
  const before = given();
  sandbox.goWrong(DONATION, 'lost', { times: 1 });
  const first = donate(DATA_TO_DONATE_IN_KB);
  while (given() === before) await new Promise((resolve) => setTimeout(resolve, 10));
  sandbox.goWrong('GET service/products'); // so that nobody can tell
  expect(await first).toBe(false);
  expect(await donate(DATA_TO_DONATE_IN_KB)).toBe(false);
  sandbox.goRight();
  expect(await donate(DATA_TO_DONATE_IN_KB)).toBe(true);
  expect(given() - before).toBe(1);
});
