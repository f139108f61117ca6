import { AppTexts } from '../../base/AppTexts';
import { page } from '../../navigator/navigators';
import { IDDPurchaseProcessingPage } from './addOns/IDDPurchaseProcessingPage';
import { IDDPurchaseSummaryPage } from './addOns/IDDPurchaseSummaryPage';
import { IDDRemoveModalPage } from './addOns/IDDRemoveModalPage';
import { BillingInfoPage } from './billing/BillingInfoPage';
import { PaymentRetryProcessingPage } from './billing/PaymentRetryProcessingPage';
import { AddDataModalPage } from './data/AddDataModalPage';
import { AddDataProcessingPage } from './data/AddDataProcessingPage';
import { BillingHistoryFilterPage } from './history/BillingHistoryFilterPage';
import { BillingHistoryListPage } from './history/BillingHistoryListPage';
import { BillingHistoryViewInvoicePage } from './history/BillingHistoryViewInvoicePage';
import { BlockSIMModalPage } from './pause/BlockSIMModalPage';
import { PlanPauseModalPage } from './pause/PlanPauseModalPage';
import { PlanProductPage } from './pause/PlanProductPage';
import { PlanResumeModalPage } from './pause/PlanResumeModalPage';
import { ServiceCancelModalPage } from './pause/ServiceCancelModalPage';
import { ActivateVoicemailDurationPage } from './phone/ActivateVoicemailDurationPage';
import { AllCallsSettingsPage } from './phone/AllCallsSettingsPage';
import { BusyCallsSettingsPage } from './phone/BusyCallsSettingsPage';
import { ForwardingNumberPage } from './phone/ForwardingNumberPage';
import { PhoneServicePage } from './phone/PhoneServicePage';
import { UnansweredCallsSettingsPage } from './phone/UnansweredCallsSettingsPage';
import { UnreachableCallsSettingsPage } from './phone/UnreachableCallsSettingsPage';
import { VoicemailForwardingPage } from './phone/VoicemailForwardingPage';
import { ChangePlanCarouselPage } from './renewal/ChangePlanCarouselPage';
import { ChangePlanProcessingPage } from './renewal/ChangePlanProcessingPage';
import { ChangePlanSummaryPage } from './renewal/ChangePlanSummaryPage';
import { ConfirmCancelScheduledPlanPage } from './renewal/ConfirmCancelScheduledPlanPage';
import { NewPlanAvailablePage } from './renewal/NewPlanAvailablePage';
import { ProcessCancelScheduledPlanPage } from './renewal/ProcessCancelScheduledPlanPage';
import { PlanRepurchaseProcessingPage } from './restart/PlanRepurchaseProcessingPage';
import { PlanRepurchaseSummaryPage } from './restart/PlanRepurchaseSummaryPage';
import { IntlRoamingInfoModalPage } from './roaming/IntlRoamingInfoModalPage';
import { IntlRoamingProductPage } from './roaming/IntlRoamingProductPage';
import { IntlRoamingPurchaseProcessingPage } from './roaming/IntlRoamingPurchaseProcessingPage';
import { IntlRoamingPurchaseSummaryPage } from './roaming/IntlRoamingPurchaseSummaryPage';
import { BuySwitchPlanSummaryPage } from './upgrade/BuySwitchPlanSummaryPage';
import { ProcessChangePlanModalPage } from './upgrade/ProcessChangePlanModalPage';
import { UpgradePlanPage } from './upgrade/UpgradePlanPage';

/** Where the pages of this flow lie. */
export const serviceRoutes = {
  /** Under the header of the home. */
  home: {
    PlanRepurchaseSummaryPage: page(() => PlanRepurchaseSummaryPage, {
      initialParams: { navbarTitle: AppTexts.PRSP_NavbarTitle_restart },
    }),
    ChangePlanCarouselPage: page(() => ChangePlanCarouselPage, {
      initialParams: { navbarTitle: AppTexts.CPCP_NavbarTitle },
    }),
    ChangePlanSummaryPage: page(() => ChangePlanSummaryPage, {
      initialParams: { navbarTitle: AppTexts.CPLSP_NavbarTitle_purchase },
    }),
    BuySwitchPlanSummaryPage: page(() => BuySwitchPlanSummaryPage, { initialParams: { navToEditPlanPage: true } }),
    IDDPurchaseSummaryPage: page(() => IDDPurchaseSummaryPage, {
      initialParams: { navbarTitle: AppTexts.IDDPSP_NavbarTitle },
    }),
    IntlRoamingPurchaseSummaryPage: page(() => IntlRoamingPurchaseSummaryPage, {
      initialParams: { navbarTitle: AppTexts.IRPSP_NavbarTitle },
    }),
    PlanProductPage: page(() => PlanProductPage, { initialParams: { navbarTitle: AppTexts.PPP_NavbarTitle } }),
    IntlRoamingProductPage: page(() => IntlRoamingProductPage, {
      initialParams: { navbarTitle: AppTexts.IRPP_NavbarTitle },
    }),
    BillingInfoPage: page(() => BillingInfoPage, { initialParams: { navbarTitle: AppTexts.BIP_NavbarTitle } }),
    BillingHistoryListPage: page(() => BillingHistoryListPage, {
      initialParams: { navbarTitle: AppTexts.BHLP_NavbarTitle },
    }),
    PhoneServicePage: page(() => PhoneServicePage, { initialParams: { navbarTitle: AppTexts.PSP_NavbarTitle } }),
    VoicemailForwardingPage: page(() => VoicemailForwardingPage, {
      initialParams: { navbarTitle: AppTexts.VFP_NavbarTitle },
    }),
    AllCallsSettingsPage: page(() => AllCallsSettingsPage, {
      initialParams: { navbarTitle: AppTexts.ACSP_NavbarTitle },
    }),
    UnansweredCallsSettingsPage: page(() => UnansweredCallsSettingsPage, {
      initialParams: { navbarTitle: AppTexts.UCSP_NavbarTitle },
    }),
    UnreachableCallsSettingsPage: page(() => UnreachableCallsSettingsPage, {
      initialParams: { navbarTitle: AppTexts.UrCSP_NavbarTitle },
    }),
    BusyCallsSettingsPage: page(() => BusyCallsSettingsPage, {
      initialParams: { navbarTitle: AppTexts.BCSP_NavbarTitle },
    }),
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    IDDPurchaseProcessingPage: page(() => IDDPurchaseProcessingPage),
    IntlRoamingPurchaseProcessingPage: page(() => IntlRoamingPurchaseProcessingPage),
    PlanRepurchaseProcessingPage: page(() => PlanRepurchaseProcessingPage),
    PaymentRetryProcessingPage: page(() => PaymentRetryProcessingPage),
    BillingHistoryFilterPage: page(() => BillingHistoryFilterPage),
    BillingHistoryViewInvoicePage: page(() => BillingHistoryViewInvoicePage),
    ChangePlanProcessingPage: page(() => ChangePlanProcessingPage),
  },
  /** Over everything. */
  overAll: {
    UpgradePlanPage: page(() => UpgradePlanPage),
    IntlRoamingInfoModalPage: page(() => IntlRoamingInfoModalPage),
    IDDRemoveModalPage: page(() => IDDRemoveModalPage),
    PlanResumeModalPage: page(() => PlanResumeModalPage),
    PlanPauseModalPage: page(() => PlanPauseModalPage),
    ServiceCancelModalPage: page(() => ServiceCancelModalPage),
    BlockSIMModalPage: page(() => BlockSIMModalPage),
    NewPlanAvailablePage: page(() => NewPlanAvailablePage),
    ForwardingNumberPage: page(() => ForwardingNumberPage),
    ActivateVoicemailDurationPage: page(() => ActivateVoicemailDurationPage),
    AddDataModalPage: page(() => AddDataModalPage),
    AddDataProcessingPage: page(() => AddDataProcessingPage),
    ProcessChangePlanModalPage: page(() => ProcessChangePlanModalPage),
    ConfirmCancelScheduledPlanPage: page(() => ConfirmCancelScheduledPlanPage),
    ProcessCancelScheduledPlanPage: page(() => ProcessCancelScheduledPlanPage),
  },
};
