/*
 * Pins the dashboard state that ActivateState gives for each moment between order and active
 * service. Every case hands raw order and service records to the models, builds the state from
 * them and compares its dashboardStateEnum. The records are spread from a few shared ones, so a
 * case spells out just what sets it apart. The clock is faked because the porting time-out depends
 * on the current time.
 */
import { Account } from './Account';
import { ActivateState } from './ActivateState';
import { Order, type OrderRecord } from './Order';
import { Service, type ServiceRecord } from './Service';

// 12:30 in Sydney; the phone is in Los Angeles.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-06-01T02:30:00Z') }));
// Gives the real clock back, so that the faked one doesn't outlast a test.
afterEach(() => jest.useRealTimers());

const msisdn = '0412345678';
const sim = { iccid: '8961', msisdn };
/**
 * An eSIM that is already installed; the case for one not yet installed sets esimStatus to null.
 */
const eSIM = { ...sim, isESIM: true, esimStatus: 'success' };
/**
 * Without porting details an order counts as one for a new number.
 */
const newNumber: OrderRecord = { sim };
/**
 * The porting details alone turn the same SIM into an order that keeps its number.
 */
const keptNumber: OrderRecord = { sim, portin: { msisdn, portinType: 'PREPAID', birthdate: '1985-03-07' } };

const none = Service.EmptyConstructorParams;
/**
 * The two base services differ in what the models derive from them: this one is under way, the
 * next one is complete.
 */
const activating = { ...none, serviceId: 7, activationInProgress: true };
const active = { ...none, serviceId: 7, status: 'ACTIVE', hasProducts: true, isScheduled: true };
/**
 * Porting has been asked for but nothing is confirmed: with no time stamps and no failures, this
 * is the moment when the SMS has been sent.
 */
const port = { msisdn, isInEmbargo: false, prePortFailureCount: 0, portFailureCount: 0 };
/**
 * These times carry no zone and are meant as Sydney time, so both lie 30 minutes before the faked
 * 12:30, well within the two hours that porting may take.
 */
const confirmed = { ...port, prePortSuccessTstamp: '2026-06-01T12:00:00', portInitiatedTstamp: '2026-06-01T12:00:00' };
/**
 * The activation still counts as in progress when it has failed; the flag for the failure is
 * added, not swapped in.
 */
const failed = { ...activating, activationFailed: true };

/**
 * An undefined state means that the records fit none, which is an expected result here and not a
 * gap.
 */
type Moment = [what: string, state: string | undefined, order: OrderRecord, service: ServiceRecord];
/**
 * Neighbouring cases mark the limits. Porting begun at 10:30:00 is exactly 7200 seconds old at
 * 12:30:00 and has timed out, while one begun at 10:30:01 is 7199 seconds old and still in
 * progress. A provider mismatch can be corrected after one failure, but a second one is fatal.
 */
const moments: Moment[] = [
  ['a new number ordered', 'NEW_NUMBER', { sim: null }, none],
  ['a number to keep', 'PORT_NUMBER', { portin: { msisdn, birthdate: '1985-03-07' } }, none],
  ['a new number activating', 'NEW_NUMBER__ACTIVATION_IN_PROGRESS', newNumber, activating],
  ['a new number on an eSIM activating', 'NEW_NUMBER__ACTIVATION_IN_PROGRESS', { sim: eSIM }, activating],
  ['a new number active', 'NEW_NUMBER__ACTIVATED', newNumber, active],
  ['an order whose porting details are null', 'NEW_NUMBER__ACTIVATED', { ...newNumber, portin: null }, active],
  ['the SMS sent', 'PORT_NUMBER__PRE_PORTING__SMS_SENT', keptNumber, { ...activating, portin: port }],
  [
    'a first wrong answer',
    'PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_1',
    keptNumber,
    { ...activating, portin: { ...port, prePortFailureCount: 1 } },
  ],
  [
    'a second wrong answer',
    'PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_2',
    keptNumber,
    { ...failed, portin: { ...port, prePortFailureCount: 2 } },
  ],
  [
    'an answer outside porting hours',
    'PORT_NUMBER__PRE_PORTING__WAITING',
    keptNumber,
    { ...activating, portin: { ...confirmed, isInEmbargo: true } },
  ],
  ['porting', 'PORT_NUMBER__PORTING_IN_PROGRESS', keptNumber, { ...activating, portin: confirmed }],
  [
    'porting for two hours',
    'PORT_NUMBER__ERROR_PORTING_TIMEOUT',
    keptNumber,
    { ...activating, portin: { ...confirmed, portInitiatedTstamp: '2026-06-01T10:30:00' } },
  ],
  [
    'porting for a second less',
    'PORT_NUMBER__PORTING_IN_PROGRESS',
    keptNumber,
    { ...activating, portin: { ...confirmed, portInitiatedTstamp: '2026-06-01T10:30:01' } },
  ],
  [
    'another provider than stated',
    'PORT_NUMBER__ERROR_PROVIDER_MISMATCH',
    keptNumber,
    { ...failed, portin: { ...confirmed, code: 'PROVIDER_FAULT', portFailureCount: 1 } },
  ],
  [
    'another provider than stated, again',
    'ERROR_FATAL_MAX_RETRIES',
    keptNumber,
    { ...failed, portin: { ...confirmed, code: 'PROVIDER_FAULT', portFailureCount: 2 } },
  ],
  ['a refused port', 'ERROR_FATAL', keptNumber, { ...failed, portin: { ...confirmed, code: 'GENERIC_FAULT' } }],
  ['a busy network', 'ERROR_RETRY', newNumber, { ...activating, activationNetworkStatus: 'Retry' }],
  [
    'the number ported, the eSIM not yet installed',
    'PORT_NUMBER__ESIM_SETUP',
    { ...keptNumber, sim: { ...eSIM, esimStatus: null } },
    { ...active, simType: 'ESIM', portin: { ...confirmed, portCompletedTstamp: '2026-06-01T12:20:00' } },
  ],
  [
    'a kept number active',
    'PORT_NUMBER__ACTIVATED',
    { ...keptNumber, sim: eSIM },
    {
      ...active,
      simType: 'ESIM',
      esimSetup: true,
      portin: { ...confirmed, portCompletedTstamp: '2026-06-01T12:20:00' },
    },
  ],
  ['a new number refused', undefined, newNumber, failed],
  [
    'a record without its flags',
    undefined,
    keptNumber,
    { ...activating, portin: { ...confirmed, isInEmbargo: undefined } },
  ],
];

/**
 * The account number must not be empty, or the account would count as not loaded and every state
 * would be null.
 */
const account = (isEmailVerified: boolean) =>
  Account.Construct({ account: { accountNumber: 'T1', isEmailVerified }, relatedParty: {} });

test.each(moments)('%s: %s', (_, state, order, service) => {
  const records = [Order.Construct(order), account(true), Service.Construct(service)] as const;
  // A finished activation is given a recharge date and an unfinished one none, so the cases
  // needn't state it.
  const hasNextRechargeDate = records[2].isActivationCompleted;
  // toBe tells undefined from null, so "fits no state" can't pass for "no account yet".
  expect(ActivateState.ConstructFromModels(...records, hasNextRechargeDate).dashboardStateEnum).toBe(state);
});

test('has no state before the account is there, and takes a finished step at once', () => {
  expect(ActivateState.ConstructEmpty().dashboardStateEnum).toBeNull();
  // A busy network gives ERROR_RETRY in the cases above, but here isAccountInitialised keeps its
  // default of false, and that is decided first.
  expect(ActivateState.Construct({ activationNetworkStatus: 'Retry' }).dashboardStateEnum).toBeNull();

  // The only thing amiss is the unverified e-mail, which leaves the records without a fitting
  // state.
  const records = [Order.Construct(newNumber), account(false), Service.Construct(activating)] as const;
  const before = ActivateState.ConstructFromModels(...records, false);
  const after = before.update({ isEmailVerified: true });
  // The first state is read after the update and is still undefined, which shows that update
  // leaves the old object alone.
  expect([before.dashboardStateEnum, after.dashboardStateEnum]).toEqual([
    undefined,
    'NEW_NUMBER__ACTIVATION_IN_PROGRESS',
  ]);
});
