/*
 * Compares what the app's own client reads as usage and billing history with what happened to the
 * customer in the sandbox. Tests sign a customer in, change the world through events or by calling
 * the world's functions directly, and read the result back through the client or with `ask`.
 * `readAll` walks through paged lists, and `used` sums up the month so far as one text, so that a
 * before and an after can be compared.
 */
import { DateTime } from 'luxon';
import { SDKContext } from '../src/client/SDKContext';
import { UsageTotal } from '../src/models/SDKModels';
import { UsageEvent, UsageType } from '../src/models/UsageRecord';
import { sandboxForTests } from './forTests';
import { plans } from './world/catalogue';
import { changeDataBank, GB } from './world/dataBank';
import { addPayment } from './world/money';
import { buy } from './world/purchases';
import { letPass } from './world/time';

const sandbox = sandboxForTests();
const { ask } = sandbox;
const client = () => SDKContext.getState().clientRef.current;
type Page<Row> = { content: Row[]; last: boolean };

/** All rows of a list, and on how many pages they came. */
async function readAll<Row>(read: (page: number) => Promise<{ getSuccess(): Page<Row> | null | undefined }>) {
  const pages: Page<Row>[] = [];
  // The number of pages read so far is also the index of the next one. Before the first read
  // `at(-1)` is undefined, so page 0 is fetched even when the list turns out to be empty.
  while (!pages.at(-1)?.last) pages.push((await read(pages.length)).getSuccess()!);
  return { rows: pages.flatMap(({ content }) => content), pages: pages.length };
}

test('each day of a month has its data usage, on more than one page', async () => {
  await sandbox.signIn('ada');
  const [current, whole] = (await client().getUsagePeriods()).getSuccess()!.content;
  for (const { startDate, endDate } of [current, whole]) {
    const query = { startDate, endDate, usageType: UsageType.DOMESTIC, usageEvent: UsageEvent.DATA };
    const { rows, pages } = await readAll((page) => client().getUsageHistoryAll({ ...query, page }));
    const days = new Set(rows.map(({ usageTstamp }) => DateTime.fromISO(usageTstamp!).toISODate()));
    // Both ends count, hence the 1: from the 1st to the 31st is a difference of 30 but 31 days.
    // Cutting both times to the start of their day keeps the hours out of the difference.
    expect(days.size).toBe(Math.floor(endDate.startOf('day').diff(startDate.startOf('day'), 'days').days) + 1);
    expect(pages).toBeGreaterThan(1);
  }
});

/** The data of this month, at home and abroad. */
async function used() {
  const [{ startDate }] = (await client().getUsagePeriods()).getSuccess()!.content;
  const window = { startDate, endDate: DateTime.now() };
  // The order here is the order in the text: home first, then abroad. `Promise.all` keeps it,
  // whichever reply comes first.
  const totals = [UsageType.DOMESTIC, UsageType.ROAMING].map((usageType) =>
    client().getUsageTotals({ ...window, usageType }),
  );
  return (await Promise.all(totals)).map((result) => UsageTotal.GetData(result.getSuccess()!).value).join(', ');
}

test('data in the history adds up to what is gone from the allowances, at home and abroad', async () => {
  await sandbox.signIn('rosa');
  expect(await used()).toBe('20.0 GB, 0.4 GB');
  await sandbox.happen('rosa', 'Uses up the data bank');
  await sandbox.happen('rosa', 'Uses up a roaming booster');
  // The data bank held 42 GB, and 20.0 + 42.0 = 62.0 at home; the booster had 3.6 GB left, and 0.4
  // + 3.6 = 4.0 abroad.
  expect(await used()).toBe('62.0 GB, 4.0 GB');
  await sandbox.happen('rosa', 'End the month');
  // A new period has begun, so `used` now counts from its start. The pattern looks at the home
  // figure alone.
  expect(await used()).toMatch(/^0.0 /);
});

test('an upgrade to unlimited data forgets no usage', async () => {
  await sandbox.signIn('lola');
  const before = await used();
  // Calls `buy` directly instead of sending a request; the client still sees the change, as the
  // sandbox answers from the same customer.
  buy(sandbox.customer('lola'), [{ product: plans[2], isAtu: true }], true);
  expect(await used()).toBe(before);
});

test('the payments of a month come newest first, and their lines add up', async () => {
  await sandbox.signIn('ada');
  const [{ startDate, endDate }] = (await client().getBillingPeriods()).getSuccess()!.content;
  const { rows, pages } = await readAll((page) => client().getBillingHistory({ startDate, endDate, page }));
  expect(pages).toBeGreaterThan(1);
  const times = rows.map(({ timestamp }) => timestamp.toMillis());
  // `sort` works in place, so it gets a copy; without that, the list would be compared with itself
  // and pass in any order.
  expect(times).toEqual([...times].sort((a, b) => b - a));
  const amount = (text: string) => Number(text.replace('$', ''));
  for (const { value, subitems } of rows) {
    // The sums are floating-point dollars, so they are compared closely, not exactly. `amount`
    // keeps a minus sign: '-$10.00' becomes -10.
    expect(subitems.reduce((sum, line) => sum + amount(line.value), 0)).toBeCloseTo(amount(value));
  }
  // The oldest payment comes last: $40.00 less a credit of $10.00 makes $30.00.
  expect(rows.at(-1)).toMatchObject({ value: '$30.00', subitems: [{ value: '$40.00' }, { value: '-$10.00' }] });
});

test('the first month also has the order, which was paid before it', async () => {
  await sandbox.signIn('aki');
  const aki = sandbox.customer('aki');
  // The order is paid a week before the activation finishes, so the payment is older than the
  // first period.
  addPayment(aki, [{ name: 'Plan', price: 45 }], 1);
  await sandbox.happen('aki', 'A week passes');
  await sandbox.happen('aki', 'Finish the activation');
  letPass(aki, 31, sandbox.world);
  const periods = (await client().getBillingPeriods()).getSuccess()!.content;
  const pages = periods.map((period) => client().getBillingHistory(period));
  const payments = (await Promise.all(pages)).map((page) => page.getSuccess()!.content.map(({ value }) => value));
  // Periods come newest first: the renewal of $40.00, then the first month, which takes in the
  // earlier $45.00.
  expect(payments).toEqual([['$40.00'], ['$45.00']]);
});

// The columns are the GB banked, the expected status and the GB left. At 30 the donation of 20
// goes through and leaves 10; at 29 it is refused and nothing is taken.
test.each([
  [29, 400, 29],
  [30, 200, 10],
])('a donation from %i GB is answered with %i', async (banked, status, left) => {
  await sandbox.signIn('ada');
  const ada = sandbox.customer('ada');
  // `changeDataBank` takes a difference, not a new total, and ada starts with 42 GB: for 29 the
  // change is -13 GB.
  changeDataBank(ada, (banked - 42) * GB);
  expect((await ask('POST service/donate/tree', { data: { dataToDonate: 20 * GB } })).status).toBe(status);
  const { data } = await ask('GET service/products?event=RECHARGE');
  const bank = data.products.find(({ isDataBank }: { isDataBank?: boolean }) => isDataBank);
  expect(bank.wallets[0].allowanceRemaining).toBe(left * GB);
});

test('a referral pays both friends', async () => {
  await sandbox.signIn('idris');
  // The name says whose code is sent, while idris stays signed in. His own code is therefore
  // refused with 404, and ada's is accepted.
  const redeem = async (name: string) =>
    (await ask('POST service/promo/code/redeem', { campaignCode: sandbox.customer(name).service!.rafCode })).status;
  expect([await redeem('idris'), await redeem('ada')]).toEqual([404, 200]);
  expect(sandbox.customer('idris').service!.walletBalance).toBe(20);
  expect(sandbox.customer('ada').service!.walletBalance).toBe(10);
});

test('changed marketing choices show after a while', async () => {
  await sandbox.signIn('ada');
  sandbox.world.switches.consentTime = 60_000;
  const isOn = async () => (await ask('GET account/marketing/subscribe')).data.sms.isEnabled;
  // With `advanceTimers` the fake clock also moves along with real time; if it stood still,
  // requests that wait on timers could hang.
  jest.useFakeTimers({ advanceTimers: true });
  await ask('POST account/marketing/subscribe', { sms: { isEnabled: true } });
  expect(await isOn()).toBe(false);
  // Jumps ahead by exactly `consentTime`, the moment from which the new choice must show.
  jest.advanceTimersByTime(60_000);
  expect(await isOn()).toBe(true);
  jest.useRealTimers();
});
