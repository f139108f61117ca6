import { AppTexts } from '../../base/AppTexts';
import { page } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { IDDPurchaseProcessingPage } from './addOns/IDDPurchaseProcessingPage';
import { IDDPurchaseSummaryPage } from './addOns/IDDPurchaseSummaryPage';
import { IDDRemoveModalPage } from './addOns/IDDRemoveModalPage';
import { BillingInfoPage } from './billing/BillingInfoPage';
import { PaymentRetryProcessingPage } from './billing/PaymentRetryProcessingPage';
import { AddDataModalPage } from './data/AddDataModalPage';
import { AddDataProcessingPage } from './data/AddDataProcessingPage';

/** Where the pages of this flow lie. */
export const serviceRoutes = {
  /** Under the header of the home. */
  home: {
    PlanRepurchaseSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PRSP_NavbarTitle_restart } },
    ChangePlanCarouselPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.CPCP_NavbarTitle } },
    ChangePlanSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.CPLSP_NavbarTitle_purchase } },
    BuySwitchPlanSummaryPage: { ...notBuilt, initialParams: { navToEditPlanPage: true } },
    IDDPurchaseSummaryPage: page(() => IDDPurchaseSummaryPage, {
      initialParams: { navbarTitle: AppTexts.IDDPSP_NavbarTitle },
    }),
    IntlRoamingPurchaseSummaryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.IRPSP_NavbarTitle } },
    PlanProductPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PPP_NavbarTitle } },
    IntlRoamingProductPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.IRPP_NavbarTitle } },
    BillingInfoPage: page(() => BillingInfoPage, { initialParams: { navbarTitle: AppTexts.BIP_NavbarTitle } }),
    BillingHistoryListPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.BHLP_NavbarTitle } },
    PhoneServicePage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.PSP_NavbarTitle } },
    VoicemailForwardingPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.VFP_NavbarTitle } },
    AllCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.ACSP_NavbarTitle } },
    UnansweredCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UCSP_NavbarTitle } },
    UnreachableCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UrCSP_NavbarTitle } },
    BusyCallsSettingsPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.BCSP_NavbarTitle } },
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    IDDPurchaseProcessingPage: page(() => IDDPurchaseProcessingPage),
    IntlRoamingPurchaseProcessingPage: notBuilt,
    PlanRepurchaseProcessingPage: notBuilt,
    PaymentRetryProcessingPage: page(() => PaymentRetryProcessingPage),
    BillingHistoryFilterPage: notBuilt,
    BillingHistoryViewInvoicePage: notBuilt,
    ChangePlanProcessingPage: notBuilt,
  },
  /** Over everything. */
  overAll: {
    UpgradePlanPage: notBuilt,
    IntlRoamingInfoModalPage: notBuilt,
    IDDRemoveModalPage: page(() => IDDRemoveModalPage),
    PlanResumeModalPage: notBuilt,
    PlanPauseModalPage: notBuilt,
    ServiceCancelModalPage: notBuilt,
    BlockSIMModalPage: notBuilt,
    NewPlanAvailablePage: notBuilt,
    ForwardingNumberPage: notBuilt,
    ActivateVoicemailDurationPage: notBuilt,
    AddDataModalPage: page(() => AddDataModalPage),
    AddDataProcessingPage: page(() => AddDataProcessingPage),
    ProcessChangePlanModalPage: notBuilt,
    ConfirmCancelScheduledPlanPage: notBuilt,
    ProcessCancelScheduledPlanPage: notBuilt,
  },
};
