/*
 * Offers the data pack that the service store holds and sends the customer on to pay for it. The
 * page reports the form's start when it opens, and WhileForSale, given a test on the service,
 * stands between the modal and the offer. DataPackOffer then shows the pack, its price, the
 * payment details and the wallet. Nothing is bought here: the footer's button navigates to
 * AddDataProcessingPage with the pack as a route parameter, and the purchase runs there.
 */
import { StyleSheet } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatPrice } from '../../../models/formatters/money';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { BillingInfoCard } from '../../../ui/cards/payment/BillingInfoCard';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { TextStyles } from '../../../ui/theme/TextStyles';
import { PurchaseFooter } from '../purchase/PurchaseFooter';
import { usePurchaseSummaryDataProvider } from '../purchase/prices';
import { ScrollModal } from '../purchase/ScrollModal';
import { WhileForSale } from '../purchase/WhileForSale';

/** Sells data for the data bank. */
export function AddDataModalPage() {
  const navigation = useAppNavigation();
  // The addon is taken apart without a check, so the store must hold an object even when there is
  // no pack. What marks a missing pack is an id of null, which isForSale tests below. Without
  // info, the title falls back to a fixed text.
  const { info } = useServiceContext((service) => service.availableDataPackAddon);
  const myPlan = useServiceContext((service) => service.myPlan);

  // getState reads the analytics store once, without subscribing, so changes in it don't render
  // the page again.
  useOnOpen(() => {
    const { logFormStart, logFormStep } = AnalyticsContext.getState();
    logFormStart(FormsNamesEnum.APP_BUY_ADD_DATA);
    logFormStep(FormsNamesEnum.APP_BUY_ADD_DATA, 'Add a 10GB data pack', { plan_name: myPlan.name });
  });

  return (
    <ScrollModal
      testID="add-data"
      title={info ? `Add a ${info.title}` : AppTexts.ADD_DATA_Fallback_Title}
      onClose={() => navigation.goBack()}
    >
      <WhileForSale
        charge="data"
        isForSale={({ canPurchaseDataPackAddon, availableDataPackAddon }) =>
          canPurchaseDataPackAddon && availableDataPackAddon.id !== null
        }
      >
        <DataPackOffer />
      </WhileForSale>
    </ScrollModal>
  );
}

/**
 * Sits inside WhileForSale, whose test asks for a pack id that isn't null. The id goes into the
 * price summary here and into the order later.
 */
function DataPackOffer() {
  const navigation = useAppNavigation();
  const pack = useServiceContext((service) => service.availableDataPackAddon);
  const wallet = useServiceContext((service) => service.service.walletBalance);
  // The hook takes a list of product ids, here just the one pack. The footer shows this figure,
  // while the card formats pack.price itself, so the two prices on the page come from different
  // sources.
  const price = usePurchaseSummaryDataProvider([pack.id]);

  // The whole pack travels along and not just its id, because the processing page also reads its
  // name and price for the reports.
  function pay() {
    Actioner.trigger(keyDefs.CTA_CLICK, { cta_text: AppTexts.ADD_DATA_NextButton });
    navigation.navigate('AddDataProcessingPage', { datapackAddonProduct: pack });
  }

  return (
    <>
      <Card>
        <CardLineItem
          iconRef="tarvel"
          label={pack.info?.title ?? AppTexts.ADD_DATA_Fallback_PackTitle}
          amount={formatPrice(pack.price)}
        />
        <CardTextItem text={pack.info?.text ?? AppTexts.ADD_DATA_Fallback_PackDesc} />
      </Card>
      <SectionTitle>{AppTexts.ADD_DATA_PaymentSection}</SectionTitle>
      <BillingInfoCard navigation={navigation} showHeader={false} />
      <Card>
        <CardLineItem iconRef="wallet" label={AppTexts.BIP_WalletTitle} amount={formatPrice(wallet)} />
      </Card>
      <StyledText style={styles.note}>{AppTexts.ADD_DATA_UnlimitedInfo}</StyledText>
      <PurchaseFooter
        testID="add-data-footer"
        price={price}
        priceInfo={AppTexts.BSF_PriceToday}
        hidePromotionalText
        forceHideBackButton
        label={AppTexts.ADD_DATA_NextButton}
        onPay={pay}
      />
    </>
  );
}

const styles = StyleSheet.create({
  note: { ...TextStyles.small, marginTop: 10, paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE },
});
