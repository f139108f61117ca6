import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useLater } from '../../../ui/hooks/useLater';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Shows what a promo code gives, then closes with its stack. */
export function PromoCodeSuccessPage() {
  const navigation = useAppNavigation();
  const { campaign } = useRouteParams<'PromoCodeSuccessPage'>();
  const later = useLater();
  useOnOpen(() => later(() => navigation.getParent()?.goBack(), 2000));
  return <ModalPage iconTheme="salmon" iconRef="sale" title={AppTexts.PCSP_Title} subtitle={campaign.description} />;
}
