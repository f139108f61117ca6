/*
 * Runs the service store against a sandboxed back end and checks what it concludes about a
 * customer's plan. A typical case signs a customer in, loads the records with `hydrate`, changes
 * the sandbox or makes a request fail, then reads the store again. Many cases are about order:
 * replies that fail, come late or are overtaken must not leave a plan that mixes old and new
 * records. The cases share one store, so it is reset after each of them.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { internationalCalls, plans } from '../../../sandbox/world/catalogue';
import { currentClient } from '../../client/currentClient';
import { RootContext } from '../../client/RootContext';
import { SDKContext } from '../../client/SDKContext';
import { ServiceContext } from './ServiceContext';

// `readUntil` pauses 2, 4, 8, 16 and 32 seconds between its reads. With `wait` resolving at once,
// all five rounds run without that minute.
jest.mock('../../base/wait', () => ({ ...jest.requireActual('../../base/wait'), wait: async () => {} }));

const sandbox = sandboxForTests();
/**
 * Asks for the state at each call, so that a check after an `await` sees what the reload has set.
 */
const service = () => ServiceContext.getState();
// Besides emptying the records, the reset makes replies still under way stale, so a read that
// outlives its test can't write into the next one.
afterEach(() => service().resetState());

/**
 * The order counts: `permissions` filters this list and `toEqual` compares in order, so each row
 * below names its permissions in this sequence.
 */
const all = ['Pause', 'Resume', 'Cancel', 'Change', 'BuyCalls', 'RemoveCalls', 'BuyData', 'BuyRoaming'] as const;
type May = (typeof all)[number];

const permissions = (): May[] => {
  const state = service();
  // The `Record` type demands a flag for each name in `all`, so a name added there without one
  // doesn't compile.
  const may: Record<May, boolean> = {
    Pause: state.canPausePlan,
    Resume: state.canResumePlan,
    Cancel: state.canCancelService,
    Change: state.canChangePlan,
    BuyCalls: state.canPurchaseIDDAddon,
    RemoveCalls: state.canRemoveIDDAddon,
    BuyData: state.canPurchaseDataPackAddon,
    BuyRoaming: state.canPurchaseIntlRoamingBooster,
  };
  return all.filter((name) => may[name]);
};

// Strings are compared exactly, so the space at the end of hana's state is part of the expected
// value. Roaming is for sale in each of these states, data only while the plan isn't one of the
// three suspended ones.
it.each<[string, string, string, May[]]>([
  ['ada', 'ACTIVE', 'IDD_INACTIVE', ['Pause', 'Cancel', 'Change', 'BuyCalls', 'BuyData', 'BuyRoaming']],
  ['idris', 'ACTIVE', 'IDD_ACTIVE', ['Pause', 'Cancel', 'Change', 'RemoveCalls', 'BuyData', 'BuyRoaming']],
  ['paula', 'SCHEDULED_PAUSE', 'IDD_INACTIVE', ['Resume', 'BuyData', 'BuyRoaming']],
  ['cora', 'SCHEDULED_SUSPEND', 'IDD_INACTIVE', ['BuyData', 'BuyRoaming']],
  ['dan', 'PAYMENT_HOLIDAY', 'IDD_INACTIVE', ['BuyData', 'BuyRoaming']],
  ['hana', 'SCHEDULED_PAUSE_PAYMENT_HOLIDAY ', 'IDD_INACTIVE', ['Resume', 'BuyData', 'BuyRoaming']],
  ['ben', 'SUSPENDED_PAUSE', 'IDD_INACTIVE', ['BuyRoaming']],
  ['sam', 'SUSPENDED', 'IDD_INACTIVE', ['BuyRoaming']],
  ['uma', 'SUSPENDED_PAYMENT', 'IDD_INACTIVE', ['BuyRoaming']],
])('%s has a plan that is %s and may do what goes with it', async (name, planState, iddAddonState, may) => {
  await sandbox.signIn(name);
  await service().hydrate();
  expect(service()).toMatchObject({ planState, iddAddonState, planLoad: 'loaded' });
  expect(permissions()).toEqual(may);
});

it.each([
  ['another plan', plans[0], {}, plans[0].id],
  ['the same plan', plans[1], {}, undefined],
  ['another plan, but pauses before', plans[0], { isPaused: true }, undefined],
])('knows of a subscription that is to renew with %s', async (_, product, change, id) => {
  await sandbox.signIn('ada');
  const schedule = sandbox.customer('ada').schedule!;
  // Changes the sandbox's own record before the first read. `items` is replaced as a whole, which
  // leaves the given product as the only one that renews.
  Object.assign(schedule, change, { items: [{ id: 1, product }] });
  await service().hydrate();
  expect(service().nextPlan?.id).toBe(id);
});

it('does not take a plan for expired while half of its records are missing', async () => {
  await sandbox.signIn('ada');
  // The schedule still arrives, but `readPlan` returns a failure unless both halves are there. A
  // schedule without products must not look like a customer without a plan.
  sandbox.goWrong('GET service/products');
  await service().hydrate();
  expect(service()).toMatchObject({ planLoad: 'failed', planState: undefined, canPurchaseDataPackAddon: false });
});

it('takes a running plan of an unknown kind for one that can’t be loaded', async () => {
  await sandbox.signIn('ada');
  const [plan] = sandbox.customer('ada').serviceProducts;
  // No product passes `Product.IsPlan` now, while the schedule still renews. `readPlan` turns that
  // contradiction into a failure, though both requests succeeded.
  plan.type = 'BUNDLE';
  await service().hydrate();
  expect(service()).toMatchObject({ planLoad: 'failed', planState: undefined });
});

it('reads the plan that begins with an activation, whoever hears of that first', async () => {
  await sandbox.signIn('aki');
  await service().hydrate();
  await sandbox.happen('aki', 'Finish the activation');
  // This read is the first to see the finished activation. `keepService` sets `planLoad` back to
  // 'not asked', and `getService` then starts a `hydrate` that it doesn't wait for, hence
  // 'loading' on the next line.
  await service().getService();
  expect(service()).toMatchObject({ planLoad: 'loading', planState: undefined });
  // Nothing returns the promise of that `hydrate`, so the test polls, and each turn of the event
  // loop lets pending replies through.
  while (service().planLoad === 'loading') await new Promise(setImmediate);
  expect(service().planState).toBe('ACTIVE');
});

it('does not wait for a plan that nobody asks for any more', async () => {
  await sandbox.signIn('ada');
  sandbox.goWrong('GET service');
  await service().hydrate();
  // Without the service's record, `readAll` requests nothing else. It has to mark both records as
  // failed itself, or they would stay 'loading'.
  expect(service()).toMatchObject({ planLoad: 'failed', paymentMethodLoad: 'failed' });
  sandbox.goRight();
  await service().hydrate();
  expect(service()).toMatchObject({ planLoad: 'loaded', paymentMethodLoad: 'loaded' });
});

it('keeps its lists when a reload says the same, so that no page is drawn anew', async () => {
  await sandbox.signIn('idris');
  await service().hydrate();
  const { scheduledProducts, myAddons } = service();
  await service().hydrate();
  // `toBe` compares identity: an equal but new array would fail here, and would make components
  // that depend on it render again.
  expect(service().scheduledProducts).toBe(scheduledProducts);
  expect(service().myAddons).toBe(myAddons);
});

it('keeps what a friend is worth until there is another answer', async () => {
  await sandbox.signIn('ada');
  await service().hydrate();
  const { referralCodeValue } = service();
  expect(referralCodeValue).not.toBe('');
  sandbox.goWrong('GET campaigns');
  await service().hydrate();
  // Only a failure that counts as an outage keeps the value. Any other failure of the code's check
  // sets it to an empty string.
  expect(service().referralCodeValue).toBe(referralCodeValue);
  sandbox.goRight();
});

/** Holds the next answer to each of these questions back until `arrive`; `given` resolves when the back end has given them. */
function holdBack(...names: ('getService' | 'getATUSchedule' | 'getNextRechargeAmount' | 'getNextRechargeDate')[]) {
  const { clientRef } = SDKContext.getState();
  const client = clientRef.current;
  let arrive = () => {};
  const arrival = new Promise<void>((resolve) => (arrive = resolve));
  const late = names.map((name) => {
    const ask = client[name] as () => Promise<unknown>;
    let give = (_: unknown) => {};
    const given = new Promise((resolve) => (give = resolve));
    // Only the first call is held back. Later calls go straight to `ask`, so a newer reload can
    // overtake the held one.
    const held = jest.fn(ask).mockImplementationOnce(async () => {
      // The back end is asked before the wait, so the held answer describes the time of the
      // request, not that of its arrival.
      const answer = await ask();
      give(answer);
      await arrival;
      return answer;
    });
    return { name, held, given };
  });
  // The store calls `currentClient()` for each request, so `holdBack` must run before the reload
  // whose answers it is to hold.
  clientRef.current = { ...client, ...Object.fromEntries(late.map(({ name, held }) => [name, held])) };
  return { arrive, given: Promise.all(late.map(({ given }) => given)) };
}

it('keeps what it has read when older answers come later', async () => {
  await sandbox.signIn('ada');
  const answers = holdBack('getATUSchedule', 'getNextRechargeAmount', 'getNextRechargeDate');
  const old = service().hydrate();
  // Without this wait, the old requests could reach the back end after the changes below and would
  // no longer be out of date.
  await answers.given;

  const ada = sandbox.customer('ada');
  ada.schedule!.items.push({ id: 9001, product: internationalCalls });
  ada.nextRenewal = '2027-02-03T00:00:00.000Z';
  const now = { hasScheduledIDDAddon: true, nextRechargeAmount: 45 };
  await service().hydrate();
  expect(service()).toMatchObject(now);
  // The old reload took its numbers from `reads` before the second one did, so its schedule,
  // amount and date are now dropped as overtaken.
  answers.arrive();
  await old;
  expect(service()).toMatchObject(now);
  expect(service().nextRechargeDate.toUTC().toISO()).toBe(ada.nextRenewal);
});

it('takes no plan for ended that begins with the activation, whichever answer comes first', async () => {
  await sandbox.signIn('aki');
  const answers = holdBack('getATUSchedule');
  const old = service().hydrate();
  await answers.given;
  await sandbox.happen('aki', 'Finish the activation');
  // The plan's new read fails, so only the held schedule from before the activation could still
  // fill in a plan, and it must not.
  sandbox.goWrong('GET service/schedule');
  await service().getService();
  answers.arrive();
  await old;
  while (service().planLoad === 'loading') await new Promise(setImmediate);
  expect(service()).toMatchObject({ planLoad: 'failed', planState: undefined });
});

it('waits for no plan that was asked for before a change', async () => {
  await sandbox.signIn('ada');
  await service().hydrate();
  const answers = holdBack('getService');
  const old = service().hydrate();
  await answers.given;
  // The failure is used up by the reload after the change, as the held request already has its
  // answer. When that answer arrives, `readAll` returns early because `hydrateAfterChange` has
  // reset `answers`.
  sandbox.goWrong('GET service', 'refused', { times: 1 });
  await service().hydrateAfterChange();
  answers.arrive();
  await old;
  expect(service().planLoad).toBe('failed');
});

it.each(['GET service/schedule', 'GET service/products'])(
  'keeps the whole plan as it was while %s fails',
  async (request) => {
    await sandbox.signIn('dan');
    await service().hydrate();
    const plan = () => {
      // The service's record is compared too, since it holds the plan's status: a new record
      // beside the old products would give a state that never existed.
      const { planState, myPlan, scheduledProducts, service: record } = service();
      return { planState, myPlan, scheduledProducts, record };
    };
    const before = plan();
    await sandbox.happen('dan', 'End the month');
    sandbox.goWrong(request);
    await service().hydrate();
    expect(plan()).toEqual(before);
    sandbox.goRight();
    await service().hydrate();
    expect(plan()).toMatchObject({
      planState: 'SUSPENDED_PAYMENT',
      myPlan: { id: null },
      record: { isScheduled: false },
    });
  },
);

it.each(['GET service', 'GET service/products'])(
  'sells nothing after a purchase until the plan is known again: %s fails',
  async (request) => {
    await sandbox.signIn('ada');
    await service().hydrate();
    sandbox.goWrong(request);
    const reload = service().hydrateAfterChange();
    // Checked before the reload is awaited: `hydrateAfterChange` hides the plan synchronously. As
    // `planLoad` is no longer 'loaded', a failed read ends in 'failed' here instead of keeping the
    // old plan.
    expect(service()).toMatchObject({ planLoad: 'loading', planState: undefined });
    await reload;
    expect(service()).toMatchObject({ planLoad: 'failed', planState: undefined });
    expect(permissions()).toEqual([]);
    sandbox.goRight();
    await service().hydrate();
    expect(permissions()).toContain('BuyCalls');
  },
);

// The first number is how many reads it takes until the purchase shows, the second how many are
// expected. With 2, the first read is turned back to 'loading', the second stays 'loaded' and the
// loop ends. With 9, it never shows, but `readUntil` stops hiding before its fifth read, so that
// one counts.
it.each<[string, number, () => unknown, number, string]>([
  ['it shows, which may be at once', 0, () => {}, 0, 'loaded'],
  ['it shows', 2, () => {}, 2, 'loaded'],
  ['a minute is over', 9, () => {}, 5, 'loaded'],
  ['a minute is over, though reads fail', 9, () => sandbox.goWrong('GET service/schedule'), 5, 'failed'],
  ['something else has changed', 9, () => service().hydrateAfterChange(), 1, 'loaded'],
  ['the customer signs out', 9, () => service().resetState(), 0, 'not asked'],
])('reads what was bought until %s', async (_, late, happens, reads, planLoad) => {
  await sandbox.signIn('ada');
  await service().hydrate();
  const { clientRef } = SDKContext.getState();
  const getService = jest.fn(clientRef.current.getService);
  clientRef.current = { ...clientRef.current, getService };
  const end = service().readUntil(() => getService.mock.calls.length >= late);
  // `readUntil` is already running when `happens` is called. A change or a sign-out resets
  // `answers`, which ends its rounds; the single read in the fifth row is that of
  // `hydrateAfterChange`.
  await Promise.all([happens(), end]);
  expect(getService).toHaveBeenCalledTimes(reads);
  expect(service().planLoad).toBe(planLoad);
});

it('offers nothing that was just paid, whoever reads the plan before it shows that', async () => {
  await sandbox.signIn('ada');
  await service().hydrate();
  let isShown = false;
  let end = () => {};
  const reload = new Promise<void>((resolve) => (end = resolve));
  // The unresolved `reload` keeps `readUntil` from reading by itself, so only its subscription can
  // turn the plans loaded below back to 'loading'.
  const watch = service().readUntil(() => isShown, reload);
  // The loop assigns the outer `isShown`, which the callback given to `readUntil` reads.
  for (isShown of [false, true]) {
    await service().hydrate(); // by the home, say
    expect(service().planLoad).toBe(isShown ? 'loaded' : 'loading');
  }
  end();
  await watch;
});

it('reads what has changed as soon as there is a connection again', async () => {
  await sandbox.signIn('ada');
  await service().hydrate();
  await currentClient().cancelService();
  RootContext.setState({ isConnected: false });
  const reload = service().hydrateAfterChange();
  setTimeout(() => RootContext.setState({ isConnected: true }), 10);
  await reload;
  expect(service()).toMatchObject({ planState: 'SCHEDULED_SUSPEND', canCancelService: false });
});

it('knows after a new start whether a renewal failed with another way to pay', async () => {
  await sandbox.signIn('dan');
  const dan = sandbox.customer('dan');
  const startWith = async (mask: string) => {
    dan.payment = { ...dan.payment, mask };
    // Stands for a new start: the store is emptied, but the failure kept in the phone's storage
    // remains.
    service().resetState();
    await service().hydrate();
    return service().hasNewPaymentMethod;
  };
  expect(await startWith('dan@mail.example')).toBe(false);
  expect(await startWith('debt@mail.example')).toBe(true);
  dan.service!.lastScheduledPaymentFailure = '2027-02-03T00:00:00.000Z'; // tried once more
  expect(await startWith('debt@mail.example')).toBe(false);
});

it('keeps nothing of a customer who has signed out, late replies included', async () => {
  await sandbox.signIn('idris');
  await service().hydrate();
  expect(service().referralCodeValue).not.toBe('');
  const late = service().hydrate();
  // The reset comes while the reload is under way, so its replies belong to an earlier customer
  // and are dropped.
  service().resetState();
  await late;
  expect(service()).toMatchObject({
    isHydrated: false,
    loyaltyPoints: null,
    referralCodeValue: '',
    nextRechargeAmount: 0,
    serviceProducts: [],
    networkState: { services: [] },
  });
  expect(service().service.id).toBeNull();
  // The catalogue isn't part of `noRecords`, so the reset leaves it in place.
  expect(service().availableProducts.length).toBeGreaterThan(0);
});

it.each([
  ['goes on to the switch', true, ['HomeBottomTabNavigator', 'SIMSwitchPage']],
  ['opens nothing after the customer has gone back', false, []],
])('a SIM number that was checked %s', async (_, isFocused, opened) => {
  await sandbox.signIn('ada');
  const navigate = jest.fn();
  const navigation = { navigate, isFocused: () => isFocused };
  const page = { setForcedMessage: () => {}, setIsLoading: () => {}, navigation };
  await service().onSubmitSwapSIMCard('89610300000000001234', page);
  // Compares the order as well: the home tabs first, then the switch page.
  expect(navigate.mock.calls.map(([name]) => name)).toEqual(opened);
});
