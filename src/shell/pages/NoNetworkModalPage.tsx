import { useEffect } from 'react';
import { NavigationService } from '../../base/NavigationService';
import { useAppNavigation, useRouteParams } from '../../base/routeParams';
import { listen } from '../../native/network';
import { useNoWayBack } from '../../ui/hooks/useNoWayBack';
import { NoNetworkView } from './NoNetworkView';

/** A connection that comes and goes must not make the page flicker. */
const STEADY = 500;

/** Covers everything while the phone is offline, and goes when the connection is back. */
export function NoNetworkModalPage() {
  const navigation = useAppNavigation();
  const { startsAgain } = useRouteParams<'NoNetworkModalPage'>();
  useNoWayBack();

  useEffect(() => {
    let closing: ReturnType<typeof setTimeout>;
    const close = () => (startsAgain ? NavigationService.navigate('IntroPage') : navigation.goBack());
    const stop = listen(({ isConnected }) => {
      clearTimeout(closing);
      if (isConnected) closing = setTimeout(close, STEADY);
    });
    return () => {
      clearTimeout(closing);
      stop();
    };
  }, [startsAgain, navigation]);

  return <NoNetworkView />;
}
