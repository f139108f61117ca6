/*
 * Checks what an `Order` derives from a raw record: porting details, the state of the SIM, eSIM
 * swaps, delivery, purchases and the right to a new physical SIM. Tables of small records cover
 * the branches, and the title of a failing row tells which case broke. Only the last table depends
 * on the clock, which it freezes.
 */
import { DateTime } from 'luxon';
import { Order, type OrderRecord } from './Order';
import { PlanStateEnum } from './states/PlanStateMachine';

const order = (record: OrderRecord = {}) => Order.Construct(record);
/**
 * A prepaid number needs a birth date and a postpaid one an account number, so each record holds
 * just what its kind needs.
 */
const prepaid = { msisdn: '0412345678', portinType: 'PREPAID', birthdate: '1985-03-07' };
const postpaid = { msisdn: '0412345678', portinType: 'POSTPAID', accountNumber: '42' };

// The "OTHER" row has both the birth date and the account number, so only the unknown kind makes
// it incomplete.
test.each([
  ['a prepaid number', prepaid, true],
  ['a prepaid number without a birth date', { ...prepaid, birthdate: null }, false],
  ['a postpaid number', postpaid, true],
  ['a postpaid number without its account', { ...postpaid, accountNumber: '' }, false],
  ['an unknown kind of plan', { ...prepaid, ...postpaid, portinType: 'OTHER' }, false],
  ['no number', { ...prepaid, msisdn: '' }, false],
])('knows whether the porting details are complete: %s', (_, portin, isComplete) => {
  expect(order({ portin })).toMatchObject({ orderType: 'PORT_NUMBER', isPlanTypeSelected: isComplete });
});

// Null and an absent field both mean a new number.
test.each([undefined, null])('takes a new number with the porting details %s', (portin) => {
  expect(order({ portin })).toMatchObject({
    orderType: 'NEW_NUMBER',
    portingDetails: null,
    isPlanTypeSelected: false,
  });
});

/**
 * A physical SIM counts as scanned only with both fields.
 */
const scanned = { iccid: '89', msisdn: '0412345678' };

// A new eSIM is judged by its installation, an eSIM for a kept number by its serial and number;
// that is why the latter is scanned yet not set up. The finished swap has no `isESIM`, so the swap
// status alone makes the installation count.
test.each([
  ['no SIM yet', {}, false, true],
  ['a physical SIM', { sim: scanned }, true, true],
  ['a physical SIM without its number', { sim: { iccid: '89' } }, false, true],
  ['a new eSIM', { sim: { ...scanned, isESIM: true } }, false, false],
  ['a new eSIM, installed', { sim: { isESIM: true, esimStatus: 'success' } }, true, true],
  ['an eSIM whose installation failed', { sim: { isESIM: true, esimStatus: 'failed' } }, false, false],
  ['an eSIM for a kept number', { portin: prepaid, sim: { ...scanned, isESIM: true } }, true, false],
  ['a swap to an eSIM', { sim: { ...scanned, esimReplacementStatus: 'setup_with_removal' } }, false, false],
  [
    'a finished swap to an eSIM',
    { sim: { esimReplacementStatus: 'setup_no_removal', esimStatus: 'success' } },
    true,
    true,
  ],
])('knows how far the SIM is: %s', (_, record, isSimCardScanned, isESIMSetup) => {
  expect(order(record)).toMatchObject({ isSimCardScanned, isESIMSetup });
});

// "cancelled" is no known status and reads like a missing one.
test.each([
  ['setup_no_removal', 'esim_esim', false, false],
  ['setup_with_removal', 'physical_esim', true, false],
  ['setup_with_removal_done', 'physical_esim', true, true],
  ['cancelled', null, false, false],
  [undefined, null, false, false],
])(
  'reads the eSIM swap %s',
  (esimReplacementStatus, swapType, showRemovePlasticSIMStep, isRemovePlasticSIMStepDone) => {
    expect(order({ sim: { esimReplacementStatus } })).toMatchObject({
      swapType,
      isSwappingESIM: swapType !== null,
      showRemovePlasticSIMStep,
      isRemovePlasticSIMStepDone,
    });
  },
);

test('lets a replacement SIM be activated once', () => {
  const swap = { originType: 'SIM_SWAP', sim: { isESIM: false } };
  expect(order(swap)).toMatchObject({ isSwappingSIM: true, swapType: null });
  // Each order breaks one of the three conditions: not yet activated, begun as a swap, physical
  // SIM.
  expect([
    order({ ...swap, isActivated: true }).isSwappingSIM,
    order({ ...swap, originType: 'ACTIVATION' }).isSwappingSIM,
    order({ ...swap, sim: { isESIM: true } }).isSwappingSIM,
  ]).toEqual([false, false, false]);
});

// An unknown or missing status falls back to step 0, and an unreadable or missing date to null.
// The empty order has the status "NONE", which is step 4.
test.each([
  [{ status: 'ARRIVED', eta: { maxDate: '2026-03-07' } }, 3, '07/03/2026'],
  [{ status: 'LOST', eta: { maxDate: 'soon' } }, 0, null],
  [{ eta: null }, 0, null],
  [Order.ConstructEmpty().responseData, 4, null],
])('tracks the delivery of %j', (record, simCardTrackerStatus, deliveryETA) => {
  expect(order(record)).toMatchObject({ simCardTrackerStatus, deliveryETA });
});

test('sorts what was bought', () => {
  const purchasedProducts = [
    { id: 1, type: 'ADDON', family: 'IDD' },
    { id: 2, type: 'PLAN', family: 'CORE' },
    { id: 3, type: 'EXPRESS_DELIVERY' },
  ];
  const { purchasedPlan, purchasedAddons } = order({ purchasedProducts });
  // The delivery product belongs to neither group.
  expect([purchasedPlan?.id, purchasedAddons.map(({ id }) => id)]).toEqual([2, [1]]);
});

test('reads the SIM of an order', () => {
  // "SHOP" is no known channel, so the order falls back to `NON_RETAIL`; attempts sent as text
  // come out as a number.
  const { simCardDetails, simChannel } = order({ sim: { isESIM: true, esimAttempts: '3', simChannel: 'SHOP' } });
  expect(simCardDetails).toMatchObject({ isESIM: true, esimAttempts: 3, iccid: null });
  expect([simChannel, order({ sim: { simChannel: 'RETAIL' } }).simChannel]).toEqual(['NON_RETAIL', 'RETAIL']);
});

const { ACTIVE, SUSPENDED } = PlanStateEnum;

// The booster makes up for a suspended plan, but not for an order only four days old.
test.each([
  ['a running plan, never ordered', ACTIVE, null, false, true],
  ['a suspended plan', SUSPENDED, null, false, false],
  ['a suspended plan with a roaming booster', SUSPENDED, 6, true, true],
  ['an order of four days ago', ACTIVE, 4, true, false],
  ['an order of exactly five days ago', ACTIVE, 5, false, false],
  ['an order of six days ago', ACTIVE, 6, false, true],
  ['a plan in no state', null, null, false, false],
])('offers a new physical SIM or not: %s', (_, planState, daysAgo, hasBooster, isOffered) => {
  // Without a frozen clock the row of exactly five days could slip past the limit between the two
  // readings.
  jest.useFakeTimers({ now: DateTime.local(2026, 3, 10, 9).toMillis() });
  const lastOrdered = daysAgo === null ? null : DateTime.now().minus({ days: daysAgo });
  expect(order().canOrderPhysicalSim(planState, lastOrdered, hasBooster)).toBe(isOffered);
  jest.useRealTimers();
});
