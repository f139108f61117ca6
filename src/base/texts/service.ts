/** Plans, add-ons, billing and phone service. */
export const service = {
  // PlanProductPage
  PPP_NavbarTitle: 'Plan summary',
  PPP_PlanTitle: 'Your tarvel subscription',
  PPP_OptionsTitle: 'Manage your subscription',
  PPP_UsageHistory: 'Usage history',
  PPP_PaymentDetails: 'Payment details',

  // PlanPauseModalPage
  PPMP_Title: 'Need to pause your subscription?',
  PPMP_Subtitle:
    "Your subscription will pause at the end of this payment cycle, <b>{{{date}}}</b>\nOnce it's paused, you will no longer have access to your tarvel subscription and any International calls and text.\n\nHowever, you can continue to use any International Roaming inclusions as normal.",
  PPMP_PrimaryButton: 'Pause my subscription',
  PPMP_SecondaryButton: "Don't pause my subscription",

  // PlanResumeModalPage
  PRMP_Title: 'Resume your subscription?',
  PRMP_Subtitle:
    'Great! Once resumed, your tarvel subscription and any International calls and text you may have added will continue as usual. Your subscription will automatically renew on <b>{{{date}}}</b>.',
  PRMP_PrimaryButton: 'Yes, resume',

  // ServiceCancelModalPage
  SCMP_Title: 'Are you sure you want to cancel your service?',
  SCMP_Subtitle:
    'Your tarvel service and subscription will end at the end of this payment cycle on <b>{{{date}}}</b>. Once it ends, you will no longer have access to your subscription, any International calls and text or International Roaming inclusions you may have added.',
  SCMP_PrimaryButton: 'Yes, cancel my service',
  SCMP_SecondaryButton: 'Pause my subscription instead',

  // BlockSIMModalPage
  BSMP_Title: 'Block SIM',
  BSMP_Subtitle:
    "You can block your SIM by barring your service to stop others from using your number. To remove the bar later, you'll need to contact us.\n\nYour tarvel subscription will continue to renew while your SIM is blocked.",
  BSMP_PrimaryButton: 'Yes, block my SIM',

  // ProcessChangePlanModalPage
  PCPMP_Loading_Title: 'Processing your order..',
  PCPMP_Loading_Subtitle: 'It might take a few seconds, please wait.',
  PCPMP_Success_Title: 'Awesome!',
  PCPMP_Success_Button: 'Go to your account',
  PCPMP_Success_Subtitle_Upgrade:
    'Enjoy your additional data starting today, your new subscription will renew {{days_from_now}} time on <b>{{date}}.</b>',
  PCPMP_Success_Subtitle_Downgrade:
    'You will automatically move to your new plan when your subscription renews {{days_from_now}} time on <b>{{date}}.</b>',
  PCPMP_Success_Subtitle_Default: 'Enjoy your new plan starting today.',
  PCPMP_Failure_Title: 'Failed!',
  PCPMP_Failure_Subtitle: "We couldn't process your order. Please try later.",
  PCPMP_Failure_Button: 'Ok',

  // ChangePlanCarouselPage
  CPCP_NavbarTitle: 'New available plans',
  CPCP_Note:
    'Note: If you select this plan,<b> it will take effect with your next monthly renewal on {{{date}}}.</b> Contact customer care if you need it sooner.',

  // NewPlanAvailablePage
  NPAP_Icon: 'rocket',
  NPAP_Title: 'New plan available!',
  NPAP_Subtitle: 'From today you can upgrade to a better monthly plan, learn more now.',
  NPAP_PrimaryButton: 'Review plan',

  // ChangePlanSummaryPage
  CPLSP_NavbarTitle_purchase: 'Purchase plan',
  CPLSP_Title: 'New plan summary',
  CPLSP_ConfirmButton: 'Confirm',
  CPLSP_SummaryFooter: 'Starts from your next renewal on {{date}}',
  CPLSP_SummaryFooter_PriceInfo: '/mth',
  CPLSP_AboutTarvel: 'More about your tarvel subscription',

  // ChangePlanProcessingPage
  CPLPP_SuccessMessage: 'Your new tarvel plan will start on <b>{{{date}}}</b>',
  CPLPP_SuccessMessage_default: 'Your new tarvel plan will start at the start of your next billing cycle',
  CPLPP_ButtonLabel: 'Go to dashboard',
  CPLPP_Error_Title: 'Failed!',
  CPLPP_Error_Subtitle: "We couldn't process your order. Please try later.",
  CPLPP_Error_ButtonLabel: 'Ok',

  // ConfirmCancelScheduledPlanPage
  CCSPP_Title: 'Would you like to cancel your downgrade?',
  CCSPP_Subtitle:
    'If you cancel the downgrade, your current plan will resume as normal. Your subscription will automatically renew on <b>{{{date}}}</b>.',
  CCSPP_Icon: 'family',
  CCSPP_Button: 'Yes, cancel',

  // ProcessCancelScheduledPlanPage
  PCSPP_Loading_Title: 'Processing...',
  PCSPP_Loading_Subtitle: 'It might take a few seconds, please wait.',
  PCSPP_Success_Title: 'Success!',
  PCSPP_Success_Subtitle: 'Your scheduled plan change has been cancelled.',
  PCSPP_Success_Button: 'Go to your account',
  PCSPP_Failure_Title: 'Failed!',
  PCSPP_Failure_Subtitle: "We couldn't cancel your order. Please try later.",
  PCSPP_Failure_Button: 'Ok',

  // PlanRepurchaseSummaryPage
  PRSP_NavbarTitle_restart: 'Re-start my subscription',
  PRSP_NavbarTitle_repurchase: 'Re-purchase plan',
  PRSP_MobileNumber: 'Mobile number',
  PRSP_PlanSummary: 'Subscription summary:',
  PRSP_ConfirmButton: 'Confirm & Pay',

  // PlanRepurchaseProcessingPage
  PRPP_Title: 'Awesome!',
  PRPP_Subtitle_repurchase:
    'Your new subscription starts today. Your subscription will automatically renew on <b>{{{date}}}</b>.',
  PRPP_Subtitle_restart: 'Successfully re-started your subscription!',
  PRPP_ButtonLabel: 'Go to your account',
  PRPP_Error_Title: "Sorry, that didn't go through",
  PRPP_Error_Subtitle: 'Please check your payment details before trying again.',
  PRPP_Error_ButtonLabel: 'Ok',

  // AddDataModalPage, AddDataProcessingPage
  ADD_DATA_Fallback_Title: 'Add a data pack',
  ADD_DATA_Fallback_PackTitle: 'data pack',
  ADD_DATA_Fallback_PackDesc:
    "Add to your data bank. This data doesn't expire, and will stay in your data bank until you need it. All for use in Australia.",
  ADD_DATA_NextButton: 'Confirm & Pay',
  ADD_DATA_PaymentSection: 'Payment details',
  ADD_DATA_UnlimitedInfo:
    "<b>Note:</b> If you're on our Unlimited mobile data plan, you won't be able to use this data pack.",
  ADD_DATA_ProcessingTitle: 'Processing your order...',
  ADD_DATA_Subtitle: 'It might take a few seconds, please wait.',
  ADD_DATA_SuccessTitle: 'Awesome!',
  ADD_DATA_SuccessSubtitle:
    '10GB of data has been added to your data bank. You can start enjoying your new data straight away.',
  ADD_DATA_SuccessButton: 'Go to your account',

  // IDDPurchaseSummaryPage
  IDDPSP_NavbarTitle: 'Unlimited Int’l calls & text',
  IDDPSP_OptionsTitle: 'Choose your option…',
  IDDPSP_TotalSection_now: 'Your total',
  IDDPSP_TotalSection_later: 'Your monthly total from {{{date}}}',
  IDDPSP_Recommended: 'Recommended - ',
  IDDPSP_Badge: 'Subscription renews {{days}}',
  IDDPSP_NowNote:
    '<b>Note:</b> From now, your tarvel subscription will include Unlimited int’l calls & text. <b>Therefore, from {{{date}}}, your subscription will cost an additional ${{price}}/mth.</b>',
  IDDPSP_SubmitButton_now: 'Confirm & Pay',
  IDDPSP_SubmitButton_later: 'Confirm & Schedule',
  IDDPSP_SubmitButton_promo_later: '${{price}}/mth from {{{date}}}',
  IDDPSP_PriceInfo_now: 'today',
  IDDPSP_PriceInfo_later: '/mth',
  IDDPSP_ErrorModalTitle_plan: 'Sorry',
  IDDPSP_ErrorModalSubtitle_plan:
    "You can't make this purchase because your subscription is currently paused or cancelled.",
  IDDPSP_ErrorModalTitle_duplicate: 'Oops',
  IDDPSP_ErrorModalSubtitle_duplicate:
    'Looks like you’ve already got International calls & texts, you won’t need to buy another one.',
  IDDPSP_ErrorModalPrimaryButton: 'Ok',

  // IDDPurchaseSummaryPage: now or later
  IDDSP_NowOption: 'Need it right away? Pay ${{price}} to get int’l calls & text added to your subscription now.',
  IDDSP_LaterOption: 'No rush? Schedule it to be automatically added on {{{date}}}, when your subscription renews.',

  // IDDPurchaseProcessingPage
  IDDPPP_Title: 'Success!',
  IDDPPP_Subtitle_purchase:
    'You can now enjoy Unlimited International calls and text to over 40 selected countries from Aus!',
  IDDPPP_Subtitle_schedule:
    'Unlimited International calls and text to over 40 selected countries will be automatically added to your subscription on <b>{{{date}}}</b>',
  IDDPPP_ButtonLabel: 'Ok, thanks',
  IDDPPP_Error_Title: "Sorry, that didn't go through",
  IDDPPP_Error_Subtitle: 'Please check your payment details before trying again',
  IDDPPP_Error_ButtonLabel: 'Ok',

  // IDDRemoveModalPage
  IDDRMP_Title: 'Are you sure?',
  IDDRMP_Subtitle:
    "You won't be able to make Unlimited International calls and text to over 40 selected countries from <b>{{{date}}}</b>",
  IDDRMP_ButtonLabel: 'Yes, remove',
  IDDRMP_Title_error: 'Something went wrong',
  IDDRMP_Subtitle_error: 'We could not process your order.\nTry again or chat to us.',
  IDDRMP_ButtonLabel_error: 'Ok',

  // IntlRoamingProductPage
  IRPP_NavbarTitle: 'International Roaming',

  // IntlRoamingPurchaseSummaryPage
  IRPSP_NavbarTitle: 'International Roaming',
  IRPSP_TotalSection: 'Your total',
  IRPSP_SubmitButton: 'Confirm & Pay',
  IRPSP_PriceInfo: 'now',
  IRPSP_ErrorModalTitle: 'Sorry, that didn’t go through ',
  IRPSP_ErrorModalSubtitle: 'You can’t make this purchase because your tarvel SIM has been suspended.',
  IRPSP_ErrorModalPrimaryButton: 'Ok',

  // IntlRoamingPurchaseProcessingPage
  IRPPP_Title_success: 'Success!',
  IRPPP_Subtitle_success:
    "You can now stay connected while overseas to selected countries with your International Roaming inclusions.\n\n<b>Did you know?</b> You can pause your tarvel subscription renewals while you're overseas.",
  IRPPP_ButtonLabel: 'Ok, thanks',
  IRPPP_PauseLabel: 'Pause my subscription',
  IRPPP_Error_Title: "Sorry, that didn't go through",
  IRPPP_Error_Subtitle: 'Please check your payment details before trying again',
  IRPPP_Error_ButtonLabel: 'Ok',

  // BillingInfoPage
  BIP_NavbarTitle: 'Billing info',
  BIP_Plan: 'tarvel subscription',
  BIP_WalletTitle: 'Your tarvel wallet',
  BIP_EmptyLabel: 'No data to display.',

  // BillingHistoryListPage
  BHLP_NavbarTitle: 'Billing history',

  // BillingHistoryFilterPage
  BHFP_NavbarTitle: 'Filters',

  // BillingHistoryViewInvoicePage
  BHVIP_PermissionErrorTitle: 'Not allowed',
  BHVIP_PermissionErrorSubtitle: "You'll need to enable storage permissions in your device settings first",
  BHVIP_PermissionErrorPrimaryButton: 'Ok',

  // PhoneServicePage
  PSP_NavbarTitle: 'Phone & Service settings',
  PSP_CallerID: 'Caller ID',
  PSP_VoicemailForwarding: 'Voicemail & Call forwarding',
  PSP_PausePlan: 'Pause my subscription',
  PSP_ResumePlan: 'Resume my subscription',
  PSP_CancelService: 'Cancel my service',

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

  // ForwardingNumberPage
  FNP_Title: 'Forwarding number',
  FNP_Subtitle: 'Forwarding number must be an Australian landline (including area code) or mobile number.',
  FNP_Placeholder: 'Forwarding number',
  FNP_ButtonLabel: 'Save',
};
