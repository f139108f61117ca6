/*
 * Shows a modal whose texts depend on the route's `key`, and whose buttons close it before they
 * run the callbacks from the route params. Without a second callback, the second button gets no
 * handler.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** The phone is on mobile data, and an eSIM needs Wi-Fi. */
export function WifiAlertPage() {
  const navigation = useAppNavigation();
  const { key, onPrimaryAction, onSecondaryAction } = useRouteParams<'WifiAlertPage'>();
  // Goes back first, so that an action which navigates starts from the page below and not from
  // this alert. Without an action the button just closes the page.
  const closeThen = (action?: () => void) => () => {
    navigation.goBack();
    action?.();
  };
  return (
    <ModalPage
      iconRef={AppTexts.WAP_Icon}
      title={AppTexts.WAP_Title[key]}
      subtitle={AppTexts.WAP_Subtitle[key]}
      primaryButton={AppTexts.WAP_PrimaryButton}
      onPrimaryAction={closeThen(onPrimaryAction)}
      secondaryButton={AppTexts.WAP_SecondaryButton}
      onSecondaryAction={onSecondaryAction && closeThen(onSecondaryAction)}
    />
  );
}
