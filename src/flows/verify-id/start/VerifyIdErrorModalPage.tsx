/*
 * Shows a modal for an identity check that failed, filled from the route's parameters or, for an
 * abandoned check, with texts and a button of its own. Closing it and the back button lead home.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { OwnStatus } from '../../../models/SDKModels';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** The identity check can't go on. Every way leads home, where its status is asked for before another try. */
export function VerifyIdErrorModalPage() {
  const navigation = useAppNavigation();
  // The defaults fill in for parameters left undefined. The button's text and action have none and
  // are passed on as they came.
  const {
    error,
    title = AppTexts.VIGE_Title,
    subtitle = AppTexts.VIGE_Subtitle,
    iconRef = 'error',
    buttonText,
    buttonAction,
  } = useRouteParams<'VerifyIdErrorModalPage'>();
  const goHome = () => navigation.navigate('HomeStack');
  useBackButton(goHome);

  // For an abandoned check the texts, icon and button in the parameters are ignored, even when the
  // caller gave them.
  const content =
    error?.statusCode === OwnStatus.ABANDONED
      ? {
          iconRef: 'service',
          title: AppTexts.VIDTOP_Title,
          subtitle: AppTexts.VIDTOP_Subtitle,
          primaryButton: AppTexts.VIDTOP_NextButton,
          onPrimaryAction: goHome,
        }
      : { iconRef, title, subtitle, primaryButton: buttonText, onPrimaryAction: buttonAction };
  return <ModalPage testID="id-verification-error" theme="salmon" {...content} onClose={goHome} />;
}
