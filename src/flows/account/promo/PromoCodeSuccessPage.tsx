import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useBackButton } from '../../../ui/hooks/useBackButton';
import { useLater } from '../../../ui/hooks/useLater';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Shows what a promo code gives, then closes with its stack. */
export function PromoCodeSuccessPage() {
  const navigation = useAppNavigation();
  const { campaign } = useRouteParams<'PromoCodeSuccessPage'>();
  const later = useLater();
  const close = () => navigation.getParent()?.goBack();
  useOnOpen(() => later(close, 2000));
  useBackButton(close); // not to the form of the code that counts already
  return <ModalPage iconTheme="salmon" iconRef="sale" title={AppTexts.PCSP_Title} subtitle={campaign.description} />;
}
