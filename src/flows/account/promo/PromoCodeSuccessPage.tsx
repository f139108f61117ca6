import { useEffect } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useLater } from '../../../ui/hooks/useLater';
import { DynamicModalContent } from '../../../ui/modal/DynamicModalContent';

/** Shows what a promo code gives, then closes with its stack. */
export function PromoCodeSuccessPage() {
  const navigation = useAppNavigation();
  const { campaign } = useRouteParams<'PromoCodeSuccessPage'>();
  const later = useLater();
  useEffect(() => later(() => navigation.getParent()?.goBack(), 2000), []);
  return (
    <ModalLayout theme="pink">
      <DynamicModalContent
        theme="salmon"
        iconRef="sale"
        title={AppTexts.PCSP_Title}
        subtitle={campaign.description}
        onDismiss={() => {}}
      />
    </ModalLayout>
  );
}
