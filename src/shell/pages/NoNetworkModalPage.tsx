import { useEffect } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { NavigationService } from '../../base/NavigationService';
import { useAppNavigation } from '../../base/routeParams';
import { listen } from '../../native/network';
import { appStart } from '../../start/appStart';
import { useNoWayBack } from '../../ui/hooks/useNoWayBack';
import { ModalPage } from '../../ui/modal/ModalPage';

/** A connection that comes and goes must not make the page flicker. */
const STEADY = 500;

/** Covers everything while the phone is offline, and goes when the connection is back. A start that failed then begins anew. */
export function NoNetworkModalPage() {
  const navigation = useAppNavigation();
  useNoWayBack();

  useEffect(() => {
    let closing: ReturnType<typeof setTimeout> | undefined;
    const close = () => (appStart.hasFailed() ? NavigationService.navigate('IntroPage') : navigation.goBack());
    const stop = listen(({ isConnected }) => {
      if (isConnected) {
        closing ??= setTimeout(close, STEADY); // phones report other changes, too
      } else {
        clearTimeout(closing);
        closing = undefined;
      }
    });
    return () => {
      clearTimeout(closing);
      stop();
    };
  }, [navigation]);

  return <ModalPage iconRef="error" title={AppTexts.NNMP_Title} subtitle={AppTexts.NNMP_Title_Subtitle} />;
}
