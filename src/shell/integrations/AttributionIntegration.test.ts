/*
 * Triggers action keys and checks which events, identities and links reach the mocked attribution
 * module. The integration is started once for the whole run, and only the recorded calls and the
 * failure switch are reset between tests. Reports are asynchronous, so each test waits for them to
 * settle before it looks.
 */
import { Actioner, type ActionKey, keyDefs } from '../../base/Actioner';
import type { Content } from '../../native/attribution/types';
import { AttributionIntegration } from './AttributionIntegration';

const mockSent = jest.fn();
/**
 * Read when content is created, so a test can switch the failure on after the mock is in place.
 */
let mockContentFails = false;
jest.mock('../../native/attribution', () => ({
  async createContent(_identifier: string, content: Content) {
    if (mockContentFails) throw new Error('no content');
    const send = async (event: string) => mockSent(event, content);
    // Both loggers record alike, so the rows tell standard events from the app's own by name
    // alone.
    return { logStandardEvent: send, logEvent: send, release: () => {} };
  },
  setIdentity: (id: string) => mockSent('identity', id),
  openURL: (url: string) => mockSent('open', url),
}));

const errors = jest.fn();
beforeAll(() => {
  AttributionIntegration.start();
  Actioner.addListener(keyDefs.ERROR, errors);
});
beforeEach(() => {
  mockContentFails = false;
  jest.clearAllMocks();
});
/**
 * A timer fires after the pending promise callbacks have run, so the chained awaits of a report
 * are over by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve, 0));

const about = (page: string) => ({
  contentDescription: `View_${page}`,
  contentMetadata: { customMetadata: { page } },
});
const visit = (routeName: string) => ({ routeName, branchContentParams: about(routeName) });
const push = (type: string) => ({ type, message: { url: 'https://tarvel.example/offer' } });

// Each row lists the calls in order. An empty content object means that the payload was withheld
// or had no branchContentParams: BUY_SET_CREDIT_CARD carries some, yet sends {}. LOGIN_SUCCESS
// sets an identity only when there is an accountId.
test.each<[ActionKey, object | undefined, unknown[][]]>([
  [keyDefs.NAVIGATE, visit('TabHome'), [['view item', about('TabHome')]]],
  [keyDefs.NAVIGATE, visit('BuySwitchPlanSummaryPage'), [['view item', about('BuySwitchPlanSummaryPage')]]],
  [keyDefs.NAVIGATE, visit('ProfilePage'), []],
  [keyDefs.BUY_SUCCESS, { branchContentParams: about('x') }, [['purchase', about('x')]]],
  [keyDefs.BUY_INITIATE_PURCHASE, undefined, [['initiate purchase', {}]]],
  [keyDefs.BUY_SET_CREDIT_CARD, { branchContentParams: about('secret') }, [['add payment info', {}]]],
  [keyDefs.BUY_SET_EMAIL, { email: 'ada@demo.example' }, [['SUBSCRIBE', {}]]],
  [keyDefs.ACTIVATE_SIM_CARD_NUMBER, { value: '8961' }, [['ACTIVATE_SIM_CARD_NUMBER', {}]]],
  [keyDefs.ACTIVATE_SUBMIT, {}, [['PORT_SUBMIT', {}]]],
  [keyDefs.BUY_SET_ACCOUNT_ID, { value: 31 }, [['identity', '31']]],
  [
    keyDefs.LOGIN_SUCCESS,
    { accountId: 31 },
    [
      ['LOGIN', {}],
      ['identity', '31'],
    ],
  ],
  [keyDefs.LOGIN_SUCCESS, {}, [['LOGIN', {}]]],
  [keyDefs.MESSAGE_RECEIVED, push('INITIAL_MESSAGE'), [['open', 'https://tarvel.example/offer']]],
  [keyDefs.MESSAGE_RECEIVED, push('FOREGROUND_MESSAGE'), []],
  [keyDefs.USE_ADD_DATA, { branchContentParams: about('x') }, []],
])('$label with %j', async (key, payload, calls) => {
  Actioner.trigger(key, payload);
  await settled();
  expect(mockSent.mock.calls).toEqual(calls);
  expect(errors).not.toHaveBeenCalled();
});

test('a link that the customer pressed opens even when the service is out of order', async () => {
  mockContentFails = true;
  Actioner.trigger(keyDefs.MESSAGE_RECEIVED, push('INITIAL_MESSAGE'));
  await settled();
  expect(mockSent).toHaveBeenCalledWith('open', 'https://tarvel.example/offer');
  // The failed content is raised once, after the link has been opened.
  expect(errors).toHaveBeenCalledTimes(1);
});
