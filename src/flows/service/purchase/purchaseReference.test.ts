/*
 * Checks when a payment continues an earlier reference and when it opens a new one. The fake clock
 * stamps each step, so the seconds in an expected string show which call added it. The helpers
 * send and charge each move the clock by one second: one gets an answer, the other leaves its
 * request open. Resetting the store while keeping the storage plays the part of an app restart.
 */
import { LocalStorageKeys, localStorageService as storage } from '../../../client/localStorageService';
import { ErrorResponse, Failure, Service, Success } from '../../../models/SDKModels';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { openReference, sendWithReference, settleCharge, settleLater } from './purchaseReference';

// The clock starts at second 07 and millisecond 042. Whole-second steps keep the 042 that the
// pattern in send looks for.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 1, 9, 5, 7, 42) }));
// Store and storage both outlive a test. Left alone, a charge from one test could be continued in
// the next.
afterEach(async () => {
  jest.useRealTimers();
  ServiceContext.getState().resetState();
  await storage.set(LocalStorageKeys.lastCharges, null);
});

/** Confirms a second later, and gives the reference as the back end gets it: each step by its second and kind. */
async function send(purchase: string, status = 200, countBefore?: number) {
  // Moves the clock before sending, so a first payment after openReference at 07 is stamped 08.
  jest.advanceTimersByTime(1000);
  let sent = '';
  const request = async (reference: string) => {
    sent = reference;
    return status === 200 ? Success() : Failure(new ErrorResponse('', status));
  };
  const { isRepeat } = await sendWithReference(purchase, request, countBefore);
  // Drops the date, hour, minute and milliseconds: 20261201090507042-LP becomes 07LP. Minutes
  // therefore never show in the expected steps.
  return { steps: sent.replace(/\d{12}(\d\d)042-/g, '$1'), isRepeat };
}
/** Resolves while it still runs. */
function charge(purchase: string, countBefore = 0) {
  openReference();
  jest.advanceTimersByTime(1000);
  // The request never settles, so the charge stays under way. The promise resolves when the
  // request is called, which tells the test that the reference has been handed over.
  return new Promise<void>((run) => {
    const request = () => new Promise<never>(() => run());
    void sendWithReference(purchase, request, countBefore);
  });
}

test('each step adds its local time, and a refused purchase keeps its steps', async () => {
  openReference();
  expect(ServiceContext.getState().dupeRefId).toBe('20261201090507042-LP');
  expect(await send('data 20', 406)).toEqual({ steps: '1.0.0.1|07LP|08B|08A', isRepeat: false });
  expect(await send('data 20', 409)).toEqual({ steps: '1.0.0.1|07LP|08B|08A|09B|09A', isRepeat: false });
});

test.each<[string, () => void, string]>([
  ['without a summary that opened one', () => {}, '08LP|08B|08A'],
  ['after the same was paid', () => settleCharge('outstanding'), '09LP|09B|09A'],
])('a payment opens a reference of its own %s', async (_, before, steps) => {
  // Only the second case needs an earlier payment. It takes second 08, so the new reference begins
  // at 09.
  if (steps.startsWith('09')) {
    await send('outstanding');
  }
  before();
  expect((await send('outstanding')).steps).toBe(`1.0.0.1|${steps}`);
});

test('a charge in doubt keeps its reference, and no other purchase takes it', async () => {
  let hasArrived = false;
  const report = jest.fn();
  await send('upgrade 2', 0);
  // Status 0 leaves the outcome open. Registering twice imitates two attempts at one sale, which
  // must still give one report.
  for (const _ of ['first', 'second']) settleLater('upgrade 2', () => hasArrived, report);

  expect((await send('data 20')).steps).toBe('1.0.0.1|09LP|09B|09A');
  openReference();
  expect(await send('upgrade 2', 409)).toEqual({ steps: '1.0.0.1|08LP|08B|08A|10B|10A', isRepeat: true });

  hasArrived = true;
  // Any change of the store makes the waiting charge look again, and now hasArrived is true. The
  // next payment then opens a new reference at 11.
  ServiceContext.setState({ isHydrated: true }); // a reload
  expect(report).toHaveBeenCalledTimes(1); // one sale, however often it was tried
  expect((await send('upgrade 2')).steps).toBe('1.0.0.1|11LP|11B|11A');
});

test('who pays again while the first charge still runs sends the same reference', async () => {
  await charge('data 20');
  openReference(); // a link led back to the offer
  expect(await send('data 20', 409)).toEqual({ steps: '1.0.0.1|07LP|08B|08A|09B|09A', isRepeat: true });
  // Only the first call settles the charge and returns true; the second finds nothing left to
  // settle.
  expect([settleCharge('data 20'), settleCharge('data 20')]).toEqual([true, false]); // one sale
});

const serviceOf = (serviceId: number) => Service.Construct({ ...Service.EmptyConstructorParams, serviceId });
/**
 * The first charge opened at 07 and was sent at 08; the repeat at 09 adds its steps to the same
 * reference.
 */
const goesOn = '07LP|08B|08A|09B|09A';
/**
 * The summary reopened at 08, so this reference starts there and holds only the steps of the
 * payment at 09.
 */
const isNew = '08LP|09B|09A';

// The columns after the purchase are service id, minutes passed and the count before the new
// payment. The first charge began with a count of 5: 15 shows that it arrived, while 5 or 4
// doesn't. One minute is still soon enough to continue, four are too many.
test.each([
  ['the same', 'data 20', 1, 1, 5, goesOn],
  ['the same, as its data shows already', 'data 20', 1, 1, 15, isNew],
  ['the same with less data left', 'data 20', 1, 1, 4, goesOn],
  ['the same after some minutes', 'data 20', 1, 4, 5, isNew],
  ['the same of somebody else', 'data 20', 2, 1, 5, isNew],
  ['another', 'idd 10', 1, 1, 5, isNew],
])('whoever closes the app during a charge and then makes %s', async (_, purchase, serviceId, minutes, has, steps) => {
  ServiceContext.setState({ service: serviceOf(1) });
  await charge('data 20', 5);

  ServiceContext.getState().resetState();
  ServiceContext.setState({ service: serviceOf(serviceId) });
  // Jumps by whole minutes, so the second stays 08 and the expected steps hold for each waiting
  // time.
  jest.setSystemTime(Date.now() + minutes * 60_000);
  openReference();
  expect(await send(purchase, 409, has)).toEqual({ steps: `1.0.0.1|${steps}`, isRepeat: steps === goesOn });
});

// Both payments succeed and are settled before the restart. Without a count the same purchase
// counts as a repeat; with a count of 5 it counts as a further one.
test.each([
  ['can have only once', 'idd 10', undefined, goesOn],
  ['can have several of', 'data 20', 5, isNew],
])('who pays for something that one %s, closes the app and pays again', async (_, purchase, has, steps) => {
  openReference();
  await send(purchase, 200, has);
  settleCharge(purchase);
  // Advancing by zero lets pending promises run while the clock stays at 08.
  await jest.advanceTimersByTimeAsync(0); // until it is stored

  ServiceContext.getState().resetState();
  openReference();
  expect(await send(purchase, 409, has)).toEqual({ steps: `1.0.0.1|${steps}`, isRepeat: steps === goesOn });
});
