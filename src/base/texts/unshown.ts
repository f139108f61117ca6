/**
 * Holds one flat object of texts keyed by page prefix, with SCP_ErrorModal as its one nested
 * group. The sentence in this constant serves five consent labels, for names and dates of birth,
 * so an edit here changes all five; DLNP_ConsentLabel in verifyId.ts spells out the same sentence
 * for itself and doesn't follow. One prefix can be split between the two objects: DLSP_EditButton
 * is here, DLSP_Title there. Some keys hold null instead of a string, so code that reads a value
 * must allow for both. Names in double or triple braces, such as email or date, are places for
 * values to be filled in.
 */
const accountFollowsDocument =
  'By clicking Next I confirm that my account information details will be updated to match the details shown above.';

/** Texts that no page shows: changing one changes nothing for customers. */
export const unshown = {
  // Account
  LP_EmailPlaceholder: 'Email address',
  RPNPP_Label: 'Password',
  RPNPP_Placeholder: 'Password',
  EUCP_BP_Title: 'Check your email',
  EUCP_BP_Subtitle:
    "We’ve sent an email to <b>{{email}}</b>.\nFor your new address to be verified, please open the email on this device, then tap the link in the email.\n\nCan't find it? Try your spam folder.",
  EUCP_BP_PrimaryButton: 'Ok',

  // Activation
  THPPN_SS_Text_Inside:
    'Once we receive your response we’ll notify you when we start the switch. This may take a few minutes.',
  THPPN_SS_Text_Outside:
    'Once we receive your response we’ll start the switch from 8am AEST on Mon-Fri or from 10am AEST on Sat.',
  SCAP_Title: 'Has your SIM arrived?',
  SCAP_Subtitle: 'Once you have your tarvel SIM card, scan its barcode to go on.',
  SCAP_Button: 'Scan my SIM',
  ASATP_Title: 'Your SIM arrives today',
  ASATP_Subtitle: 'Keep an eye on your letterbox. Once it’s there, you can activate your SIM in the app.',
  ASATP_ButtonLabel: 'Okay',
  APPP_SectionTitle: 'Select your provider',
  ASSP_Footer: null,
  ECCP_Copy: 'Copy code',
  EPP_Stuck: 'Stuck? Chat to us',
  SCP_ErrorModal: {
    Title: 'Need a replacement SIM?',
    Subtitle:
      "<b>Please chat in with us so we can assist you in ordering a replacement SIM card.</b> We've got humans online to help Monday-Friday 8am-8pm and weekends/holidays 9am-6pm, Sydney time.",
    Button: 'Chat to us',
  },
  NNSP_Title: 'Order a replacement SIM',
  NNSP_Subtitle:
    'Once you order a replacement SIM, you’ll have 4 hours to confirm by clicking on the link in a confirmation email you’ll receive at:\n\n<b>{{email}}</b>\n\nYour new replacement SIM will be sent to the Delivery address on this account: <b>{{{localityName}}}</b>. If the address is wrong, please get in touch with us.\n\nWhen the SIM arrives, you’ll need to activate your SIM in the Settings page to swap your existing number to the new SIM. Once it’s done, insert your new SIM.',
  NNSP_ALT_Subtitle:
    'Once you order a replacement SIM, you’ll have 4 hours to confirm by clicking on the link in a confirmation email you’ll receive at:\n\n<b>{{email}}</b>\n\nYour new replacement SIM will be sent to the Delivery address on this account. If the address is wrong, please get in touch with us.\n\nWhen the SIM arrives, you’ll need to activate your SIM in the Settings page to swap your existing number to the new SIM. Once it’s done, insert your new SIM.',
  NNSP_PrimaryButton: 'Order replacement SIM',

  // Buying
  BHTAP_TermsButton: 'Terms of use',
  BFNP_InfoMessage: null,
  BLNP_InfoMessage: null,
  BEP_InvalidMessage: 'Please enter a valid email address',
  BEP_InfoMessage: null,
  BSuP_DeliveryMethodLabel: 'Delivery method',
  BSuP_CCLabel: 'Credit card',

  // Cards
  PC_IDDStop: 'Unlimited Int’l calls & text will stop on {{{date}}}',
  PC_IDDStart: 'Unlimited Int’l calls & text will start on {{{date}}}',
  PC_IDDAdd: 'Add {{{name}}}',
  PC_PlanDontPause: 'Keep my subscription',
  PC_PlanAboutEnd: 'Your subscription is about to end',
  PC_PlanCancelled: 'Your subscription is cancelled',
  BICH_SuspendedPayment: 'Your payment failed',

  // Home
  UHLP_DataHeader: 'Total data used',
  UHLP_RoamingTitle: 'International Roaming',
  UHLP_PlanTitle: 'tarvel subscription',
  UHLP_NavbarTitle: 'Usage history',
  THP_PaymentFailed_Title: 'Your payment failed',
  THP_PaymentFailed_Schedule:
    'Sorry, your subscription could not be renewed on {{{date}}} because we couldn’t process a payment.',
  THP_PaymentFailed_Schedule_NoDate:
    'Sorry, your subscription could not be renewed because we couldn’t process a payment.',
  UHGP_SMSHeader: 'Total SMS sent',
  UHGP_CallsHeader: 'Total calls made',
  DDP_NavbarTitle: 'Donate data',
  DDP_InfoCard_Title: 'Why trees?',
  DDP_InfoCard_Subtitle: 'What your donation does',
  DDP_InfoCard_Content:
    "<b>Did you know?</b> One soccer field of forest is being cut down every second. We're on a mission to plant 2,000,000 trees around the world to projects that need it the most - and we need your help.\n\nTrees help clean the air we breathe, capture rainwater to reduce natural disaster risk, are home to hundreds of species of insects, fungi and plants, and help employ over 1.6 billion people around the world.",
  DDP_PlantingProgram_Title: 'Our planting program',
  DDP_TreeLocations_Title: 'Where we plant',

  // Running a subscription
  BIP_TermsConditions: 'Terms and conditions',
  BIP_CriticalInfo: 'Critical information summary',
  PSP_BlockSim: 'Block my SIM',

  // Proving who you are
  DLSP_EditButton: 'Edit',
  DLSP_InfoMessage: null,
  DLSP_InvalidMessage: 'Please select a state',
  DLLDP_EditButton: 'Edit',
  DLLDP_InfoMessage: null,
  DLCNP_EditButton: 'Edit',
  DLCNP_InfoMessage: null,
  DLNP_EditButton: 'Edit',
  DLNP_InfoMessage: null,
  DLDOBP_EditButton: 'Edit',
  DLDOBP_InfoMessage: null,
  DLDOBP_EmptyMessage: 'Please enter your date of birth',
  DLDOBP_InvalidMessage: 'Please enter a valid date of birth',
  DLDOBP_Placeholder: 'DD/MM/YYYY',
  DLDOBP_ConsentLabel: accountFollowsDocument,
  DLRP_TypeLabel: 'Type of ID',
  MCCCP_NextButton: null,
  MCCCP_EditButton: 'Edit',
  MCCCP_TypeLabel: 'Type of ID',
  MCCDP_EditButton: 'Edit',
  MCCDP_TypeLabel: 'Type of ID',
  MCN_EditButton: 'Edit',
  MCN_TypeLabel: 'Type of ID',
  APDN_EditButton: 'Edit',
  APDN_InfoMessage: null,
  APNP_EditButton: 'Edit',
  APNP_InfoMessage: null,
  APNP_ConsentLabel: accountFollowsDocument,
  APDOB_EditButton: 'Edit',
  APDOB_InfoMessage: null,
  APDOB_ConsentLabel: accountFollowsDocument,
  APRP_EditButton: 'Edit',
  APRP_TypeLabel: 'Type of ID',
  APRP_ConsentLabel: 'By clicking Verify ID I confirm that I have read and agree to the privacy policy.',
  FPDD_EditButton: 'Edit',
  FPDDCOI_InfoMessage: null,
  FPDDCOI_EmptyMessage: 'Please select your country of issue',
  FPDDDN_InfoMessage: null,
  FPNP_Title: 'Your name',
  FPNP_Subtitle: 'Please enter your name as shown on your passport.',
  FPNP_NextButton: 'Next',
  FPNP_EditButton: 'Edit',
  FPNP_InfoMessage: null,
  FPNP_ConsentLabel: accountFollowsDocument,
  FPDOB_ConsentLabel: accountFollowsDocument,
  MUCPP_NoPermission: 'Please accept camera permissions\nin <b>tarvel Settings</b>.',
  MUVFP_SecondaryButton: 'Chat to us',
};
