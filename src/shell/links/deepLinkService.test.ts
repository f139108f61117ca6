/*
 * Checks which action a deep link leads to, for every screen in the table and four states of the
 * customer, each with the app already loaded and with the link starting it. Only the decision is
 * tested; no action is carried out. The table's columns and the list of states belong together by
 * position, so a change to the order of one needs the same change in the other.
 */
import { DateTime } from 'luxon';
import { sandboxForTests } from '../../../sandbox/forTests';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import { appStart } from '../../start/appStart';
import { getActionOnOpenDeepLink } from './deepLinkService';

const sandbox = sandboxForTests();
/**
 * The service reads its security-code state from this same object, so setting or clearing it here
 * changes what the service decides.
 */
const gate = SDKContext.getState().otpAuthenticatorRef.current;

// Lock, security code and loaded flag are shared by the tests, so each test has to hand them back
// reset.
afterEach(async () => {
  gate.clear();
  await storage.setIsLocked(false);
  appStart.isAppLoadedRef.current = false;
});

/** By screen: what happens signed out, locked, signed in, and signed in with a security code. "own": see below. */
const targets = `
  TabHome                         REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  TabService                      REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  TabImpact                       REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  TabSettings                     REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  UseEmailVerifiedPage            REDIRECT_LOGIN  REDIRECT_LOCK  REDIRECT_OTP  FORWARD
  ActivateEmailVerifiedPage       REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  BuySimCardEnterPage             FORWARD         FORCE_LOCK     NO_ACTION     NO_ACTION
  BuyPlanSummaryPage              FORWARD         FORCE_LOCK     NO_ACTION     NO_ACTION
  ChoosePlanPage                  FORWARD         FORCE_LOCK     NO_ACTION     NO_ACTION
  RetailChoosePlanPage            FORWARD         FORCE_LOCK     NO_ACTION     NO_ACTION
  BuySwitchPlanSummaryPage        FORWARD         FORCE_LOCK     NO_ACTION     NO_ACTION
  FreshchatChatSession            own             REDIRECT_LOCK  own           own
  FreshchatFAQ                    own             REDIRECT_LOCK  own           own
  ResetPasswordNewPasswordPage    FORWARD         FORWARD        FORWARD       FORWARD
  ReferFriendPage                 REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  NewPlanAvailablePage            REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  SIMComingPage                   REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  SimCardScanPage                 REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  LoginPage                       FORCE_LOGIN     FORCE_LOGIN    FORCE_LOGIN   FORCE_LOGIN
  ProfilePage                     REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  BillingInfoPage                 REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  BillingHistoryListPage          REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  SecurityPage                    REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  PhoneServicePage                REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  NotificationsPage               REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  PlanProductPage                 REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  IntlRoamingProductPage          REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  IDDPurchaseSummaryPage          REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  IntlRoamingPurchaseSummaryPage  REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  PlanRepurchaseSummaryPage       REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  ChangePaymentMethodStack        REDIRECT_LOGIN  REDIRECT_LOCK  REDIRECT_OTP  FORWARD
  DonateDataPage                  REDIRECT_LOGIN  REDIRECT_LOCK  FORWARD       FORWARD
  UpgradePlanPage                 REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  AddDataModalPage                REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  ConfirmReplacementSIMPage       REDIRECT_LOGIN  REDIRECT_LOCK  own           own
  constructor                     NO_ACTION       FORCE_LOCK     NO_ACTION     NO_ACTION`
  .trim()
  .split('\n')
  .map((row) => row.trim().split(/\s+/));

/**
 * Locked needs a sign-in first: without credentials the service reports signed out and doesn't
 * look at the lock.
 */
const states: [string, () => unknown][] = [
  ['signed out', () => {}],
  ['locked', () => sandbox.signIn('ada').then(() => storage.setIsLocked(true))],
  ['signed in', () => sandbox.signIn('ada')],
  [
    'signed in with a security code',
    async () => {
      await sandbox.signIn('ada');
      // The expiry lies five minutes ahead so that the code still holds during both passes.
      gate.set({ otpExpiry: DateTime.now().plus({ minutes: 5 }), isAuthed: true });
    },
  ],
];
/**
 * Some screens decide by a function of their own, which the text table can only name as 'own'.
 */
const nameOf = (action: unknown) => (typeof action === 'function' ? 'own' : action);

// Column 0 holds the screen's name, so state i is found in column i + 1.
test.each(states.map(([name, enter], i) => [name, enter, i + 1] as const))(
  'every link while %s',
  async (_, enter, column) => {
    await enter();
    // The state is entered once for both passes. That works because finding an action changes
    // nothing, which also lets all the screens be asked at the same time.
    for (const isLoaded of [true, false]) {
      appStart.isAppLoadedRef.current = isLoaded;
      const actual = await Promise.all(
        targets.map(async ([screen]) => {
          // The row 'constructor' stands for an unknown screen whose name every plain object
          // inherits. It would be found if the lookup accepted more than the route table's own
          // entries.
          const { action } = await getActionOnOpenDeepLink({ tarvel_app_screen_name: screen });
          return `${screen} ${nameOf(action)}`;
        }),
      );
      // When a link starts the app, something has to happen.
      const atStart = (screen: string, action: string) =>
        isLoaded || (action !== 'NO_ACTION' && screen !== 'constructor') ? action : 'START_APP';
      // BuyPlanSummaryPage while signed in is NO_ACTION in a loaded app and START_APP otherwise;
      // while locked it is FORCE_LOCK both times. An unknown screen while locked is FORCE_LOCK
      // only in a loaded app, and START_APP when the link starts it.
      expect(actual).toEqual(targets.map((row) => `${row[0]} ${atStart(row[0], row[column])}`));
    }
  },
);
