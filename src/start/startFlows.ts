import { NavigationService } from '../base/NavigationService';
import type { RouteParams } from '../base/routeParams';
import { isOutage } from '../client/failureKinds';
import { localStorageService as storage } from '../client/localStorageService';
import { SDKContext } from '../client/SDKContext';
import { accountPreferences } from '../stores/account/accountStorageService';
import { BuyContext } from '../stores/buy/BuyContext';
import { clearAppAuthentication } from './appAuthentication';
import { appStart } from './appStart';
import { dashboardHydration } from './dashboardHydration';
import { loadThen, showFailure } from './loadThen';
import { logOut } from './logOut';
import { resetAppState } from './resetAppState';

type LoginParams = NonNullable<RouteParams['LoginPage']>;

const { halmAuthCredentialsRef } = SDKContext.getState();

/** To the welcome page, signed out. A customer who wasn't signed in keeps their state, such as a support chat. */
export async function buyFlow(params: RouteParams['WelcomeCarouselPage'] = { initialWelcomeOverlay: true }) {
  await ((await storage.getHALMAuthToken()) ? resetAppState() : clearAppAuthentication());
  await loadThen(BuyContext.getState().hydrate, () =>
    NavigationService.navigate('WelcomeCarouselPage', { disableNavbarAnimation: true, ...params }),
  );
}

/** To the signed-in home page. */
export const dashboardFlow = () => loadThen(dashboardHydration, () => NavigationService.navigate('TabHome'));

/** The default after a sign-in or an unlock: the home, then the link that waited for it. Links opened meanwhile queue up. */
export async function onLogin(followLink?: () => Promise<unknown>) {
  const unlocked = storage.setIsLocked(false);
  const home = appStart.inTurn(dashboardFlow); // queued at once: no link may overtake it
  if (followLink) void appStart.inTurn(followLink);
  await Promise.all([unlocked, home]);
}

/** Without a PIN or biometric unlock, only the password opens the app again. Null: unknown. */
async function chooseLoginPage(isPasswordForced = false) {
  if (halmAuthCredentialsRef.current && !isPasswordForced) {
    const settings = await accountPreferences.getSignInSettings();
    const { hasPIN, hasBioAuth } = settings.getSuccess() ?? {};
    if (hasPIN) return 'PINCodePage';
    if (hasBioAuth) return 'LoginPage';
    // The request may have ended the session. If it was only refused, the PIN page still offers the password.
    if (!settings.isOk() && halmAuthCredentialsRef.current)
      return isOutage(settings.getFailure()) ? null : 'PINCodePage';
  }
  if (halmAuthCredentialsRef.current) await logOut();
  else await clearAppAuthentication();
  return 'LoginPage';
}

let loginFlows = 0;

/** To the PIN page, or to the login page; from there to the home page, unless the caller goes on elsewhere. */
export async function loginFlow(params: LoginParams = { forceDefaultLoginFlow: false, transitionContentIn: false }) {
  const isWanted = appStart.makeSameStartCheck();
  if (halmAuthCredentialsRef.current) await storage.setIsLocked(true); // first: the customer may unlock it meanwhile
  loginFlows += 1;
  const page = await chooseLoginPage(params.forceDefaultLoginFlow).finally(() => {
    loginFlows -= 1;
  });
  if (!isWanted()) return;
  if (!page) return showFailure();
  if (halmAuthCredentialsRef.current && !(await storage.getIsLocked())) return void params.onLogin?.(); // unlocked meanwhile
  appStart.recover();
  NavigationService.navigate(page, { onLogin, ...params });
}

/** When the back end no longer accepts the customer's tokens. */
export async function forceLogoutCb() {
  await resetAppState();
  // A login flow that is already running opens its own page.
  if (!loginFlows) await loginFlow();
}
