/*
 * Draws the whole screen in layers and starts the work that runs behind it. The first effect opens
 * the listeners and asks for the version verdict; once the navigator is ready, the shared refs go
 * in and `appStart` wakes. From then on each navigation change comes back through one callback,
 * which moves the background and reports the route. A required update takes the place of the
 * navigator, while the background and the help widget stay.
 */
import type { NavigationAction } from '@react-navigation/native';
import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import { StatusBar } from 'react-native';
import { Actioner } from '../base/Actioner';
import { isTestBuild } from '../base/AppConfig';
import { NavigationService, type RouteNode } from '../base/NavigationService';
import type { VersionVerdict } from '../client/adapters/version';
import { appInfo } from '../client/appInfo';
import { useRootContext } from '../client/RootContext';
import { useSDKContext } from '../client/SDKContext';
import * as chat from '../native/chat';
import { onShake } from '../native/shake';
import { appStart } from '../start/appStart';
import { attachOnBackgroundedHandler, closeChatIfLocked, lockIfDue } from '../start/lock';
import { useFreshContext } from '../stores/chat/FreshContext';
import { serviceContextStateRef, serviceRef } from '../stores/service/ServiceContext';
import { Background } from '../ui/background/Background';
import {
  type BackgroundColor,
  BackgroundColorEnum,
  type BackgroundPosition,
  BackgroundPositionEnum,
} from '../ui/background/positions';
import { HelpWidget } from '../ui/help/HelpWidget';
import { AppNavigator } from './AppNavigator';
import { Hideable } from './Hideable';
import { initIntegrations } from './integrations/initIntegrations';
import { onOpenComplete } from './links/deepLinkService';
import { UpgradePage } from './pages/UpgradePage';
import { followPushMessages } from './pushMessages';
import { reportNavigation } from './reportNavigation';

/** Everything on the screen, and what goes on behind it as long as there is one. */
export function RootApp() {
  const isConnected = useRootContext((root) => root.isConnected);
  const { clientRef, otpAuthenticatorRef } = useSDKContext('clientRef', 'otpAuthenticatorRef');
  const startFreshchatUnreadCountListener = useFreshContext((chat) => chat.startFreshchatUnreadCountListener);
  const [backgroundPosition, setBackgroundPosition] = useState<BackgroundPosition>(BackgroundPositionEnum.INTRO);
  const [backgroundColor, setBackgroundColor] = useState<BackgroundColor>(BackgroundColorEnum.SALMON);
  // While this is set, AppNavigator is unmounted, not just covered. Clearing it mounts a new
  // navigator, whose `onReady` runs `injectRefs` and so `wakeUp` once more.
  const [updateInfo, setUpdateInfo] = useState<VersionVerdict | null>(null);

  async function checkAppVersion() {
    const result = await clientRef.current.checkVersion(appInfo);
    // A failed check counts as no update: only an explicit `true` takes the pages away.
    if (!result.isOk() || result.getSuccess()?.updateRequired !== true) return;
    // Comes before the swap below, because the start will be woken a second time when the upgrade
    // page closes.
    appStart.startAgain();
    setUpdateInfo(result.getSuccess());
  }

  // An effect event reads current values without being a dependency, so the effect below can run
  // for the mount alone. What it returns is the cleanup: each listener in `stops` is ended when
  // RootApp goes.
  const begin = useEffectEvent(() => {
    const stops = [
      attachOnBackgroundedHandler(),
      appStart.followOpenings(onOpenComplete, lockIfDue),
      followPushMessages(initIntegrations()),
    ];
    if (isTestBuild) stops.push(onShake(() => NavigationService.navigate('DebugPage')).remove);
    setBackgroundPosition(BackgroundPositionEnum.HOME);
    startFreshchatUnreadCountListener();
    chat.onUseElsewhere(closeChatIfLocked);
    void checkAppVersion();
    return () => {
      for (const stop of stops) stop();
      Actioner.removeAllListener();
    };
  });
  useEffect(() => begin(), []);

  useEffect(() => {
    if (!isConnected) NavigationService.navigate('NoNetworkModalPage');
  }, [isConnected]);

  // The refs must be in place before `wakeUp`, as the gate in AppNavigator finds them by these
  // names and blocks nothing without them.
  const injectRefs = useCallback(() => {
    NavigationService.injectRefs({ otpAuthenticatorRef, serviceRef, serviceContextStateRef });
    appStart.wakeUp();
  }, [otpAuthenticatorRef]);

  // Must stay the same function between renders. AppNavigator is memoised and would otherwise
  // render with each background change, and its effect would subscribe again with an empty list of
  // actions.
  const handleTriggerAction = useCallback((state: RouteNode, actions: NavigationAction[]) => {
    const { routeName = '', params } = NavigationService.getActiveRoute(state) ?? {};
    // A route that names no position or colour keeps those of the page before.
    if (params?.backgroundPosition !== undefined) setBackgroundPosition(params.backgroundPosition);
    if (params?.backgroundColor !== undefined) setBackgroundColor(params.backgroundColor);
    reportNavigation(routeName, actions);
  }, []);

  return (
    <>
      <StatusBar animated barStyle="dark-content" translucent backgroundColor="transparent" />
      <Background position={backgroundPosition} color={backgroundColor} />
      {updateInfo ? (
        <UpgradePage updateInfo={updateInfo} closePage={() => setUpdateInfo(null)} />
      ) : (
        <Hideable>
          <AppNavigator onReady={injectRefs} onNavigationStateChange={handleTriggerAction} />
        </Hideable>
      )}
      <HelpWidget />
    </>
  );
}
