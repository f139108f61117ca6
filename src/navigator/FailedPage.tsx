import { useState } from 'react';
import { AppTexts } from '../base/AppTexts';
import { NavigationService } from '../base/NavigationService';
import { useAppNavigation } from '../base/routeParams';
import { ModalPage } from '../ui/modal/ModalPage';

/**
 * Stands in for a page that can't be drawn, and leads back to the one beneath. Where there is none, the app starts anew,
 * which also reads everything again. The page isn't drawn once more where it is: it may send something when it opens.
 */
export function FailedPage() {
  const navigation = useAppNavigation();
  const [label] = useState(() => (navigation.canGoBack() ? 'Ok' : 'Try again'));

  function leave() {
    if (navigation.canGoBack()) navigation.goBack(); // not from the lock, beneath which lies the log-in
    if (navigation.isFocused()) NavigationService.navigate('IntroPage');
  }
  return (
    <ModalPage
      iconRef="error"
      title={AppTexts.EMP_Title}
      subtitle={AppTexts.EMP_Subtitle}
      primaryButton={label}
      onPrimaryAction={leave}
    />
  );
}
