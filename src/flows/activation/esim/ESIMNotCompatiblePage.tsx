/*
 * Tells the customer that the phone can't take an eSIM, and offers more information or the way
 * back.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** This phone can't take an eSIM. */
export function ESIMNotCompatiblePage() {
  const navigation = useAppNavigation();
  // Whoever opens the page gives the reason as a key, which must be one of those in the subtitle
  // table.
  const { subtitle_key } = useRouteParams<'ESIMNotCompatiblePage'>();
  return (
    <ModalPage
      iconRef={AppTexts.ENCP_Icon}
      title={AppTexts.ENCP_Title}
      subtitle={AppTexts.ENCP_Subtitle[subtitle_key]}
      primaryButton={AppTexts.ENCP_PrimaryButton}
      onPrimaryAction={() => navigation.goBack()}
      secondaryButton={AppTexts.ENCP_SecondaryButton}
      onSecondaryAction={() => navigation.navigate('ESIMInfoPage')}
      onClose={() => navigation.goBack()}
    />
  );
}
