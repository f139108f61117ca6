/** The cards of all flows. */
export const cards = {
  // PlanSummaryList: the priced rows of every summary
  PS_SectionTitle_monthly: 'Your monthly total',
  PS_SectionTitle_today: 'Your total today',
  PS_AddPromoButton: 'Add Promo or Referral Code',
  PS_WalletCredits: 'Your tarvel wallet (credits)',
  PS_KeepNumber: 'Switch number {{{number}}}',
  PS_NewNumber: 'New mobile number',
  PS_eSIM: 'eSIM',
  PS_Total: 'Total',

  // CardAddOn
  CAO_AddButton: 'Add',

  // CardSIMType, and wherever else a SIM type is named
  CSC_Icon: {
    ESIM: 'esim',
    PHYSICAL: 'sim',
  },
  CSC_Title: {
    ESIM: 'eSIM',
    PHYSICAL: 'Physical SIM',
    RETAIL: 'I already have a tarvel SIM card',
  },
  CSC_Description: {
    ESIM: 'Switch in minutes by downloading a digital 5G eSIM directly onto your device and connect without needing to wait for a physical SIM card to be delivered.',
    PHYSICAL: 'It will take about 1-3 business days to arrive and will require a delivery address.',
    RETAIL: 'You need to activate your tarvel SIM before you can continue signing up.',
  },
  CSC_Change_to: {
    PHYSICAL: 'I’d prefer eSIM',
    ESIM: 'I’d prefer a physical SIM',
  },

  // ESIMCompatibilityBanner
  ECB_Compatible: 'Your device is eSIM compatible',
  ECB_NotCompatible: 'Your device is not eSIM compatible',
  ECB_NotCompatible_expanded: 'You can still purchase an eSIM, but will need to set it up on a compatible device.',

  // CardTracker: the way of the SIM card to the customer
  CT_Title: 'SIM card tracker',
  CT_Subtitle: 'Expected delivery {{{eta}}}',
  CT_Ordered: 'Ordered',
  CT_OnItsWay: 'On its way',
  CT_Arriving: 'Arriving',
  CT_Arrived: 'Delivered',
  CT_TrackSoon: 'Track me soon',
  CT_TrackDelivery: 'Track delivery',
  CT_Delivered: 'Delivered',
  CT_Warning: 'Complete the verification tasks before inserting your new tarvel SIM into your phone.',

  // WifiTracker
  WT_Title_online: 'Stay online!',
  WT_Subtitle_online: 'You must stay connected to Wi-Fi during these steps.',
  WT_Title_offline: 'You’re offline!',
  WT_Subtitle_offline: 'Please connect to Wi-Fi for these steps.',

  // PlanCard, CardCurrentPlan
  PC_Expired: '(EXPIRED)',
  PC_RestartPlan: 'Re-start my subscription',
  PC_RemovePause: 'Cancel your pause',
  PC_RepurchasePlan: 'Re-purchase my subscription',
  PC_PlanScheduledPause: 'Your subscription has been scheduled to pause today',
  PC_PlanWillPause: 'Your subscription has been scheduled to pause ',
  PC_PlanWillCancel: 'Your subscription has been scheduled to cancel',
  PC_PlanPaused: 'Your subscription is paused',
  PC_PlanPausedRestart: 'Reactivate plan',
  PC_PlanExpired: 'Your subscription is no longer active',
  PC_PlanExpiredPayment: 'Your payment failed',
  PC_PlanWillRenew: 'Plan renews ',

  // CardScheduledPlan
  CSP_Label: 'You’re scheduled to switch to the {{dataInclusion}}/${{price}} plan {{daysLeft}}',
  CSP_ButtonLabel: 'Cancel',

  // BillingInfoCard
  BIC_ReviewPayNow: 'Review and pay now',
  BIC_UpdateRetry: 'Update and retry payment',
  BIC_BillingInfo: 'Billing info',
  BIC_ChangePayment: 'Change payment method',
  BIC_AddPayment: 'Add A Payment Method',
  BIC_NoPaymentMethod: 'No payment method on record',

  // BillingInfoCardHeader
  BICH_Default: 'Next automatic payment:',
  BICH_PaymentHoliday: 'Payment failed on:',
  BICH_Suspended: 'Your subscription has been suspended',
  BICH_SuspendedPause: 'Your subscription has been paused',
  BICH_ScheduledPause: 'Your subscription will be paused on:',
  BICH_ScheduledSuspend: 'Your subscription will be cancelled on:',

  // CardCreditCardItem
  CCCI_SectionTitle: 'Payment method',
  CCCI_PaymentNote: 'Make sure your payment method is up to date and ready for the purchase.',
  CCCI_ExpiredNote: 'Your credit card has expired, please update your payment details now.',
  CCCI_ExpiredProductNote: 'Your credit card has expired, please update Payment method to purchase this product.',

  // CardImpactStats
  CIS_MyStatLabel: 'trees planted on your behalf',
  CIS_MyStatCounting: '(and counting...)',
  CIS_TotalStatLabel: 'donated in total',
  CIS_FooterLabel: 'Track the tarvel impact',

  // CardDonateData
  CDD_Title: 'Donate data and grow your forest!',
  CDD_Subtitle: "We'll plant one extra tree every time you donate 20GB from your data bank.",

  // CardSMS
  CS_Button: 'Get in touch',
};
