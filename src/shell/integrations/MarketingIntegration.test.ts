/*
 * Triggers action keys and compares the full, ordered list of calls to the mocked marketing
 * module. Helpers build the call lists that several rows share. The integration is started once,
 * and the recorded calls are cleared before each test. The checks don't wait, so the integration
 * has to make its calls synchronously.
 */
import { Actioner, type ActionKey, keyDefs } from '../../base/Actioner';
import { MarketingIntegration } from './MarketingIntegration';

const mockSent = jest.fn();
// Builds the module from a list of names. Each function records its own name followed by its
// arguments, so one mock holds the order across all of them. A function that the integration newly
// calls has to be added here.
jest.mock('../../native/marketing', () => {
  const calls = ['setFirstName', 'setEmail', 'setDateOfBirth', 'setPhoneNumber', 'setAttribute', 'addAlias'];
  const others = ['logEvent', 'registerPushToken', 'changeUser', 'flush'];
  const send = (call: string) => [call, (...data: unknown[]) => mockSent(call, ...data)];
  return Object.fromEntries([...calls, ...others].map(send));
});

const errors = jest.fn();
beforeAll(() => {
  MarketingIntegration.start();
  Actioner.addListener(keyDefs.ERROR, errors);
});
beforeEach(() => jest.clearAllMocks());

/**
 * What a number to bring along leads to. It is expected in international form: the leading 0 gives
 * way to +61, so 0412345678 becomes +61412345678.
 */
const number = (international: string) => [
  ['setPhoneNumber', international],
  ['addAlias', 'phone', international],
  ['setAttribute', 'porting_number', international],
];
/**
 * A new number empties the phone number and adds no alias.
 */
const newNumber = [
  ['setPhoneNumber', ''],
  ['setAttribute', 'porting_number', '0400000000'],
];
/**
 * Details left out still lead to a call, with undefined as the value, so the list has the same
 * nine entries for each order.
 */
const email = (simType?: string, planName?: string, simChannel?: string, retailSimNumber?: string) => [
  ['setEmail', 'ada@demo.example'],
  ['logEvent', 'BUY_SET_EMAIL'],
  ['setAttribute', 'buy_flow', 'App'],
  ['setAttribute', 'lead_source', 'App'],
  ['setAttribute', 'updated_email', 'ada@demo.example'],
  ['setAttribute', 'sim_type', simType],
  ['setAttribute', 'buy_plan_name', planName],
  ['setAttribute', 'sim_channel', simChannel],
  ['setAttribute', 'retail_sim_number', retailSimNumber],
];
const order = { email: 'ada@demo.example', simType: 'PHYSICAL', planName: 'Endless' };

// The number arrives under the key 0 or as msisdn, and both forms must work. RETAIL adds an event
// after the nine e-mail calls; with NON_RETAIL the empty SIM number is expected as undefined. A
// row with an empty list still expects the flush.
test.each<[ActionKey, object | undefined, unknown[][]]>([
  [keyDefs.BUY_SET_FIRST_NAME, { firstName: 'Ada' }, [['setFirstName', 'Ada']]],
  [keyDefs.BUY_SET_CURRENT_NUMBER, { currentNumber: '0412345678' }, number('+61412345678')],
  [keyDefs.ACTIVATE_SET_CURRENT_NUMBER, { 0: '0412345678' }, number('+61412345678')],
  [keyDefs.ACTIVATE_SET_CURRENT_NUMBER, { msisdn: '0400000001' }, number('+61400000001')],
  [keyDefs.BUY_SET_KEEP_NUMBER, { switch: { useNewNumber: true } }, newNumber],
  [keyDefs.BUY_SET_KEEP_NUMBER, { switch: { useNewNumber: false } }, []],
  [keyDefs.ACTIVATE_SET_NEW_NUMBER, undefined, newNumber],
  [keyDefs.BUY_SET_DOB, { dob: { day: 17, month: 5, year: 1990 } }, [['setDateOfBirth', 1900, 5, 17]]],
  [
    keyDefs.BUY_SET_EMAIL,
    { ...order, simChannel: 'RETAIL', retailSimNumber: '8961' },
    [...email('PHYSICAL', 'Endless', 'RETAIL', '8961'), ['logEvent', 'RETAIL_SIM_CONFIRMED']],
  ],
  [
    keyDefs.BUY_SET_EMAIL,
    { ...order, simChannel: 'NON_RETAIL', retailSimNumber: '' },
    email('PHYSICAL', 'Endless', 'NON_RETAIL'),
  ],
  [keyDefs.BUY_SET_EMAIL, { email: 'ada@demo.example' }, email()],
  [
    keyDefs.BUY_SET_RESIDENTIAL_ADDRESS,
    { residentialAddress: { postcode: '2000' } },
    [['setAttribute', 'billing_postcode', '2000']],
  ],
  [
    keyDefs.BUY_SET_ACCOUNT_ID,
    { value: 31 },
    [
      ['logEvent', 'ACCOUNT_CREATED'],
      ['addAlias', '31', 'HALM_ID'],
    ],
  ],
  [keyDefs.PUSH_NOTIFICATIONS_ACCEPTED, undefined, []],
  [keyDefs.PAGE_VISIT, { pageName: 'Impact' }, [['logEvent', 'APP_PAGE_VISIT', { page_name: 'Impact' }]]],
])('$label with %j, and the data are sent at once', (key, payload, calls) => {
  Actioner.trigger(key, payload);
  // The flush must come last and just once, or data set after it would not be part of that
  // sending.
  expect(mockSent.mock.calls).toEqual([...calls, ['flush']]);
});

test('a payload without what it is about is an error, and nothing is sent', () => {
  Actioner.trigger(keyDefs.BUY_SET_DOB, {});
  Actioner.trigger(keyDefs.ACTIVATE_SET_CURRENT_NUMBER, {});
  // One error for each trigger, so the first failure doesn't keep the second payload from being
  // handled. Not even a flush follows a failure.
  expect(errors).toHaveBeenCalledTimes(2);
  expect(mockSent).not.toHaveBeenCalled();
});
