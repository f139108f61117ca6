/*
 * Holds the wording of the screens that take a customer from a placed order to an active SIM,
 * through number switches, eSIM setup and SIM replacement, as one plain object built once at load.
 * An entry is a string, a list, or a map whose keys are the state the text depends on: 'true' or
 * 'false', ESIM or PHYSICAL, a swap kind such as physical_esim, or a ProcessingPageStateEnum
 * member. Both enums are read at run time, as computed keys and as the type of a replacement
 * option, so a type-only import would not do. Maps differ in depth and in the states they cover,
 * and some labels are null, so a lookup must follow the shape of its own entry. Placeholders such
 * as {{msisdn}}, <b> tags and line breaks stay raw here and must survive rewording.
 */
import { ProcessingPageStateEnum, SWAPTypeEnum } from '../AppEnums';

/**
 * Read by both ANP_Subtitle and APPP_Subtitle, so an edit here changes two screens at once; to
 * word them differently, give one its own string. The review screens for the same details do not
 * use it: RPIPTP_Subtitle has separate wording and must be changed by hand. Like the other
 * constants here, it has to stand above the activation object, which reads it while the module
 * loads; a const used before its declaration has run throws a ReferenceError, and the whole module
 * would then fail to load.
 */
const whyProviderInfo =
  'Please provide the details of your previous service provider. We need this to confirm that you own this number to protect you from number fraud.';

/**
 * Used for success wherever a physical card is being sent: under esim_physical and
 * physical_physical in SCP_Subtitle, and in RSSPP_Subtitle. For example,
 * SCP_Subtitle[SUCCESS].physical_physical gives this text, while its neighbour esim_esim has its
 * own, since there is no card to wait for. The wording must therefore suit both a customer leaving
 * an eSIM and one replacing a card, so it names neither. The title that goes with it, 'Your SIM is
 * on its way!', is not shared but written out in SCP_Title and RSSPP_Title, so a change of message
 * has to reach those too.
 */
const simOnItsWay =
  'When the SIM arrives, you’ll need to activate your SIM in the Settings page.\n\nThis will automatically transfer your number over to the new SIM. Once done, insert your new SIM.';

/**
 * Kept apart from setupFailures because the three keys under TooMany there repeat it, and it must
 * be declared first for that object to read it. The text points to something below it, which fits
 * the labels for the same case: EPPF_PrimaryButton.TooMany is 'Try again' and
 * EPPF_SecondaryButton.TooMany is 'Chat to us'. If those labels change, check that this sentence
 * still makes sense. It has no placeholders, so it can be shown without filling in values.
 */
const tooManySetups =
  'There have been too many attempts to set up your eSIM.\n\nPlease try again with a new eSIM below.';

/**
 * EPPF_Subtitle puts this same object under both NEW_NUMBER and PORT_NUMBER, by reference and not
 * as a copy: an edit reaches both order types, and so would a write at run time. To word one
 * differently, give it an object of its own with the same keys. The depth is uneven: TooMany needs
 * one more key, the flow that led to the setup, while the other reasons are plain strings. So
 * EPPF_Subtitle.PORT_NUMBER.Wrong is already text, but EPPF_Subtitle.PORT_NUMBER.TooMany is a map,
 * and only a further step such as .setup gives tooManySetups. Those flow keys are the ones
 * ENCP_Subtitle uses.
 */
const setupFailures = {
  TooLong:
    "For some reason there's a delay in being able to set up your eSIM. Try again, or reach out to us on live chat.",
  SetupFailed: 'For some reason, we failed to set up your eSIM. Try again, or reach out to us on live chat.',
  TooMany: { esim_esim: tooManySetups, physical_esim: tooManySetups, setup: tooManySetups },
  Wrong: 'We could not process your order.\nTry again or chat to us.',
};

/** From a placed order to an active SIM, and the changes of SIM after that. */
export const activation = {
  // NewNumberCardWithItems, ESIMSwapCardWithItems: what is left to do, and done
  THPNN_TODO_VerifyEmail: {
    false: 'Verify your email',
    true: 'Email address verified',
  },
  THPNN_TODO_VerifyIdentity: {
    false: 'Verify your identity',
    true: 'Identity verified',
  },
  THPNN_TODO_ActivateSIM: 'Activate your tarvel SIM',
  THPNN_TODO_RemoveSIM: {
    false: 'Remove your physical tarvel SIM',
    true: 'Physical SIM removed',
  },
  THPNN_TODO_SetupESIM: {
    false: 'Set up your eSIM',
    true: 'Your eSIM has been set up',
  },
  THPNN_TODO_ActivateESIM: {
    false: 'Activate your tarvel service',
    true: 'tarvel service activated',
  },

  // NewNumberActivationInProgress
  THPNN_AIP_Title: 'Activation in progress',
  THPNN_AIP_Text: {
    ESIM: 'Activating your eSIM might take a few minutes.\n\nIf you don’t see progress in a few minutes, we can help via the live chat above.',
    PHYSICAL:
      'Activating your SIM might take a few minutes.\n\nIf you don’t see progress in a few minutes, we can help via the live chat above.',
  },

  // PortNumberCardWithItems: what is left to do, and done
  THPPN_TODO_VerifyEmail: {
    false: 'Verify your email',
    true: 'Email address verified',
  },
  THPPN_TODO_ProviderInfo: {
    false: 'Add previous provider info',
    true: 'Previous provider info added',
  },
  THPPN_TODO_ScanSIM: {
    false: 'Scan your tarvel SIM',
    true: 'tarvel SIM scanned',
  },
  THPPN_TODO_Switch: 'Switch your number to tarvel',
  THPPN_TODO_ActivateSIM: 'Start using your tarvel SIM',
  THPPN_TODO_SwitchESIM: {
    false: 'Switch your number to tarvel',
    true: 'Your number has switched',
  },
  THPPN_TODO_SetupESIM: 'Set up your eSIM',

  // PortNumberSMSSent
  THPPN_SS_Title: 'Reply to our SMS',
  THPPN_SS_Subtitle: 'An SMS was sent to {{msisdn}}',
  THPPN_SS_Text:
    '<b>For security reasons, we need you to confirm your switch to tarvel by replying to our SMS.</b>\n\nOnce we receive your response we’ll notify you when we start the switch. This may take a few minutes.',

  // PortNumberWaiting
  THPPN_W_Title: 'We got your response!',
  THPPN_W_Subtitle: "We'll send a confirmation to {{msisdn}}",
  THPPN_W_Text:
    "Thanks for responding to our SMS correctly. We'll send you another SMS from 8am on Mon-Fri or from 10am during Saturdays or some public holidays confirming that the switch process has started.\n\nYou’ll know the switch is done when your current service stops working. We’ll also notify you.\n\nMeanwhile, keep using your previous provider's SIM as usual. Don't de-activate it until the switch is complete.",

  // ErrorSMSCode1
  THPPN_ES1_Title: 'Your SMS response didn’t work',
  THPPN_ES1_Subtitle: 'Another SMS will be sent to {{msisdn}}',
  THPPN_ES1_Text:
    'The code you responded with appears to be wrong. Please take care to reply to the next SMS correctly.',

  // ErrorSMSCode2
  THPPN_ES2_Title: 'Your SMS response didn’t work',
  THPPN_ES2_Text:
    'The code you sent us contained a mistake a second time. Tap the chat button above so we can help you with your switch.',

  // PortNumberPortingInProgress
  THPPN_PIP_Title: 'In progress...',
  THPPN_PIP_Text: [
    '95% of the time, tarvel number switches are activated within 2 hours.',
    "Keep using your current SIM card and don't de-activate it until your switch to tarvel is complete.",
    "<b>We'll notify you once it's done.</b>",
  ],
  THPPN_PIP_Footer: {
    PHYSICAL: "Don't insert your new tarvel SIM until you lose service from your current provider.",
    ESIM: 'Setup of your eSIM will happen after you lose service from your old provider.',
  },

  // Activated
  THPPN_A_Title: {
    PORT_NUMBER: {
      PHYSICAL: 'Your SIM is good to go!',
      ESIM: 'Your eSIM is active!',
    },
    NEW_NUMBER: {
      PHYSICAL: 'Your SIM is alive!',
      ESIM: 'Your eSIM is active!',
    },
  },
  THPPN_A_Text: {
    PORT_NUMBER:
      '<b>{{msisdn}}</b> is now a tarvel number.\n\n<b>Please remove any old physical SIMs from your phone.</b>\n\nYour tarvel subscription starts today and will automatically renew on <b>{{{date}}}</b>',
    NEW_NUMBER:
      'Your new number is <b>{{msisdn}}</b>\n\nYour new tarvel subscription, and doing an extra bit of good starts today!\n\nYour subscription will automatically renew on <b>{{{date}}}</b>.',
  },
  THPPN_A_ButtonLabel: 'Done',

  // ErrorPortingTimeout
  THPPN_EPT_Title: 'Hmmm....',
  THPPN_EPT_Subtitle: 'This is taking longer than expected. Please try waiting, or, if you like, you can chat to us.',
  THPPN_EPT_ButtonLabel: 'Get in touch',

  // ErrorFatal
  THPPN_EF_Title: 'There was an issue',
  THPPN_EF_PORT_Text: 'For some reason we couldn’t switch your number to tarvel.  Please contact us to resolve this.',
  THPPN_EF_NEW_NUM_Text: 'For some reason we couldn’t activate your tarvel SIM.  Please contact us to resolve this.',
  THPPN_EF_MR_Text: 'Oops, too many failed attempts to switch to tarvel. Please contact us to resolve this.',
  THPPN_EF_ButtonLabel: 'Get in touch',

  // ErrorRetry
  THPPN_ER_Title: 'Activation progressing',
  THPPN_ER_Text:
    'Sometimes it takes a little longer. If you don’t see progress within the next 15 minutes, reach out to us on live chat.',
  THPPN_ER_ButtonLabel: 'Chat to us',

  // ErrorProviderMismatch
  THPPN_EPM_Title: "Previous provider info didn't match",
  THPPN_EPM_Text: "Some of the info you supplied didn't match what your previous provider has on file.",
  THPPN_EPM_ButtonLabel: 'Review this info',

  // ActivateEmailVerifiedPage, UseEmailVerifiedPage
  AEVP_Verifying: 'Verifying your email address...',
  AEVP_Title: 'Email address verified',
  AEVP_Title_error: 'Something went wrong',
  AEVP_Subtitle_error: "We couldn't verify your email address this time.\nPlease try again.",
  AEVP_Subtitle: 'Thanks for that.\nNow you can complete the next steps.',
  AEVP_PrimaryButton: 'Go to your account',
  AEVP_Error: 'Could not manually get verify email token',

  // SimCardScanPage
  SCSP_Title: 'Scan your SIM barcode',
  SCSP_Title_Retail: 'Scan SIM number',
  SCSP_Subtitle: 'Simply activate your SIM by scanning the barcode or enter the number manually.',
  SCSP_Subtitle_Retail: 'Simply scan the barcode or enter the details manually.',
  SCSP_NoPermission: 'Please accept camera permissions\nin <b>tarvel Settings</b>.',
  SCSP_ManualButton: 'Enter manually',

  // SimCardInfoPage
  SCInP_Title: 'Not sure what to scan?',
  SCInP_Subtitle: 'You’ll find the barcode on the back of your SIM sleeve. It’s also on the SIM card.',
  SCInP_PrimaryButton: 'Got it',

  // SimCardInputPage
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

  // ActivateNumberPage
  ANP_Title: 'Previous provider info',
  ANP_Subtitle: whyProviderInfo,
  ANP_NextButton: 'Next',

  // ActivatePreviousProviderPage
  APPP_Title: 'Previous provider info',
  APPP_Subtitle: whyProviderInfo,
  APPP_ErrorMessage: 'Sorry, there was an error loading this content.',
  APPP_NextButton: 'Next',

  // ActivatePlanTypePage
  APTP_Title: 'Previous plan type',
  APTP_Subtitle: "Please select the type of plan you're on with {{provider}}.",
  APTP_DefaultProviderName: 'your previous provider',
  APTP_SectionTitle: 'Your plan with your previous provider is:',
  APTP_Footer: "If you're not sure, chat to us to get some help.",
  APTP_SelectButton: 'Select',
  APTP_PreTitle: 'Pre-paid',
  APTP_PreText: 'You have to pay for data and calls before you use them.',
  APTP_PostTitle: 'Post-paid',
  APTP_PostText: 'You pay a bill for data and calls at the end of the month.',

  // ActivateAccountDOBPage
  AADP_Title: "Account holder's DOB",
  AADP_Subtitle: 'Please enter your date of birth which must match what {{provider}} has on file.',
  AADP_NextButton: 'Confirm',

  // ActivateAccountIDPage
  AAIP_Title: 'Previous account ID',
  AAIP_Subtitle: 'You can find this on a recent phone bill from {{provider}}.',
  AAIP_Placeholder: 'Account ID',
  AAIP_NextButton: 'Confirm',
  AAIP_InvalidMessage: 'Please remove any spaces or special characters',

  // ActivateStartSwitchPage; inside or outside of the hours when numbers are switched
  ASSP_ButtonLabel: 'Start the switch',
  ASSP_Title_Inside: 'Start the switch',
  ASSP_Body_Inside:
    "Switching <b>{{msisdn}}</b> should take a couple of hours.\n\nYou'll know the switch is complete when your current service stops working. We'll also notify you!\n\nIn the meantime, please keep using your old SIM card as usual. Don't de-activate it until the switch is complete.",
  ASSP_Title_Outside: 'Start the switch',
  ASSP_Body_Outside:
    "Switching {{msisdn}} to tarvel will start from 8am AEST on Mon-Fri or from 10am AEST on Sat, <b>we'll send you an SMS confirming that the switch process has started</b>, and it should take a couple of hours to complete.\n\nYou'll know the switch is complete when your current service stops working. We'll also notify you!\n\nIn the meantime, please keep using your old SIM card as usual. Don't de-activate it until the switch is complete.",

  // ReviewProviderInfoNumberPage
  RPINP_Title: 'What’s your number?',
  RPINP_Subtitle: 'Please type the number you’d like to switch again.',
  RPINP_Placeholder: 'Your phone number',
  RPINP_NextButton: 'Next',
  RPINP_InfoMessage: "Make sure it's the right one!",
  RPINP_ValidMessage: 'Looks just fine to us!',
  RPINP_InvalidMessage: 'Must be a valid number',

  // ReviewProviderInfoPlanTypePage
  RPIPTP_Title: 'Previous provider info',
  RPIPTP_Subtitle: 'The details you provide must match their records exactly to complete your switch to tarvel.',

  // ReviewProviderInfoDOBPage
  RPIDP_Title: "Account holder's DOB",
  RPIDP_Subtitle: 'Please enter your date of birth which must match what your previous provider has on file.',
  RPIDP_NextButton: 'Confirm',

  // ReviewProviderInfoAccountIDPage
  RPIAIP_Title: 'Previous account ID',
  RPIAIP_Subtitle: 'You can find this on a recent phone bill from your previous provider.',
  RPIAIP_Placeholder: 'Account ID',
  RPIAIP_NextButton: 'Confirm',

  // ChangeOrderPage
  CHO_Title: 'Change your order',
  CHO_Subtitle: {
    ESIM: 'You can change a few things before you set up your eSIM. Tell us what you want to change and we’ll make it happen.',
    PHYSICAL:
      'You can change a few things before you set up your Physical SIM. Tell us what you want to change and we’ll make it happen.',
  },
  CHO_ChooseButton: 'Choose',
  CHO_Card_Title: {
    SwitchToPlastic: 'Switch to a Physical SIM',
    KeepNumber: 'Keep my current number',
    NewNumber: 'Get a new number',
  },
  CHO_Card_Subtitle: {
    SwitchToPlastic: 'It will take about 1-3 business days to arrive and will require a delivery address.',
    KeepNumber: 'Instead of getting a new number, you can bring your current number over to tarvel.',
    NewNumber: 'Order a new number with tarvel?\nNo worries.',
  },

  // ChangeOrderTypeConfirmPage
  COTCP_Title: 'Confirm your order change',
  COTCP_Subtitle: "We'll change your order to a brand new mobile number with tarvel.",
  COTCP_Icon: 'clip',
  COTCP_PrimaryButton: 'Confirm',
  COTCP_SecondaryButton: 'Cancel change',

  // ChangeOrderTypeNumberPage
  COTNP_Title: "What's your number?",
  COTNP_Subtitle: "This is your current mobile number that you'll use on your tarvel subscription.",
  COTNP_PrimaryButton: 'Confirm',
  COTNP_Placeholder: 'Your phone number',

  // ChangeOrderProcessingPage
  COTPP_Title: 'Making the change',
  COTPP_Subtitle: 'It might take a few second, please wait.',
  COTPP_Title_KeepNumber: 'Your order change is confirmed',
  COTPP_Subtitle_KeepNumber:
    "You're now ready to set up your tarvel service using your current number. Follow the instructions to switch your number over.",
  COTPP_Icon_KeepNumber: 'confirm',
  COTPP_PrimaryButton_KeepNumber: 'Go to your account',
  COTPP_Title_NewNumber: 'Your order change is confirmed',
  COTPP_Subtitle_NewNumber:
    "You're now ready to set up your tarvel service using your new number.\nFollow the instructions to activate.",
  COTPP_Icon_NewNumber: 'confirm',
  COTPP_PrimaryButton_NewNumber: 'Go to your account',
  COTPP_Title_failed: 'Something went wrong',
  COTPP_Subtitle_failed: 'We could not confirm that change. Try again or chat to us.',
  COTPP_PrimaryButton_failed: 'Done',

  // ESIMNotCompatiblePage
  ENCP_Icon: 'alert',
  ENCP_Title: 'Your device is not eSIM compatible',
  ENCP_Subtitle: {
    setup:
      'You need to be logged in to a compatible mobile device to set up your eSIM.\n\nIf you would like to change to a Physical SIM, you can change your order back on the homepage.',
    physical_esim: 'You need to be logged on to a compatible mobile device to order your eSIM.',
    esim_esim: 'You need to be logged on to a compatible mobile device to order your eSIM.',
  },
  ENCP_PrimaryButton: 'Got it',
  ENCP_SecondaryButton: 'Find out more about compatibility',

  // WifiAlertPage
  WAP_Icon: 'alert',
  WAP_Title: {
    setup: 'You must be connected to Wi-Fi to continue',
    activation: 'Please connect to Wi-Fi to continue',
  },
  WAP_Subtitle: {
    setup:
      "It's essential to connect to Wi-Fi before setting up your eSIM.\n\nDon't have access to Wi-Fi? You can also hotspot from another mobile device.",
    activation:
      "It's essential to connect to Wi-Fi before activating your eSIM.\n\nDon't have access to Wi-Fi? You can also hotspot from another mobile device.",
  },
  WAP_PrimaryButton: 'Got it',
  WAP_SecondaryButton: 'Proceed anyway',

  // ESIMBeforeStartPage
  EBSP_Icon: 'alert',
  EBSP_Title: {
    ios: 'Some tips before you start',
    android: "You're almost there!",
  },
  EBSP_Subtitle: {
    ios: 'You’re about to choose how this number is used for calls, messages and data.\nChoose a label that best suits how you want to use this number.\n\nWe don’t control the next few steps so please read carefully. You always have the option of changing the setup in your phone settings later.',
    android:
      "Depending on what type of mobile device you have, your eSIM may set up automatically including how this number is used for data, calls and texts.\n\nDon't worry, you can change your preferences at anytime in your phone settings later.",
  },
  EBSP_PrimaryButton: {
    ios: 'Set up your eSIM',
    android: 'Next',
  },
  EBSP_SecondaryButton: {
    ios: 'Find out more about customised setup',
    android: null,
  },

  // ESIMConfirmationCodePage
  ECCP_Icon: 'more',
  ECCP_Title: 'Your confirmation code',
  ECCP_Subtitle:
    "You'll be asked to enter this unique confirmation code in the next steps when setting up your eSIM.\n\nIt's important to enter this code correctly.",
  ECCP_PrimaryButton: 'Set up your eSIM',

  // ESIMProcessingPage
  EPP_Title: 'Getting all set up',
  EPP_Subtitle: 'It might take a few seconds, please wait.',

  // ESIMProcessingPage: the eSIM is set up
  EPPS_Title: 'Your eSIM has been set up',
  EPPS_Subtitle: 'Remember, you always have the option of changing the setup in your phone settings later.',
  EPPS_PrimaryButton: 'Go to your account',

  // ESIMProcessingPage: it failed
  EPPF_Title: {
    TooLong: 'Sorry, things are taking longer than expected',
    TooMany: 'Oops, too many attempts',
    Wrong: 'Something went wrong',
  },
  EPPF_Subtitle: { NEW_NUMBER: setupFailures, PORT_NUMBER: setupFailures },
  EPPF_PrimaryButton: {
    TooLong: 'Try again',
    SetupFailed: 'Try again',
    TooMany: 'Try again',
    Wrong: 'Chat to us',
  },
  EPPF_SecondaryButton: {
    TooMany: 'Chat to us',
  },

  // ReasonReplacementSIMPage
  RRSP_Title: 'Reason for replacement',
  RRSP_Subtitle: 'Please select what type of replacement you’re after.',
  RRSP_Options: {
    ESIM: [
      {
        key: 'replace_physical',
        label: 'Swap my eSIM for a physical SIM',
        type: SWAPTypeEnum.ESIM2PLASTIC,
      },
      {
        key: 'replace_esim',
        label: 'I need a replacement eSIM',
        type: SWAPTypeEnum.ESIM2ESIM,
      },
      {
        key: 'replace_esim',
        label: 'I need a new eSIM for my new device',
        type: SWAPTypeEnum.ESIM2ESIM,
      },
      {
        key: 'replace_esim',
        label: 'I’ve lost my phone',
        type: SWAPTypeEnum.ESIM2ESIM,
      },
    ],
    PHYSICAL: [
      {
        key: 'replace_esim',
        label: 'Swap my physical SIM for an eSIM',
        type: SWAPTypeEnum.PLASTIC2ESIM,
      },
      {
        key: 'replace_physical',
        label: 'I need a replacement physical SIM',
        type: SWAPTypeEnum.PLASTIC2PLASTIC,
      },
      {
        key: 'replace_physical',
        label: 'I’ve lost my phone',
        type: SWAPTypeEnum.PLASTIC2PLASTIC,
      },
    ],
  },

  // ConfirmReplacementSIMPage
  CRSP_Title: {
    esim_esim: 'Replace your eSIM?',
    esim_physical: 'Swap to a physical SIM?',
    physical_physical: 'Replace your physical SIM?',
    physical_esim: 'Swap to an eSIM?',
    esim_physical_change_mind: 'Switch to a physical SIM?',
  },
  CRSP_Subtitle: {
    esim_esim: 'Please read the details below and confirm you want to replace your eSIM.',
    esim_physical: 'Please read the details below and confirm you want to swap to a physical SIM.',
    physical_physical: 'Please read the details below and confirm you want to replace your physical SIM.',
    physical_esim: 'Please read the details below and confirm you want to swap to an eSIM.',
    esim_physical_change_mind: 'Please read the details below and confirm you want to switch to a physical SIM.',
  },

  // ReplacementSIMProcessingPage
  RSPP_Icon: {
    [ProcessingPageStateEnum.LOADING]: 'loading',
    [ProcessingPageStateEnum.SUCCESS]: 'envelope',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  RSPP_Title: {
    [ProcessingPageStateEnum.LOADING]: 'Processing your order...',
    [ProcessingPageStateEnum.SUCCESS]: 'Check your email',
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  RSPP_Subtitle: {
    [ProcessingPageStateEnum.LOADING]: 'It might take a few seconds, please wait.',
    [ProcessingPageStateEnum.SUCCESS]:
      "We've sent a verification email to <b>{{email}}</b>\n\nFor your order to proceed, please open the email on this device, then tap the link in the email.\n\nCan't find it? Try your spam folder.",
    [ProcessingPageStateEnum.FAILURE]: 'We could not process your order.\nTry again or chat to us.',
  },
  /** The eSIM is installed where the link is opened. */
  RSPP_Subtitle_ESIM:
    "We've sent a verification email to <b>{{email}}</b>\n\nFor your order to proceed, please open the email on the device that you need the eSIM for, then tap the link in the email.\n\nCan't find it? Try your spam folder.",
  RSPP_PrimaryButton: {
    [ProcessingPageStateEnum.LOADING]: null,
    [ProcessingPageStateEnum.SUCCESS]: 'Re-send the email',
    [ProcessingPageStateEnum.FAILURE]: null,
  },

  // SIMComingPage
  SCP_Icon: {
    [ProcessingPageStateEnum.LOADING]: 'loading',
    [ProcessingPageStateEnum.SUCCESS]: 'sale',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  SCP_Title: {
    [ProcessingPageStateEnum.LOADING]: 'Making the change',
    [ProcessingPageStateEnum.SUCCESS]: {
      physical_esim: 'Your swap to eSIM is confirmed',
      esim_esim: 'Your replacement eSIM is confirmed',
      esim_physical: 'Your SIM is on its way!',
      physical_physical: 'Your SIM is on its way!',
    },
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  SCP_Subtitle: {
    [ProcessingPageStateEnum.LOADING]: 'It might take few seconds, please wait.',
    [ProcessingPageStateEnum.SUCCESS]: {
      physical_esim: 'You can now complete the steps to set up your eSIM.',
      esim_esim: 'Now you can complete the steps to set up your new eSIM.',
      esim_physical: simOnItsWay,
      physical_physical: simOnItsWay,
    },
  },
  SCP_PrimaryButton: {
    [ProcessingPageStateEnum.SUCCESS]: {
      physical_esim: 'Set up your eSIM',
      esim_esim: 'Set up your eSIM',
      esim_physical: 'Ok',
      physical_physical: 'Ok',
    },
    [ProcessingPageStateEnum.FAILURE]: 'Ok',
  },

  // ReplacementSIMConfirmPage
  RSCP_Title: 'Replace your physical SIM?',
  RSCP_Subtitle: 'Double check the delivery details and confirm you want a replacement SIM.',
  RSCP_DeliveryMethodLabel: 'Delivery option',
  RSCP_Delivery: 'FREE Express delivery',
  RSCP_DeliveryLabel: 'Delivery address',
  RSCP_Info: 'Get in touch with us if you need to change your delivery address.',
  RSCP_PrimaryButton: 'Yes, order SIM',

  // PlasticSIMSwapConfirmPage: a card in place of the eSIM
  CSTCP_Title: 'Confirm delivery',
  CSTCP_Subtitle: 'Double check the delivery details and confirm you want a physical SIM instead of an eSIM',
  CSTCP_DeliveryMethodLabel: 'Delivery option',
  CSTCP_Delivery: 'FREE Express delivery',
  CSTCP_DeliveryLabel: 'Delivery address',
  CSTCP_Info:
    "By clicking 'Switch to Physical SIM' you confirm you no longer want an eSIM.\nYou can't undo this action.",
  CSTCP_PrimaryButton: 'Switch to Physical SIM',

  // PlasticSIMSwapConfirmPage: a card in place of a card
  RSSCP_Subtitle: 'Double check the delivery details and confirm you want a replacement SIM.',
  RSSCP_Info: '',
  RSSCP_PrimaryButton: 'Yes, order SIM',

  // PlasticSIMSwapProcessingPage
  RSSPP_Icon: {
    [ProcessingPageStateEnum.LOADING]: 'loading',
    [ProcessingPageStateEnum.SUCCESS]: 'sale',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  RSSPP_Title: {
    [ProcessingPageStateEnum.LOADING]: 'Making the change',
    [ProcessingPageStateEnum.SUCCESS]: 'Your SIM is on its way!',
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  RSSPP_Subtitle: {
    [ProcessingPageStateEnum.LOADING]: 'It might take a few second, please wait.',
    [ProcessingPageStateEnum.SUCCESS]: simOnItsWay,
    [ProcessingPageStateEnum.FAILURE]: 'We could not process your change.\nTry again or chat to us.',
  },
  RSSPP_PrimaryButton: {
    [ProcessingPageStateEnum.SUCCESS]: 'Ok',
    [ProcessingPageStateEnum.FAILURE]: 'Ok',
  },

  // CancelESIMSwapPage
  CESP_Icon: {
    [ProcessingPageStateEnum.CONFIRM]: 'alert',
    [ProcessingPageStateEnum.LOADING]: 'loading',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  CESP_Title: {
    [ProcessingPageStateEnum.CONFIRM]: {
      physical_esim: 'Cancel my SIM swap',
      esim_esim: 'Cancel my eSIM replacement',
    },
    [ProcessingPageStateEnum.LOADING]: 'Making the change',
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  CESP_Subtitle: {
    [ProcessingPageStateEnum.CONFIRM]: {
      physical_esim: "It's ok to change your mind, we'll cancel this request.",
      esim_esim: "It's ok to change your mind, we'll cancel this request. ",
    },
    [ProcessingPageStateEnum.LOADING]: 'It might take few seconds, please wait.',
  },
  CESP_PrimaryButton: {
    [ProcessingPageStateEnum.CONFIRM]: 'Ok, please cancel',
    [ProcessingPageStateEnum.FAILURE]: 'Ok',
  },

  // RemovePlasticSIMPage
  RPlSP_Icon: {
    [ProcessingPageStateEnum.CONFIRM]: 'alert',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  RPlSP_Title: {
    [ProcessingPageStateEnum.CONFIRM]: 'Remove your physical SIM',
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  RPlSP_Subtitle: {
    [ProcessingPageStateEnum.CONFIRM]:
      'It’s important to remove your physical tarvel SIM before you set up your eSIM. This will ensure your current number automatically transfers to your eSIM.\n\nYou will lose service momentarily, so please make sure you’re connected to Wi-Fi.',
    [ProcessingPageStateEnum.FAILURE]: 'We could not process your change.\nTry again or chat to us.',
  },
  RPlSP_PrimaryButton: {
    [ProcessingPageStateEnum.CONFIRM]: 'That’s done',
    [ProcessingPageStateEnum.FAILURE]: 'Ok',
  },

  // SIMSwitchPage
  SSP_Icon: {
    [ProcessingPageStateEnum.CONFIRM]: 'sim',
    [ProcessingPageStateEnum.LOADING]: 'loading',
    [ProcessingPageStateEnum.SUCCESS]: 'sale',
    [ProcessingPageStateEnum.FAILURE]: 'error',
  },
  SSP_Title: {
    [ProcessingPageStateEnum.CONFIRM]: {
      ESIM: 'Ready to switch SIMs?',
      PHYSICAL: 'Ready to switch SIMs?',
    },
    [ProcessingPageStateEnum.LOADING]: 'Processing your order...',
    [ProcessingPageStateEnum.SUCCESS]: {
      ESIM: 'Your new eSIM is now activated',
      PHYSICAL: 'New SIM is ready!',
    },
    [ProcessingPageStateEnum.FAILURE]: 'Something went wrong',
  },
  SSP_Subtitle: {
    [ProcessingPageStateEnum.CONFIRM]: {
      ESIM: 'The old SIM will be voided and not useable anymore, your existing number <b>{{msisdn}}</b> will be moved to the new eSIM. Confirm to proceed!',
      PHYSICAL:
        'The old SIM will be voided and not useable anymore, your existing number <b>{{msisdn}}</b> will be moved to the new SIM. Confirm to proceed!',
    },
    [ProcessingPageStateEnum.LOADING]: 'It might take a few seconds, please wait.',
    [ProcessingPageStateEnum.SUCCESS]: {
      ESIM: 'You can now complete the last step to set up your new eSIM.',
      PHYSICAL: 'It’s time to insert the new SIM in your phone.',
    },
    [ProcessingPageStateEnum.FAILURE]: 'We could not process that change. Try again or chat to us.',
  },
  SSP_PrimaryButton: {
    [ProcessingPageStateEnum.CONFIRM]: 'Confirm',
    [ProcessingPageStateEnum.LOADING]: null,
    [ProcessingPageStateEnum.SUCCESS]: 'Ok',
    [ProcessingPageStateEnum.FAILURE]: 'Ok',
  },
};
