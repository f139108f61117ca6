/*
 * Offers two ways to pay, by card or by the wallet that belongs to the phone's platform. The card
 * option leads on to the card page. The wallet option fetches a payment token and shows the Apple
 * Pay view on iOS, but writes nothing to the order and opens no further page.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { braintreeDataProvider } from '../../../client/braintree';
import { usePaymentDataProvider } from '../../../client/dataProviders/usePaymentDataProvider';
import { useSDKContext } from '../../../client/SDKContext';
import { platform } from '../../../native/device';
import { CardOption } from '../../../ui/cards/CardOption';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/**
 * The keys are the values of platform, which picks the entry directly, so a further platform would
 * need an entry here.
 */
const wallets = {
  ios: { title: AppTexts.BPMP_AppleTitle, text: AppTexts.BPMP_AppleText, buttonLabel: AppTexts.BPMP_AppleButton },
  android: {
    title: AppTexts.BPMP_GoogleTitle,
    text: AppTexts.BPMP_GoogleText,
    buttonLabel: AppTexts.BPMP_GoogleButton,
  },
};

/** The payment choice of test builds that try the phone's wallet. */
export function BuyPaymentMethodPage() {
  const navigation = useAppNavigation();
  const { clientRef } = useSDKContext('clientRef');
  const { getPaymentToken } = usePaymentDataProvider(clientRef);

  /** Only prepares the gateway, and that on iPhones alone: no wallet pays yet. */
  async function tryWallet() {
    // On Android this is false without a token being requested, so the next line does nothing
    // there. An empty token on iOS ends the attempt in the same way.
    const token = platform === 'ios' && (await getPaymentToken());
    if (token) await braintreeDataProvider(clientRef.current.halmHttpClient).showApplePayView(token);
  }

  return (
    <NavBarLayout testID="buy-payment-options" insetForFixedNavBar>
      <ComponentLayout
        title={AppTexts.BPMP_Title}
        subtitle={AppTexts.BPMP_Subtitle}
        footer={AppTexts.BPMP_Footer}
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
        <CardOption testID="buy-pay-by-wallet" {...wallets[platform]} onPress={tryWallet} />
      </ComponentLayout>
    </NavBarLayout>
  );
}
