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

  // LegalPage; other pages with text from the content service say the same while it loads or fails
  'LP_terms-and-conditions': 'Terms & Conditions',
  'LP_critical-information-summary': 'Critical Information Summary',
  'LP_privacy-policy': 'Privacy policy',
  LP_ErrorMessage: 'Could not find this content at the moment.\nPlease try again later.',
  LP_Loading: 'Doing a thing...',

  // ESIMInfoPage
  ESIP_Title: 'Setting up your eSIM',
};
