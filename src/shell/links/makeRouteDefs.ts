/*
 * Builds the table that maps a link's screen name to what is loaded first and to one action for
 * each sign-in state. An action is either a name from `ACTIONS` or a function that gets the link
 * and opens the page itself. The helpers fill in the four states, so that a row shows only how it
 * departs from the usual: login when signed out, the lock when timed out. Functions that depend on
 * the customer's service read it when they run, not when the table is built.
 */
import type { RouteParams } from '../../base/routeParams';
import { ServiceContext } from '../../stores/service/ServiceContext';
import { forward } from './forward';
import { ACTIONS, type Action, HydrationTypes, type LinkTarget, type TargetOperation } from './linkActions';
import {
  forwardActivatedServiceOnlyRoute,
  forwardIntlRoamingProductPage,
  forwardIntoHomeStackRoute,
  forwardSimSwapConfirmationPage,
  forwardToFreshchatChatSession,
  forwardToFreshchatFAQSession,
} from './targetOperations';

const { FORWARD, FORCE_LOCK, FORCE_LOGIN, NO_ACTION, REDIRECT_LOCK, REDIRECT_LOGIN, REDIRECT_OTP } = ACTIONS;
const { DASHBOARD, BUY, NONE } = HydrationTypes;

/** Opens for signed-in customers; others sign in first. */
const authedRoute = (authed: Action | TargetOperation, withCode = authed): LinkTarget['actions'] => ({
  NO_AUTH: REDIRECT_LOGIN,
  AUTH_TIMED_OUT: REDIRECT_LOCK,
  AUTHED: authed,
  OTP_AUTHED: withCode,
});
/**
 * Holds in `AUTH_TIMED_OUT` too, so the link for a new password goes on to its page even while the
 * app is locked.
 */
const always = (action: Action): LinkTarget['actions'] => ({
  NO_AUTH: action,
  AUTH_TIMED_OUT: action,
  AUTHED: action,
  OTP_AUTHED: action,
});
/**
 * `NO_AUTH` has to come after the spread to replace the login. Signed-out customers reach the chat
 * as well, while a timed-out one is still sent to the lock.
 */
const supportRoute = (open: TargetOperation) => ({ ...authedRoute(open), NO_AUTH: open });

/** Customers with a subscription don't buy another. */
const buyRoute: LinkTarget = {
  hydration: BUY,
  actions: { NO_AUTH: FORWARD, AUTH_TIMED_OUT: FORCE_LOCK, AUTHED: NO_ACTION, OTP_AUTHED: NO_ACTION },
};

/** Screens of the chat, which are no pages of ours. */
type ChatTarget = 'FreshchatChatSession' | 'FreshchatFAQ';

/** Every screen that a link can open, with what is loaded before and what happens in each sign-in state. */
export function makeRouteDefs(): Record<string, LinkTarget> {
  const signedIn = (actions: LinkTarget['actions']): LinkTarget => ({ hydration: DASHBOARD, actions });
  const plain = signedIn(authedRoute(FORWARD));
  // `AUTHED` alone leads to the request for a security code; with one that still holds, the page
  // opens directly.
  const withSecurityCode = signedIn(authedRoute(REDIRECT_OTP, FORWARD));
  // The function takes no link, so the data that the link brought isn't handed to the page.
  const inHomeStack = (route: keyof RouteParams) => signedIn(authedRoute(() => forwardIntoHomeStackRoute(route)));
  // The page gets just the `params` fixed in its row, not the link's data, and nothing opens while
  // the service isn't activated.
  const activatedServiceOnlyRoute = (route: keyof RouteParams, params?: object) =>
    signedIn(authedRoute(() => forwardActivatedServiceOnlyRoute(route, params)));

  // Serves `AUTHED` only, as the row below has its own function for `OTP_AUTHED`. An activated
  // service asks for the security code on the way; any other opens the profile without one.
  const openProfile: TargetOperation = (link) =>
    ServiceContext.getState().service.isActivationCompleted
      ? forward(link, { asksForCode: true })
      : forwardIntoHomeStackRoute('ProfilePage');

  // `onSubmit` is read from the store at this moment, so the row keeps that function until the
  // table is built again. `satisfies` rejects a key that is neither a page nor a screen of the
  // chat, though the return type accepts any text for the lookup.
  return {
    TabHome: plain,
    TabService: plain,
    TabImpact: plain,
    TabSettings: plain,
    UseEmailVerifiedPage: withSecurityCode,
    ActivateEmailVerifiedPage: plain,
    BuySimCardEnterPage: buyRoute,
    BuyPlanSummaryPage: buyRoute,
    ChoosePlanPage: buyRoute,
    RetailChoosePlanPage: buyRoute,
    // Signed out, there is no plan to change, only one to buy.
    BuySwitchPlanSummaryPage: { ...buyRoute, page: 'BuyPlanSummaryPage' },
    FreshchatChatSession: { hydration: NONE, actions: supportRoute(forwardToFreshchatChatSession) },
    FreshchatFAQ: { hydration: NONE, actions: supportRoute(forwardToFreshchatFAQSession) },
    ResetPasswordNewPasswordPage: { hydration: NONE, actions: always(FORWARD) },
    ReferFriendPage: plain,
    NewPlanAvailablePage: plain,
    SIMComingPage: plain,
    SimCardScanPage: activatedServiceOnlyRoute('SimCardScanPage', {
      onSubmit: ServiceContext.getState().onSubmitSwapSIMCard,
    }),
    LoginPage: { hydration: NONE, actions: always(FORCE_LOGIN) },
    ProfilePage: signedIn(authedRoute(openProfile, () => forwardIntoHomeStackRoute('ProfilePage'))),
    BillingInfoPage: activatedServiceOnlyRoute('BillingInfoPage'),
    BillingHistoryListPage: activatedServiceOnlyRoute('BillingHistoryListPage'),
    SecurityPage: inHomeStack('SecurityPage'),
    PhoneServicePage: activatedServiceOnlyRoute('PhoneServicePage'),
    NotificationsPage: inHomeStack('NotificationsPage'),
    PlanProductPage: activatedServiceOnlyRoute('PlanProductPage'),
    IntlRoamingProductPage: signedIn(authedRoute(forwardIntlRoamingProductPage)),
    IDDPurchaseSummaryPage: activatedServiceOnlyRoute('IDDPurchaseSummaryPage'),
    IntlRoamingPurchaseSummaryPage: activatedServiceOnlyRoute('IntlRoamingPurchaseSummaryPage'),
    PlanRepurchaseSummaryPage: activatedServiceOnlyRoute('PlanRepurchaseSummaryPage'),
    ChangePaymentMethodStack: withSecurityCode,
    DonateDataPage: plain,
    UpgradePlanPage: activatedServiceOnlyRoute('UpgradePlanPage'),
    AddDataModalPage: activatedServiceOnlyRoute('AddDataModalPage'),
    ConfirmReplacementSIMPage: signedIn(authedRoute(forwardSimSwapConfirmationPage)),
  } satisfies Partial<Record<keyof RouteParams | ChatTarget, LinkTarget>>;
}
