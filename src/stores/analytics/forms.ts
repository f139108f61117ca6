/** The forms that customers are followed through, by the names sent to the analytics service. */
export const FormsNamesEnum = {
  APP_BUY: 'app_buy',
  APP_ACTIVATE_RETAIL_SIM: 'app_activate_retail_sim',
  APP_ACTIVATION__SCAN_SIM: 'app_scan_sim_activation',
  APP_PORTING__PREVIOUS_PROVIDER: 'app_previous_provider_porting',
  APP_PORTING__SCAN_SIM: 'app_scan_sim_porting',
  APP_PORTING__START_SWITCH: 'app_start_switch_porting',
  APP_BUY_NEW_PLAN: 'app_buy_new_plan',
  APP_BUY_RESTART_PLAN: 'app_buy_restart_plan',
  APP_BUY_IDD: 'app_buy_idd',
  APP_BUY_ROAMING: 'app_buy_roaming',
  APP_BUY_CHANGE_PLAN: 'app_buy_change_plan',
  APP_BUY_ADD_DATA: 'app_buy_add_data',
} as const;
/**
 * A union of the values, not of the keys: 'app_buy' is a FormName, 'APP_BUY' is not. It rests on
 * the "as const" above, without which it would widen to string and a misspelt name would compile.
 * A new entry in the object joins the union by itself.
 */
export type FormName = (typeof FormsNamesEnum)[keyof typeof FormsNamesEnum];

/** A form that starts and advances as the customer moves between pages. One without a name belongs to whatever form is current. */
type FormDef = { name?: FormName; startRoute?: string; routes: string[] };

/**
 * followNavigation takes the first entry whose routes hold the new route, so a route listed twice
 * would count for the earlier entry alone. A startRoute must also stand in its own routes, because
 * the start is looked at after the entry has matched. For example, IDDPurchaseSummaryPage logs a
 * start and then a step, while IDDPurchaseProcessingPage logs just a step. Entries without a
 * startRoute log steps but no start from navigation. A route in no entry ends the current form,
 * unless that page has just logged a step of its own.
 */
export const FormDefs: FormDef[] = [
  {
    name: FormsNamesEnum.APP_BUY,
    startRoute: 'ChoosePlanPage',
    routes: [
      'ChoosePlanPage',
      'BuyPlanSummaryPage',
      'BuyEmailPage',
      'BuySwitchingPage',
      'BuyCurrentNumberPage',
      'BuyFirstNamePage',
      'BuyLastNamePage',
      'BuyDOBPage',
      'BuyPasswordPage',
      'BuyResidentialAddressPage',
      'BuyConfirmResidentialAddressPage',
      'BuyDeliveryAddressPage',
      'BuyConfirmDeliveryAddressPage',
      'BuyDeliveryMethodPage',
      'BuyPaymentMethodPage',
      'PaymentMethodPage',
      'BuyCreditCardDetailPage',
      'BuySummaryPage',
      'BuyProcessingPage',
      'BuyEmailUpdatePage',
      'BuyEmailUpdatedConfirmationPage',
    ],
  },
  {
    name: FormsNamesEnum.APP_PORTING__PREVIOUS_PROVIDER,
    routes: ['ActivatePlanTypePage', 'ActivateAccountIDPage', 'ActivateAccountDOBPage'],
  },
  { routes: ['SimCardScanPage', 'SimCardInputPage', 'NewNumberActivationInProgress'] },
  {
    name: FormsNamesEnum.APP_BUY_NEW_PLAN,
    startRoute: 'PlanRepurchaseSummaryPage',
    routes: ['PlanRepurchaseSummaryPage', 'PlanRepurchaseProcessingPage'],
  },
  {
    name: FormsNamesEnum.APP_BUY_IDD,
    startRoute: 'IDDPurchaseSummaryPage',
    routes: ['IDDPurchaseSummaryPage', 'IDDPurchaseProcessingPage'],
  },
  {
    name: FormsNamesEnum.APP_BUY_ROAMING,
    startRoute: 'IntlRoamingPurchaseSummaryPage',
    routes: ['IntlRoamingPurchaseSummaryPage', 'IntlRoamingPurchaseProcessingPage'],
  },
];

/** How the steps of buying are called; pages without an entry are no step. */
export const BuyPageNameMapping: Partial<Record<string, string>> = {
  BuyPlanSummaryPage: 'Subscription Summary',
  BuyEmailPage: 'Email',
  BuySwitchingPage: "Let's talk numbers",
  BuyCurrentNumberPage: "What's your number?",
  BuyFirstNamePage: 'Your first name',
  BuyLastNamePage: 'Your last name',
  BuyDOBPage: 'Your date of birth',
  BuyPasswordPage: 'Create password',
  BuyResidentialAddressPage: 'Home address',
  BuyDeliveryAddressPage: 'Delivery address',
  PaymentMethodPage: 'Payment options',
  BuyCreditCardDetailPage: 'Payment details - credit card',
  BuySummaryPage: 'Nearly done',
  BuyProcessingPage: 'Processing',
};
