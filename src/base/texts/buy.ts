/** Buying a subscription, from the welcome page to the order. */
export const buy = {
  // WelcomeCarouselPage
  WCP_PrimaryButton: 'Get started',
  WCP_SecondaryButton: 'Already have a tarvel account? <b>Log in</b>',
  WCP_TermsButton: 'Terms of use',
  WCP_OverlayTitle: "Mobile that's not all talk",
  WCP_OverlayPrimaryButton: 'Get a tarvel SIM',
  WCP_OverlaySecondaryButton: 'Activate your SIM',
  WCP_OverlayLoginText: 'Already a customer?',
  WCP_OverlayLoginButton: 'Log in',
  WCP_Title: 'How to switch to tarvel',
  WCP_Instruction1: '<b>Choose</b> the mobile plan that’s right for you.',
  WCP_Instruction2: '<b>Sign up</b> with an eSIM or physical SIM card.',
  WCP_Instruction3: '<b>Activate</b> your new SIM by following the instructions in the app.',

  // BuyActivateNewSimPage
  BANSP_Title: 'Activate your new SIM',
  BANSP_PrimaryButton: 'I ordered my SIM online',
  BANSP_SecondaryButton: 'I bought my SIM in store',
  BANSP_FooterText: 'Need to activate a replacement SIM?',
  BANSP_FooterButton: 'Log in to your account first here',

  // BuyHowToActivatePage
  BHTAP_Title: 'How to activate your SIM',
  BHTAP_Title_Online: 'How to activate your tarvel SIM',
  BHTAP_Instruction1: {
    online: '<b>Log in</b> to the tarvel app',
    inStore: '<b>Enter</b> the new SIM number which can be found on your tarvel SIM.',
  },
  BHTAP_Instruction2: {
    online: '<b>Activate</b> your new SIM by following the instructions in the app',
    inStore: '<b>Choose</b> your plan and set up your account.',
  },
  BHTAP_Instruction3: {
    online: '<b>Enjoy</b> your new tarvel service',
    inStore: '<b>Follow</b> the steps in the app to activate your SIM.',
  },
  BHTAP_PrimaryButton: 'Get started',

  // SimCardEnterPage
  SCEP_Title: 'Enter SIM number',
  SCEP_Subtitle: 'You’ll find your SIM number above the barcode on your tarvel SIM.',
  SCEP_PrimaryButton: 'Scan SIM number',
  SCEP_SecondaryButton: 'Enter code manually',

  // ChoosePlanPage
  CPP_Title: {
    NON_RETAIL: 'Choose your plan',
    RETAIL: 'Confirm your mobile plan',
  },
  CPP_Button: {
    NON_RETAIL: 'Choose',
    RETAIL: {
      CurrentPlan: 'Confirm',
      Upgrade: 'Upgrade',
    },
  },
  CPP_AboutPlan: 'Learn more',

  // under the plan cards of ChoosePlanPage and UpgradePlanPage
  TermsAndConditionsText: 'T&Cs apply.',

  // BuyPlanSummaryPage, and the links of the other summaries
  BPSP_Title: 'Subscription summary',
  BPSP_TermsConditions: 'Terms & Conditions',
  BPSP_CriticalInfo: 'Critical Information Summary',
  BPSP_NextButton: 'Next',
  BPSP_AboutTarvel: 'Learn more about this plan',
  BPSP_AboutIDD: 'Learn more',

  // NewCardSIMType
  NCST_Title: {
    ESIM: 'eSIM',
    PHYSICAL: 'Send me a tarvel SIM card',
    RETAIL: 'I already have a tarvel SIM card',
  },

  // BuySwitchingPage
  BSP_Title: 'Let’s talk numbers',
  BSP_Subtitle: 'Select if you want to use your current mobile number or get a shiny new one.',
  BSP_KeepNumber_Title: 'Keep my current number',
  BSP_KeepNumber_Text: 'I want to bring my current number to tarvel.',
  BSP_NewNumber_Title: 'I’d like a new number',
  BSP_NewNumber_Text: 'Switch to tarvel with a brand new mobile number.',

  // BuyCurrentNumberPage
  BCuNP_Title: "What's your number?",
  BCuNP_Subtitle: "This is your current mobile number that you'll use on your tarvel subscription.",
  BCuNP_NextButton: 'Next',
  BCuNP_EditButton: 'Edit',
  BCuNP_Placeholder: 'Your phone number',
  BCuNP_InfoMessage: 'Make sure it’s the right one.',
  BCuNP_ValidMessage: 'Looks just fine to us!',
  BCuNP_InvalidMessage: 'Please enter a valid mobile number',

  // BuyFirstNamePage
  BFNP_Title: 'Your first name',
  BFNP_Subtitle: '',
  BFNP_NextButton: 'Next',
  BFNP_EditButton: 'Edit',
  BFNP_Placeholder: 'First name',
  BFNP_EmptyMessage: 'Please enter your first name',
  BFNP_InvalidMessage: 'Please enter a valid first name',

  // BuyLastNamePage
  BLNP_Title: 'Your last name',
  BLNP_Subtitle: '',
  BLNP_NextButton: 'Next',
  BLNP_EditButton: 'Edit',
  BLNP_Placeholder: 'Last name',
  BLNP_EmptyMessage: 'Please enter your last name',
  BLNP_InvalidLastNameMessage: 'Please enter a valid last name',
  BLNP_InvalidFullNameMessage: 'Please enter a valid name',

  // BuyDOBPage, and every other date of birth
  BDP_Title: 'Your date of birth',
  BDP_Subtitle: "Don't worry, we'll keep it private.",
  BDP_NextButton: 'Next',
  BDP_EditButton: 'Edit',
  BDP_Label: 'Date of birth',
  BDP_Placeholder: 'DD/MM/YYYY',
  BDP_ValidMessage: 'Looks good!',
  BDP_InvalidMessage: 'Please enter a valid date of birth',

  // BuyEmailPage
  BEP_Title: 'Your email address',
  BEP_Subtitle: "This will be your tarvel username and we'll verify it to activate your SIM.",
  BEP_NextButton: 'Agree & Next',
  BEP_EditButton: 'Edit',

  // BuyPasswordPage
  BPP_Title: 'Create password',
  BPP_Subtitle: 'Create a password for your tarvel account. Your username to login later is <b>{{email}}</b>',
  BPP_NextButton: 'Next',
  BPP_Label: 'Password',
  BPP_Placeholder: 'Password',
  BPP_EmptyMessage: 'Please enter a password',

  // AddressLookupPage
  ALP_Placeholder: 'Address',
  ALP_ErrorTitle: 'No result found',
  ALP_ErrorSubtitle: 'We were unable to find your address. Please try entering it manually.',
  ALP_ErrorButton: 'Enter address manually',
  ALP_StartPlaceholder: 'Start by typing your address.',
  ALP_ManualButton: 'Can’t find your address?',

  // AddressInputPage
  AIP_Title: 'Enter your address',
  AIP_BusinessName: 'Business name (if any)',
  AIP_Unit: 'Unit number',
  AIP_UnitType: 'Unit type',
  AIP_StreetNumber: 'Street number',
  AIP_StreetType: 'Street type',
  AIP_StreetName: 'Street name',
  AIP_Suburb: 'Suburb',
  AIP_Postcode: 'Postcode',
  AIP_State: 'State',
  AIP_Disclaimer: 'Delivery address must be in Australia.',
  AIP_UnitTypeTitle: 'Select unit type',
  AIP_StreetTypeTitle: 'Select street type',
  AIP_StateTitle: 'Select state',

  // BuyAddressInput
  AD_EditButton: 'EDIT',

  // BuyResidentialAddressPage
  BRAP_Title: 'Home address',
  BRAP_Subtitle: {
    PHYSICAL: "You'll be able to select a different address for delivery if needed.",
    ESIM: "We'll need this to sign you up and will keep it under wraps.",
  },
  BRAP_Placeholder: 'Your address',
  BRAP_LookupPlaceholder: 'Home address',
  BRAP_NextButton: 'Next',

  // BuyDeliveryAddressPage, EditDeliveryAddressPage
  BDAP_Title: 'Delivery address',
  BDAP_Subtitle: 'Where would you like your new tarvel SIM sent?',
  BDAP_SameTitle: 'My home address',
  BDAP_SameButton: 'Confirm',
  BDAP_DifferentTitle: 'A different delivery address',
  BDAP_DifferentText: '',
  BDAP_DifferentButton: 'Choose',
  BDAP_LookupPlaceholder: 'Delivery address',

  // BuyConfirmDeliveryAddressPage, EditConfirmDeliveryAddressPage
  BCDAP_Title: 'Delivery address',
  BCDAP_Subtitle: 'Your brand new tarvel SIM in its planet-friendly packaging will be sent to:',
  BCDAP_ConfirmTitle: 'Delivery address',
  BCDAP_ConfirmButton: 'Confirm',

  // BuyDeliveryMethodPage
  BDMP_Title: 'Delivery options',
  BDMP_Subtitle: 'You’ll get delivery tracking updates for your SIM.',

  // DeliveryMethodComponent
  DMC_SelectButton: 'Select',

  // BuyPaymentMethodPage, ChangePaymentMethodPage
  BPMP_Title: 'Payment options',
  BPMP_Subtitle: 'How would you like to pay for your monthly subscription?',
  BPMP_Footer: 'Although we take payment today, your subscription will only start the day you activate your SIM.',
  BPMP_CCTitle: 'Credit or Debit Card',
  BPMP_CCText: 'We accept Visa and Mastercard.',
  BPMP_SelectButton: 'Select',
  BPMP_AppleTitle: 'Apple Pay',
  BPMP_AppleText: '',
  BPMP_AppleButton: 'Select',
  BPMP_GoogleTitle: 'Google Pay',
  BPMP_GoogleText: '',
  BPMP_GoogleButton: 'Select',

  // PaymentMethodPage
  HLP_TXT_PARAGRAPH:
    'If you choose PayPal as your payment method, an ID check will be required to activate your SIM. Some credit cards issued by smaller or foreign banks may also require an ID check. \n\nTo verify your card, a $1 pre-authorisation may appear in your transaction history but will be released by your bank. ',

  // BuyCreditCardDetailPage
  BCCDP_Title: 'Payment details',
  BCCDP_Subtitle: {
    ESIM: 'Your subscription only starts when you activate your eSIM. Your credit card will be saved for future payments.',
    PHYSICAL:
      'Your subscription only starts when you activate your SIM. Your credit card will be saved for future payments.',
  },
  BCCDP_NextButton: 'Confirm',
  BCCDP_EditButton: 'Confirm',

  // InputCreditCard
  ICC_NamePlaceholder: "Cardholder's name",
  ICC_NumberLabel: 'Card number',
  ICC_NumberPlaceholder: 'Card number',
  ICC_NumberInvalidMessage: 'Please enter a valid card number',
  ICC_ExpiryInvalidMessage: 'Expiry must be a valid future date',
  ICC_ExpiryMissingMessage: 'Please enter the expiry date',
  ICC_CCVInvalidMessage: '{{ccv}} must be {{size}} digits',
  ICC_CCVMissingMessage: 'Please enter a valid {{ccv}}',
  ICC_NotAcceptedMessage: 'This card type is currently not accepted',
  ICC_ExpiryLabel: 'Expiry date',
  ICC_ExpiryPlaceholder: 'MM/YY',
  ICC_ScanButton: 'SCAN',
  ICC_EditNameButton: 'EDIT',
  ICC_ScanInstructions: 'Hold card here.\nIt will scan automatically.',
  ICC_InfoText:
    'A $1 credit card pre-authorisation may appear in your transaction history but will be refunded later.\n\nBy clicking confirm I verify I am the owner of this credit card.',
  ICC_BraintreeCCError: 'There seems to be a problem here',
  ICC_CVVInfo_Title: 'What is the {{ccv}}?',
  ICC_CVVInfo_Subtitle: 'The {{ccv}} is the {{size}} numbers on the back of your card.',
  ICC_CVVInfo_Button: 'Got it',

  // BuySummaryPage
  BSuP_Title: 'Nearly done',
  BSuP_Subtitle: 'Please double check all the details below, and edit anything that’s not right.',
  BSuP_AccountSection: 'Account details',
  BSuP_FirstNameLabel: 'First name',
  BSuP_LastNameLabel: 'Last name',
  BSuP_CurrentNumberLabel: 'Mobile number',
  BSuP_EmailLabel: 'Email address',
  BSuP_DOBLabel: 'Date of birth',
  BSuP_ResidentialLabel: 'Home address',
  BSuP_SIMSection: 'Plan details',
  BSuP_ESIM_Description: 'You will be prompted to activate and download your eSIM after confirming your subscription.',
  BSuP_DeliveryMethod_Error: 'For your security, please re-enter your payment method.',
  BSuP_DeliveryLabel: 'Delivery address',
  BSuP_PaymentSection: 'Payment details',
  BSuP_NextButton: 'Confirm & Pay',

  // EditSIMTypePage
  ESTP_Title: 'Choose your SIM',
  ESTP_Subtitle: 'You now have the choice as to which SIM you would prefer',
  ESTP_ConfirmButton: 'Confirm',
  ESTP_ChooseButton: 'Choose',

  // BuyProcessingPage, and the other pages that take a payment
  BPrP_Title: 'Processing your order...',
  BPrP_Subtitle: 'It might take a few seconds, please wait.',
  BPrP_Title_success: 'tarvel subscription renewed!',
  BPrP_Subtitle_success: 'Thanks for your payment. Your tarvel subscription is now ready to enjoy.',
  BPrP_ButtonLabel_success: 'Ok thanks',
  BPrP_Title_failed: "Sorry, that didn't go through",
  BPrP_Subtitle_failed: 'Please check your card details in the app before trying again.',
  BPrP_ButtonLabel_failed: 'Ok',

  // BuyProcessingPage: the order is placed. The subtitle is joined from ETA, Subscription, Retail, Email and Info
  BOWP_Title: {
    NON_RETAIL: 'Welcome to tarvel!',
    RETAIL: 'Welcome to the tarvel family!',
  },
  BOWP_ETA: 'Your tarvel SIM should be delivered by <b>{{{eta}}}</b>\n\n',
  BOWP_Subscription: {
    PHYSICAL: '',
    ESIM: '',
  },
  BOWP_Retail:
    "<b>You've set up your account and payment details.</b>\n\nThere's just a few more steps to go to activate your SIM.\n\n",
  BOWP_Email: "We've sent a confirmation email to\n<b>{{email}}</b>",
  BOWP_Info: {
    NON_RETAIL: '\n\nCheck your account for next steps.',
    RETAIL: '',
  },
  BOWP_PrimaryButton: {
    NON_RETAIL: 'Go to your account',
    RETAIL: 'Complete your activation',
  },
  BOWP_SecondaryButton: 'Update email address',

  // BuyProcessingPage: the order failed
  BOFP_Title_PaymentError: "Sorry, that didn't go through",
  BOFP_Subtitle_PaymentError: 'Please check your card details in the app before trying again',
  BOFP_ChangeButton_PaymentError: 'Ok',
  BOFP_Title_SystemError: "Sorry, that didn't go through",
  BOFP_Subtitle_SystemError: 'Please check your card details in the app before trying again',
  BOFP_ChangeButton_SystemError: 'Ok',
  BOFP_Title_Unknown: 'Your order may have gone through',
  BOFP_Subtitle_Unknown:
    'The connection was lost before we heard back.\n\nPlease don’t order again yet. Check again in a moment.',
  BOFP_CheckButton_Unknown: 'Check again',
};
