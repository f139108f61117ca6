import { useEffect } from 'react';
import { AppTexts } from '../../base/AppTexts';
import { NavigationService } from '../../base/NavigationService';
import { onAppStateChange } from '../../native/appState';
import { resetAppState } from '../../start/resetAppState';
import { useNoWayBack } from '../../ui/hooks/useNoWayBack';
import { ModalPage } from '../../ui/modal/ModalPage';

/** Shown when the app can't load what it needs. A return to the app starts it again. */
export function ErrorModalPage() {
  useNoWayBack();

  useEffect(() => {
    void resetAppState({ keepsSignIn: true });
    const subscription = onAppStateChange((state) => {
      if (state === 'active') NavigationService.navigate('IntroPage');
    });
    return () => subscription.remove();
  }, []);

  return <ModalPage iconRef="error" title={AppTexts.EMP_Title} subtitle={AppTexts.EMP_Subtitle} />;
}
