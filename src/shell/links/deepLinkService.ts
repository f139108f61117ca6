/*
 * Decides what an opening of the app leads to and carries it out. An opening first passes the lock
 * check, then is sorted into a settings request, a plain opening or a link to follow. For a link,
 * the screen's route definition and the customer's state give an action, which is either a
 * function of the route or a name looked up in the handlers. Work that waits checks afterwards
 * that the same app start is still current, and gives up if not.
 */
import { NavigationService } from '../../base/NavigationService';
import { untilState } from '../../base/untilState';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import type { AppOpen } from '../../native/attribution/types';
import * as errorReporter from '../../native/errorReporter';
import { openSettings } from '../../native/links';
import { appStart } from '../../start/appStart';
import { leaveRestrictedPage } from '../../start/leaveRestrictedPage';
import { clearIsAuthedTimedOut, lockIfDue } from '../../start/lock';
import { loginFlow, onLogin } from '../../start/startFlows';
import { BuyContext } from '../../stores/buy/BuyContext';
import { FreshContext } from '../../stores/chat/FreshContext';
import { ServiceContext } from '../../stores/service/ServiceContext';
import { forward } from './forward';
import { ACTIONS, type Action, type AppState, AppStateDefs, type DeepLink } from './linkActions';
import type { LinkParams } from './linkData';
import { makeRouteDefs } from './makeRouteDefs';
import { NotStarted, startApp } from './startApp';

const { isAppLoadedRef } = appStart;
const { halmAuthCredentialsRef, otpAuthenticatorRef } = SDKContext.getState();

const routeDefs = makeRouteDefs();

/**
 * Looks at own entries only, so a name like 'constructor' is unknown. A missing name becomes the
 * text 'undefined' and is looked up like any other.
 */
function makeDeepLinkInstance(params: LinkParams): DeepLink | null {
  const routeName = String(params.tarvel_app_screen_name);
  return Object.hasOwn(routeDefs, routeName) ? { ...routeDefs[routeName], routeName, params } : null;
}

/**
 * The order matters: without credentials the lock isn't consulted, and a lock outranks a security
 * code that is still valid.
 */
async function getAppState(): Promise<AppState> {
  if (!halmAuthCredentialsRef.current) return AppStateDefs.NO_AUTH;
  if (await storage.getIsLocked()) return AppStateDefs.AUTH_TIMED_OUT;
  return otpAuthenticatorRef.current.isAuthenticated() ? AppStateDefs.OTP_AUTHED : AppStateDefs.AUTHED;
}

/** Signs the customer in, then handles the link again. */
const redirectLogin = (link: DeepLink) => loginFlow({ onLogin: () => onLogin(() => followLink(link.params)) });

const handlers: Record<Action, (link: DeepLink) => unknown> = {
  START_APP: appStart.runFirstFlow,
  FORWARD: (link) => forward(link),
  OS_SETTINGS: () => openSettings(),
  // The arrow keeps the link that dispatch passes from arriving as loginFlow's options.
  FORCE_LOCK: () => loginFlow(),
  FORCE_LOGIN: () => loginFlow({ forceDefaultLoginFlow: true }),
  FORCE_OTP: leaveRestrictedPage,
  REDIRECT_LOCK: redirectLogin,
  REDIRECT_LOGIN: redirectLogin,
  REDIRECT_OTP: (link) => forward(link, { asksForCode: true }),
  NO_ACTION: () => {},
};

/**
 * The app counts as loaded once the handler has been called, not when it has finished, so an
 * opening that arrives meanwhile isn't taken for the first. A handler that throws at once leaves
 * the flag as it was.
 */
async function dispatch(action: Action, link?: DeepLink | null) {
  const done = handlers[action](link!);
  isAppLoadedRef.current = true;
  void clearIsAuthedTimedOut();
  await done;
}

function isOnForbiddenPage() {
  const routeName = NavigationService.getCurrentRouteName(NavigationService.getState()) ?? '';
  return ServiceContext.getState().service.isActivationCompleted && otpAuthenticatorRef.current.shouldBlock(routeName);
}

/** What the app does when it is opened without a link. */
function getActionOnOpenApp(): Action {
  void FreshContext.getState().getUnreadCount();
  if (!isAppLoadedRef.current) return ACTIONS.START_APP;
  return isOnForbiddenPage() ? ACTIONS.FORCE_OTP : ACTIONS.NO_ACTION;
}

/** What the app does when it is opened by a link. */
export async function getActionOnOpenDeepLink(params: LinkParams) {
  const deepLink = makeDeepLinkInstance(params);
  const appState = await getAppState();
  const isFirst = !isAppLoadedRef.current;
  // Applies to unknown screens and to routes without an action for this state. An unknown screen
  // in a locked, loaded app gives FORCE_LOCK; if the link starts the app, it gives NO_ACTION,
  // which the return turns into START_APP.
  const whenUnknown = appState === AppStateDefs.AUTH_TIMED_OUT && !isFirst ? ACTIONS.FORCE_LOCK : ACTIONS.NO_ACTION;
  const action = deepLink?.actions[appState] ?? whenUnknown;
  return { action: action === ACTIONS.NO_ACTION && isFirst ? ACTIONS.START_APP : action, deepLink, appState };
}

async function openTarget(params: LinkParams) {
  const isSameStart = appStart.makeSameStartCheck();
  const { action, deepLink, appState } = await getActionOnOpenDeepLink(params);
  if (!isSameStart()) return;
  if (typeof action === 'function') return action(deepLink!);
  if (action === ACTIONS.FORWARD && appState === AppStateDefs.AUTH_TIMED_OUT) await startApp(); // it opens over the lock
  await dispatch(action, deepLink);
}

/** Retries a link once, after the next successful start, if its page couldn't be loaded. */
async function followLink(params: LinkParams, isKept = false) {
  await openTarget(params).catch((error) => {
    if (!(error instanceof NotStarted)) throw error;
  });
  // The retry passes isKept as true, so a second failure queues nothing more. It isn't awaited, as
  // it runs only when a later start gives it its turn.
  if (appStart.hasFailed() && !isKept) void appStart.inTurn(() => followLink(params, true));
}

/** Whether the customer has seen the outcome of an order, which a link's page would hide. */
const isOrderSettled = ({ isOnboarding, errorOnboarding } = BuyContext.getState()) => !isOnboarding && !errorOnboarding;

/** Only our own links that were certainly meant for this phone. */
const isFollowable = (params: LinkParams) =>
  params['+clicked_branch_link'] &&
  params['+match_guaranteed'] &&
  !params['+non_branch_link'] &&
  params.tarvel_app_screen_name;

/**
 * The settings request comes before the link checks, so it needs no screen name, and the settings
 * open even if the app's start fails.
 */
async function followOpening({ error, params = {} }: AppOpen) {
  if (!error && params.OS_SETTINGS) {
    await startApp().catch(() => {});
    return dispatch(ACTIONS.OS_SETTINGS);
  }
  if (error || !isFollowable(params)) return dispatch(getActionOnOpenApp());
  errorReporter.breadcrumb({
    category: 'branch',
    message: 'withBranchDeepLinking',
    data: { screenName: params.tarvel_app_screen_name }, // the rest may hold tokens
    level: 'log',
  });
  if (isOrderSettled()) return followLink(params);
  // An unsettled order holds the link back until BuyContext changes. The opening itself counts as
  // handled and doesn't wait for that.
  void untilState(BuyContext, isOrderSettled).then(() => appStart.inTurn(() => followLink(params)));
}

/** Handles an opening of the app. If the app locks first, the new start handles it. */
export async function onOpenComplete(opening: AppOpen) {
  // The check has to be made before locking: made afterwards, it would belong to the new start and
  // this opening would be handled here as well.
  const isSameStart = appStart.makeSameStartCheck();
  await lockIfDue();
  if (isSameStart()) await followOpening(opening);
}
