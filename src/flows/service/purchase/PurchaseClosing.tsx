import { type ComponentProps, useRef, useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { LegalTypeEnum } from '../../../models/SDKModels';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import type { CheckboxHandle } from '../../../ui/fields/Checkbox';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { ConsentBox } from '../../common/purchase/ConsentBox';
import { LegalRows } from '../../common/purchase/LegalRows';
import { PurchaseFooter } from './PurchaseFooter';

type Props = Omit<ComponentProps<typeof PurchaseFooter>, 'isReady'> & {
  /** What is authorised. It follows the links, so it begins with a blank or comma. */
  consent?: string;
};

/** Ends a purchase summary: how it is paid, the small print, the customer's consent, the price and the button. */
export function PurchaseClosing({ consent, ...footer }: Props) {
  const navigation = useAppNavigation();
  const [isAgreed, setIsAgreed] = useState(false);
  const box = useRef<CheckboxHandle>(null);
  const isReady = () => {
    if (!isAgreed) box.current?.demand();
    return isAgreed;
  };
  return (
    <>
      <SectionTitle>{AppTexts.CCCI_SectionTitle}</SectionTitle>
      <BillingInfoCard navigation={navigation} showHeader={false} noteMessage={AppTexts.CCCI_PaymentNote} />
      <LegalRows terms={LegalTypeEnum.TERMSCONDITIONS} />
      <ConsentBox
        ref={box}
        testID="purchase-consent"
        termsLabel={AppTexts.BPSP_TermsConditions}
        isChecked={isAgreed}
        onPress={() => setIsAgreed(!isAgreed)}
      >
        {consent}
      </ConsentBox>
      <PurchaseFooter {...footer} isReady={isReady} />
    </>
  );
}
