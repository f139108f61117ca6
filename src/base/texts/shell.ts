/** Start, status and information pages. */
export const shell = {
  // LoadingModal
  LM_Icon: 'tarvel',
  LM_Title: 'Doing a thing...',
  LM_Subtitle: 'Please wait a moment',

  // ErrorModalPage
  EMP_Title: 'Oh dear...',
  EMP_Subtitle: 'Sorry, we’re having some technical issues. Please try again later.',

  // NoNetworkModalPage
  NNMP_Title: 'No network.',
  NNMP_Title_Subtitle:
    'The app is not able to connect to the internet. Please check your connection or try again later.',

  // ESIMInfoPage
  ESIP_Title: 'Setting up your eSIM',

  // SimCardInputPage, SimCardEnterPage
  SCIP_Title: 'Enter SIM number',
  SCIP_Subtitle: "You'll find the {{size}} digits above the barcode on your SIM.",
  SCIP_Subtitle_Retail: "You'll find the {{size}} digits under the barcode on your SIM.",
  SCIP_Placeholder: 'SIM Number',
  SCIP_NextButton: 'Activate SIM',
  SCIP_NextButton_Retail: 'Confirm',
  SCIP_ValidMessage: 'Looking good!',
  SCIP_InvalidMessage: 'Please enter a valid SIM number',
  SCIP_OnlineModal: {
    Title: 'Your SIM card was ordered online',
    Subtitle:
      "You'll need to log in with the email address and password you used when you signed up to tarvel to continue activating your SIM.",
    PrimaryButton: 'Log in',
  },
  SCIP_RetailBlocked: {
    Title: 'SIM card is still locked',
    Subtitle:
      '<b>Your SIM card needs to be unlocked</b> at the location of where you purchased it. Please take your SIM card and receipt back to the store to get it activated before trying again.',
    PrimaryButton: 'Okay',
  },
  SCIP_Incorrect: {
    Title: 'Incorrect SIM',
    Subtitle:
      'The SIM number you entered was incorrect. Please check the number <b>{{msisdn}}</b> against the number on your tarvel SIM card and try again.',
    PrimaryButton: 'Try again',
  },

  // IntlRoamingProductPage
  IRPP_NavbarTitle: 'International Roaming',

  // BillingHistoryListPage
  BHLP_NavbarTitle: 'Billing history',

  // VoicemailForwardingPage
  VFP_NavbarTitle: 'Voicemail & Call forwarding',

  // AllCallsSettingsPage
  ACSP_NavbarTitle: 'All calls',

  // UnansweredCallsSettingsPage
  UCSP_NavbarTitle: 'Unanswered calls',

  // UnreachableCallsSettingsPage
  UrCSP_NavbarTitle: 'Unreachable calls',

  // BusyCallsSettingsPage
  BCSP_NavbarTitle: 'When busy',
};
