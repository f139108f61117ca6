import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { CardOption } from '../../../ui/ComponentIndex';
import { ComponentLayout, ComponentLayoutVariant } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/** The payment choice of builds that also take the phone's wallet. So far no wallet payment stands behind it. */
export function BuyPaymentMethodPage() {
  const navigation = useAppNavigation();
  return (
    <NavBarLayout testID="buy-payment-options" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BPMP_Title}
        subtitle={AppTexts.BPMP_Subtitle}
        footer={AppTexts.BPMP_Footer}
        variant={ComponentLayoutVariant.BUY_FLOW}
        showButton={false}
        enforceTitleMinimumHeight={false}
      >
        <CardOption
          testID="buy-pay-by-card"
          title={AppTexts.BPMP_CCTitle}
          text={AppTexts.BPMP_CCText}
          buttonLabel={AppTexts.BPMP_SelectButton}
          onPress={() => navigation.navigate('BuyCreditCardDetailPage')}
        />
      </ComponentLayout>
    </NavBarLayout>
  );
}
