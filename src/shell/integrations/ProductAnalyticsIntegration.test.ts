/*
 * Triggers real keys and compares what reaches a fake analytics module: ordinary fields, a user id
 * as text, a bare name for sensitive keys, and nothing for keys outside the groups listened to.
 */
import { Actioner, type ActionKey, keyDefs } from '../../base/Actioner';
import { ProductAnalyticsIntegration } from './ProductAnalyticsIntegration';

const mockSent = jest.fn(async (..._call: unknown[]) => {});
jest.mock('../../native/productAnalytics', () => ({
  start: async () => {},
  setUserId: (id: string) => mockSent('user', id),
  logEvent: (name: string, properties?: object) => mockSent(name, properties),
}));

beforeAll(ProductAnalyticsIntegration.start);
beforeEach(() => mockSent.mockClear());

test.each<[ActionKey, unknown, unknown[][]]>([
  [keyDefs.LOGIN_SUCCESS, { accountId: 5, note: '' }, [['LOGIN_SUCCESS', { accountId: 5, note: '' }]]],
  [keyDefs.BUY_SET_ACCOUNT_ID, 31, [['user', '31']]],
  [keyDefs.BUY_SET_PASSWORD, { password: 'secret' }, [['BUY_SET_PASSWORD', undefined]]],
  [keyDefs.USE_UPDATE_CREDIT_CARD, { mask: '1111' }, [['USE_UPDATE_CREDIT_CARD', undefined]]],
  [keyDefs.NAVIGATE, { routeName: 'TabHome' }, []],
  [keyDefs.CTA_CLICK, { cta_text: 'Next' }, []],
])('$label with %j', (key, payload, calls) => {
  // The module is called before the listener's first await, so the calls can be compared without
  // waiting.
  Actioner.trigger(key, payload);
  expect(mockSent.mock.calls).toEqual(calls);
});
