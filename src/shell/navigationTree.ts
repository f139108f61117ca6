import { AppTexts } from '../base/AppTexts';
import { ChangePasswordStack } from '../flows/account/ChangePasswordStack';
import { ChangePaymentMethodStack } from '../flows/account/ChangePaymentMethodStack';
import { OTPCodeInputModalPage } from '../flows/account/code/OTPCodeInputModalPage';
import { ActivateEmailVerifiedPage } from '../flows/account/email/ActivateEmailVerifiedPage';
import { UseEmailVerifiedPage } from '../flows/account/email/UseEmailVerifiedPage';
import { LoginStack } from '../flows/account/LoginStack';
import { PromoCodeStack } from '../flows/account/PromoCodeStack';
import { SecurityPage } from '../flows/account/pin/SecurityPage';
import { ResetPasswordNewPasswordStack } from '../flows/account/ResetPasswordNewPasswordStack';
import { SetPINCodeStack } from '../flows/account/SetPINCodeStack';
import { UpdateEmailStack } from '../flows/account/UpdateEmailStack';
import { VerifyEmailStack } from '../flows/account/VerifyEmailStack';
import { ActivatePlanTypeStack } from '../flows/activation/ActivatePlanTypeStack';
import { ActivateSimCardStack } from '../flows/activation/ActivateSimCardStack';
import { ChangeOrderStack } from '../flows/activation/ChangeOrderStack';
import { ESIMSetupStack } from '../flows/activation/ESIMSetupStack';
import { ReviewProviderInfoStack } from '../flows/activation/ReviewProviderInfoStack';
import { SIMSwapStack } from '../flows/activation/SIMSwapStack';
import { SimCardInfoPage } from '../flows/activation/sim/SimCardInfoPage';
import { BuyStack } from '../flows/buy/BuyStack';
import { EditDOBPage } from '../flows/buy/details/EditDOBPage';
import { EditEmailPage } from '../flows/buy/details/EditEmailPage';
import { EditMobileNumberPage } from '../flows/buy/details/EditMobileNumberPage';
import { EditPreferredNamePage } from '../flows/buy/details/EditPreferredNamePage';
import { EditCreditCardDetailsPage } from '../flows/buy/payment/EditCreditCardDetailsPage';
import { EditPlanPage } from '../flows/buy/plan/EditPlanPage';
import { SIMTypeStack } from '../flows/buy/SIMTypeStack';
import { AddressInputStack } from '../flows/common/address/AddressInputStack';
import { DynamicListSelectPage } from '../flows/common/address/DynamicListSelectPage';
import { HomeBottomTabNavigator } from '../flows/home/HomeBottomTabNavigator';
import { DriversLicenceStack } from '../flows/verify-id/DriversLicenceStack';
import { ForeignPassportStack } from '../flows/verify-id/ForeignPassportStack';
import { ManualUploadStack } from '../flows/verify-id/ManualUploadStack';
import { MedicareStack } from '../flows/verify-id/MedicareStack';
import { PassportStack } from '../flows/verify-id/PassportStack';
import { VerifyIdStack } from '../flows/verify-id/VerifyIdStack';
import { createStack, createSwitch, page } from '../navigator/navigators';
import { notBuilt } from '../navigator/notBuilt';
import { homeStackTransitionConfig, modalStackTransitionConfig } from '../navigator/transitions';
import { BackgroundColorEnum } from '../ui/background/positions';
import { DebugPage } from './devtools/DebugPage';
import { DeviceInfoPage } from './devtools/DeviceInfoPage';
import { homeHeaderLayout } from './header/homeHeaderLayout';
import { ArticlePage } from './pages/ArticlePage';
import { BraintreePage } from './pages/BraintreePage';
import { DynamicListPage } from './pages/DynamicListPage';
import { DynamicModalStack } from './pages/DynamicModalStack';
import { DynamicWebViewPage } from './pages/DynamicWebViewPage';
import { ErrorModalPage } from './pages/ErrorModalPage';
import { ESIMInfoPage } from './pages/ESIMInfoPage';
import { FAQPage } from './pages/FAQPage';
import { IntroPage } from './pages/IntroPage';
import { LegalPage } from './pages/LegalPage';
import { LoadingModal } from './pages/LoadingModal';
import { NoNetworkModalPage } from './pages/NoNetworkModalPage';
import { SIMInfoPage } from './pages/SIMInfoPage';

/** The pages of the signed-in area, under one header. */
const HomeStack = createStack({
  layout: homeHeaderLayout,
  screenOptions: homeStackTransitionConfig,
  screens: {
    HomeBottomTabNavigator,
    ActivatePlanTypeStack,
    ActivateSimCardStack: { screen: ActivateSimCardStack, options: { headerTransparent: true } },
    ReviewProviderInfoStack,
    ChangePasswordStack,
    ChangePaymentMethodStack,
    PlanRepurchaseSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PRSP_NavbarTitle_restart } },
    ChangePlanCarouselPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.CPCP_NavbarTitle } },
    ChangePlanSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.CPLSP_NavbarTitle_purchase } },
    BuySwitchPlanSummaryPage: { ...notBuilt, initialParams: { navToEditPlanPage: true } },
    UsageHistoryGraphPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UHGP_NavbarTitle } },
    IDDPurchaseSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.IDDPSP_NavbarTitle } },
    IntlRoamingPurchaseSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.IRPSP_NavbarTitle } },
    PlanProductPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PPP_NavbarTitle } },
    IntlRoamingProductPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.IRPP_NavbarTitle } },
    BillingInfoPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.BIP_NavbarTitle } },
    BillingHistoryListPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.BHLP_NavbarTitle } },
    ProfilePage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PP_NavbarTitle } },
    PhoneServicePage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PSP_NavbarTitle } },
    NotificationsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.NP_NavbarTitle } },
    SecurityPage: page(() => SecurityPage, { initialParams: { navbarTitle: AppTexts.SP_NavbarTitle } }),
    ReferFriendPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.RFP_NavbarTitle } },
    WalletHistoryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.WHP_NavbarTitle } },
    VoicemailForwardingPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.VFP_NavbarTitle } },
    AllCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.ACSP_NavbarTitle } },
    UnansweredCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UCSP_NavbarTitle } },
    UnreachableCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UrCSP_NavbarTitle } },
    BusyCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.BCSP_NavbarTitle } },
    DonateDataPage: { ...notBuilt, initialParams: { backgroundColor: BackgroundColorEnum.GREEN } },
  },
});

/** The signed-in area, and the pages that cover its header. */
const HomeModalStack = createStack({
  screenOptions: homeStackTransitionConfig,
  screens: {
    HomeStack,
    IDDPurchaseProcessingPage: notBuilt,
    IntlRoamingPurchaseProcessingPage: notBuilt,
    PlanRepurchaseProcessingPage: notBuilt,
    PaymentRetryProcessingPage: notBuilt,
    UsageHistoryFilterPage: notBuilt,
    BillingHistoryFilterPage: notBuilt,
    BillingHistoryViewInvoicePage: notBuilt,
    ChangePaymentMethodSuccessPage: notBuilt,
    PayPalSuccessPage: notBuilt,
    ChangePaymentMethodFailedPage: notBuilt,
    ChangePasswordSuccessPage: notBuilt,
    ChangePasswordFailurePage: notBuilt,
    ChangePlanProcessingPage: notBuilt,
  },
});

/** Start, sign-in, buying and the signed-in area: one at a time. */
const SwitchNavigator = createSwitch({
  screens: { IntroPage: page(() => IntroPage), LoginStack, BuyStack, HomeModalStack },
});

/**
 * The outermost navigator: everything else opens over the switch.
 * Names that lie in several closed stacks open in the first of them, so the order matters (`VerifyIdStack` before the documents).
 */
export const RootModalStack = createStack({
  screenOptions: modalStackTransitionConfig,
  screens: {
    SwitchNavigator,
    // Generic
    DynamicModalStack,
    DynamicListPage: page(() => DynamicListPage),
    // Status
    ErrorModalPage: page(() => ErrorModalPage),
    NoNetworkModalPage: page(() => NoNetworkModalPage),
    LoadingModal: page(() => LoadingModal),
    // Information
    LegalPage: page(() => LegalPage),
    SIMInfoPage: page(() => SIMInfoPage),
    ESIMInfoPage: page(() => ESIMInfoPage),
    ArticlePage: page(() => ArticlePage),
    FAQPage: page(() => FAQPage),
    DynamicWebViewPage: page(() => DynamicWebViewPage),
    BraintreePage: page(() => BraintreePage),
    // Developer tools
    DebugPage: page(() => DebugPage),
    DeviceInfoPage: page(() => DeviceInfoPage),
    // Buy
    AddressInputStack,
    SIMTypeStack,
    DynamicListSelectPage: page(() => DynamicListSelectPage),
    EditMobileNumberPage: page(() => EditMobileNumberPage),
    EditEmailPage: page(() => EditEmailPage),
    EditDOBPage: page(() => EditDOBPage),
    EditCreditCardDetailsPage: page(() => EditCreditCardDetailsPage),
    EditPlanPage: page(() => EditPlanPage),
    EditPreferredNamePage: page(() => EditPreferredNamePage),
    // Activation and SIM
    ESIMSetupStack,
    ChangeOrderStack,
    SIMSwapStack,
    ActivateStartSwitchPage: notBuilt,
    ActivateEmailVerifiedPage: page(() => ActivateEmailVerifiedPage),
    ESIMNotCompatiblePage: notBuilt,
    WifiAlertPage: notBuilt,
    CancelESIMSwapPage: notBuilt,
    RemovePlasticSIMPage: notBuilt,
    SIMSwitchPage: notBuilt,
    SimCardInfoPage: page(() => SimCardInfoPage),
    // Identity check
    VerifyIdStack,
    DriversLicenceStack,
    ForeignPassportStack,
    MedicareStack,
    PassportStack,
    ManualUploadStack,
    // Home
    PushNotificationPage: notBuilt,
    DonateDataModalPage: notBuilt,
    // Plans, add-ons and billing
    UpgradePlanPage: notBuilt,
    IntlRoamingInfoModalPage: notBuilt,
    IDDRemoveModalPage: notBuilt,
    PlanResumeModalPage: notBuilt,
    PlanPauseModalPage: notBuilt,
    ServiceCancelModalPage: notBuilt,
    BlockSIMModalPage: notBuilt,
    NewPlanAvailablePage: notBuilt,
    ForwardingNumberPage: notBuilt,
    ActivateVoicemailDurationPage: notBuilt,
    AddDataModalPage: notBuilt,
    AddDataProcessingPage: notBuilt,
    ProcessChangePlanModalPage: notBuilt,
    ConfirmCancelScheduledPlanPage: notBuilt,
    ProcessCancelScheduledPlanPage: notBuilt,
    // Account and security
    PromoCodeStack,
    VerifyEmailStack,
    SetPINCodeStack,
    UpdateEmailStack,
    ResetPasswordNewPasswordStack,
    UseEmailVerifiedPage: page(() => UseEmailVerifiedPage),
    OTPCodeInputModalPage: page(() => OTPCodeInputModalPage),
  },
});
