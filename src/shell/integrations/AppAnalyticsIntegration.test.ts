/*
 * Triggers action keys and compares what reaches the mocked analytics module with the expected
 * call. The integration and an error listener are registered anew for each test, because the
 * clean-up removes all listeners. The assertions follow the trigger without waiting, so the
 * integration has to make its call synchronously and await only the result.
 */
import { Actioner, type ActionKey, keyDefs } from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import { AppAnalyticsIntegration } from './AppAnalyticsIntegration';

/**
 * Jest lifts jest.mock above the other statements and lets its factory use outer variables only if
 * their names begin with "mock".
 */
const mockSent = jest.fn(async (..._call: unknown[]) => {});
// All three functions record into one mock, with user and property calls marked by a leading word.
// A single comparison thus covers which function was called, with what, and how often.
jest.mock('../../native/appAnalytics', () => ({
  setUserId: (id: string) => mockSent('user', id),
  setUserProperty: (name: string, value: string) => mockSent('property', name, value),
  logEvent: (name: string, parameters?: object) => mockSent(name, parameters),
}));

AppConfig.constants.tarvelWebsite = 'https://tarvel.example/';
const {
  ADD_TO_CART,
  APP_BACKGROUND,
  BUY_DESELECT_PRODUCT,
  BUY_SELECT_PRODUCT,
  BUY_SET_ACCOUNT_ID,
  BUY_SET_KEEP_NUMBER,
  BUY_SET_SIM_CHANNEL,
  CHECKOUT,
  CONTACT_US,
  CTA_CLICK,
  ERROR,
  FORM_FIELD_VALIDATE_ERROR,
  LINK_OPEN,
  LOGIN_SUCCESS,
  NAVIGATE,
  PURCHASE,
  REMOVE_FROM_CART,
  SET_BRAZE_ID,
  UNLOCK,
} = keyDefs;

const errors = jest.fn();
beforeEach(() => {
  AppAnalyticsIntegration.start();
  Actioner.addListener(ERROR, errors);
});
// clearAllMocks forgets the recorded calls but keeps the implementations, so mockSent still
// returns a promise in the next test.
afterEach(() => {
  Actioner.removeAllListener();
  jest.clearAllMocks();
});

/**
 * A product turns into a cart item on the way: the number 7 becomes the string '7', type becomes
 * item_category, and a quantity of 1 is added.
 */
const plan = { id: 7, name: 'Endless', type: 'PLAN', price: 40 };
const item = { item_id: '7', item_name: 'Endless', item_category: 'PLAN', price: 40, quantity: 1 };
/**
 * The cart value expected below is the sum of price times quantity: 10 × 1 + 5.5 × 2 = 21.
 */
const items = [
  { item_id: '1', price: 10, quantity: 1 },
  { item_id: '2', price: 5.5, quantity: 2 },
];
/**
 * Makes field0, field1 and so on. The value of field0 is an empty string, because i || '' replaces
 * 0; the others hold their index.
 */
const fields = (count: number) => Object.fromEntries(Array.from({ length: count }, (_, i) => [`field${i}`, i || '']));
/**
 * Empty strings are not sent, so of 25 fields the 24 with a value are expected.
 */
const { field0, ...fieldsWithValue } = fields(25);

// Each row holds a key, its payload and the one call expected. Text of 150 characters is cut to
// 100. PURCHASE keeps its given value of 9 instead of summing the items. In the nested payload the
// outer step of 0 stays, list entries get their index in the name, as in notes_1_b, and the date
// is dropped.
test.each<[ActionKey, unknown, ...unknown[]]>([
  [SET_BRAZE_ID, { externalId: 12 }, 'user', '12'],
  [BUY_SET_SIM_CHANNEL, 'RETAIL', 'property', 'simChannel', 'RETAIL'],
  [NAVIGATE, { routeName: 'TabHome' }, 'screen_view', { screen_name: 'TabHome', screen_class: 'TabHome' }],
  [CTA_CLICK, { cta_text: 'x'.repeat(150) }, 'CTA_click', { cta_text: 'x'.repeat(100), cta_section: undefined }],
  [LOGIN_SUCCESS, { accountId: 5 }, 'login', { method: 'app.login' }],
  [UNLOCK, { method: 'app.unlock.pincode' }, 'login', { method: 'app.unlock.pincode' }],
  [CONTACT_US, { method: 'Chat', section: '' }, 'contact_us', { method: 'Chat' }],
  [APP_BACKGROUND, {}, 'app_state_background', undefined],
  [
    LINK_OPEN,
    { uri: 'https://www.tarvel.example/plans?id=1' },
    'intersite',
    { link_hostname: 'www.tarvel.example', link_path: '/plans' },
  ],
  [LINK_OPEN, { uri: 'https://nottarvel.example' }, 'outbound', { link_hostname: 'nottarvel.example', link_path: '/' }],
  [BUY_SELECT_PRODUCT, plan, 'add_to_cart', { currency: 'AUD', items: [item], value: 40 }],
  [BUY_DESELECT_PRODUCT, plan, 'remove_from_cart', { currency: 'AUD', items: [item], value: 40 }],
  [ADD_TO_CART, { items }, 'add_to_cart', { currency: 'AUD', items, value: 21 }],
  [REMOVE_FROM_CART, { items }, 'remove_from_cart', { currency: 'AUD', items, value: 21 }],
  [CHECKOUT, { items, coupon: 'TREE' }, 'begin_checkout', { currency: 'AUD', items, value: 21, coupon: 'TREE' }],
  [PURCHASE, { items, value: 9, transaction_id: '3' }, 'purchase', { items, value: 9, transaction_id: '3' }],
  [BUY_SET_ACCOUNT_ID, { value: 31 }, 'BUY_SET_ACCOUNT_ID', { value: 31 }],
  [
    BUY_SET_KEEP_NUMBER,
    { step: 0, switch: { useNewNumber: false, step: 2, notes: ['a', { b: 'c' }] }, done: new Date() },
    'BUY_SET_KEEP_NUMBER',
    { step: 0, useNewNumber: false, notes_0: 'a', notes_1_b: 'c' },
  ],
  [BUY_SET_KEEP_NUMBER, fields(25), 'BUY_SET_KEEP_NUMBER', fieldsWithValue],
])('$label with %j', (key, payload, ...call) => {
  Actioner.trigger(key, payload);
  expect(mockSent.mock.calls).toEqual([call]);
  expect(errors).not.toHaveBeenCalled();
});

// The last column is the number of errors raised. The first two rows are skipped silently, while a
// payload of the wrong shape raises one error.
test.each([
  ['more parameters than the service takes', BUY_SET_KEEP_NUMBER, fields(26), 0],
  ['a key that other reports cover', FORM_FIELD_VALIDATE_ERROR, { form_field: 'email' }, 0],
  ['no web address', LINK_OPEN, { uri: 'tarvel' }, 1],
  ['one item in place of a list', ADD_TO_CART, items[0], 1],
  ['no product', BUY_SELECT_PRODUCT, undefined, 1],
])('nothing is sent for %s', (_, key, payload, errorCount) => {
  Actioner.trigger(key, payload);
  expect(mockSent).not.toHaveBeenCalled();
  expect(errors).toHaveBeenCalledTimes(errorCount);
});

const messages = [keyDefs.MESSAGE_RECEIVED, keyDefs.PUSH_NOTIFICATIONS_ACCEPTED];
/**
 * Built from keyDefs itself, so a new sensitive key is tested without adding a row.
 */
const sensitive = Object.values(keyDefs).filter((key) => key.sensitive && !messages.includes(key));

// The payload carries values on purpose: the undefined in the expected call proves that none of
// them is passed on.
test.each(sensitive)('of $label only the name leaves the phone', (key) => {
  Actioner.trigger(key, { value: 'secret', password: 'secret' });
  expect(mockSent.mock.calls).toEqual([[key.label, undefined]]);
});
