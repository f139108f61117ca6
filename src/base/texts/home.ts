import { DATA_TO_DONATE_IN_GB } from '../constants';

/** The tabs, usage, referrals and trees. */
export const home = {
  // TabHomeUsePage, TabHomeActivatePage, TabHomeSwapPage
  THP_Greetings: 'Hey',
  THP_SectionTitle: "Let's activate your SIM",
  THP_PaymentFailed_ButtonLabel: 'Review and pay now',
  THP_WalletTitle: 'Your tarvel wallet',
  THP_ImpactTitle: 'Your impact',
  THP_OrderChange: 'I need to make a change to my order',
  THP_CancelSwap: {
    physical_esim: 'Cancel swap to eSIM',
    esim_esim: 'Cancel my replacement eSIM',
  },
  THP_HasIDDTitle: 'Unlimited international calls & text',
  THP_HasIDDLabel: 'Active',

  // TabServicePage
  TSeP_Title: 'Your Service',
  TSeP_PlanTitle: 'Your current plan',
  TSeP_Usage_Title: 'Usage compared to last month',
  TSeP_Usage_NextMonth: 'From next month, you’ll be able to compare your month to month phone usage.',
  TSeP_Usage_Subtitle_Up: 'Your overall phone usage this month is {{percentage}}% higher than last month.',
  TSeP_Usage_Subtitle_Down: 'Your overall phone usage this month is {{percentage}}% lower than last month, keep it up!',
  TSeP_Usage_Footer: 'Usage history',
  TSeP_IDDSuspended: 'You’ve removed International calls & text, from the {{{date}}} you’ll be paying ${{price}}/mth',
  TSeP_AddRoaming: 'Get more roaming inclusions for ${{price}}',
  TSeP_OptionsTitle: 'Manage your service',
  TSeP_GetIntCalls: 'Add International Calls and Text',
  TSeP_RemoveIntCalls: 'Remove International Calls and Text',
  TSeP_GetRoaming: 'Get International Roaming',
  TSeP_PhoneService: 'Phone & Service Settings',
  TSeP_PausePlan: 'Pause my subscription',
  TSeP_ResumePlan: 'Resume my subscription',
  TSeP_ChangePlan: 'Change my plan',
  TSeP_AddData: 'Add 10GB of data for $10',
  TSeP_DonateData: 'Donate 20GB and plant one tree',

  // TabImpactPage
  TIP_Trees: 'Trees donated by our community.',
  TIP_YourTrees: 'trees planted on your behalf',
  TIP_YourTreesSub: '(and counting...)',
  TIP_Feedback: 'Have any questions or feedback?\nWe would love to hear from you',

  // TabSettingsPage
  TSP_Title: 'Settings',
  TSP_Profile: 'Profile',
  TSP_BillingInfo: 'Billing info',
  TSP_PhoneService: 'Phone & Service settings',
  TSP_Notifications: 'Marketing Preferences',
  TSP_Security: 'Security settings',
  TSP_ReferFriend: 'Refer a friend to tarvel',
  TSP_ReferFriendInfo_NotActive: 'Once your tarvel SIM is activated, {{{CTA}}}',
  TSP_Promo: 'Apply a promo code',
  TSP_OrderSim: 'Replace or swap your SIM',
  TSP_ActivateSim: 'Activate replacement SIM',
  TSP_HelpSupport: 'Help & Support',
  TSP_Feedback: 'Feedback',
  TSP_MoreTarvel: 'More about tarvel',
  TSP_LogoutButton: 'Logout',

  // PushNotificationPage
  PNP_Title: {
    ESIM: 'Stay up to date',
    PHYSICAL: 'Stay up to date',
  },
  PNP_Subtitle: {
    ESIM: 'Follow your tree planting journey and our sustainability projects\n\nGet important network and usage updates',
    PHYSICAL:
      'Get instant notifications about SIM delivery\n\nFollow your tree planting journey and our sustainability projects\n\nGet important network and usage updates',
  },
  PNP_PrimaryButton: 'Allow notifications',
  PNP_SecondaryButton: 'Not now',

  // UsageHistoryGraphPage: totals
  UHGP_NavbarTitle: 'Usage history',
  UHGP_PlanTitle: 'tarvel subscription',
  UHGP_RoamingTitle: 'International Roaming',
  UHGP_DataHeader: 'Total data used',
  UHGP_FooterText:
    "Usage shown here is indicative only, based on data recorded in our systems at the time of viewing. That data may not be correct even though we've taken due care to update it regularly.",
  UHGP_EmptyLabel: 'No usage to display.',

  // UsageHistoryGraphPage: lists
  UHLP_SMSHeader: 'Total SMS sent',
  UHLP_CallsHeader: 'Total calls made',
  UHLP_FooterText:
    'Usage shown here is indicative only, based on info recorded in our systems at the time of viewing. While we take due care to ensure its correct, there may be a delay.',
  UHLP_EmptyLabel: 'No usage to display.',

  // UsageHistoryFilterPage
  UHFP_NavbarTitle: 'Filters',
  UHFP_ProductsTitle: 'View',
  UHFP_Plan: 'tarvel subscription',
  UHFP_Roaming: 'International Roaming',
  UHFP_PeriodsTitle: 'Select period',

  // UsageHistoryFilterPage, ActivateVoicemailDurationPage: nothing to choose from
  UHRP_EmptyLabel: 'No periods available',

  // ReferFriendPage
  RFP_CTA_Title: 'Grow your tarvel wallet',
  RFP_CTA_Text: "Refer a friend and you'll both get {{price}} in your tarvel wallets when they sign up and activate!",
  RFP_NavbarTitle: 'Refer a friend',
  RFP_HeaderBalance: 'Your tarvel wallet balance',
  RFP_Copy: 'COPY',
  RFP_Copied: 'COPIED',
  RFP_ShareCode: 'Share your code',
  RFP_TermsConditions: 'Terms & Conditions',
  RFP_FooterHistory: 'Your tarvel wallet history',
  RFP_ShareMessage:
    'Join me on tarvel, receive {{price}} when you sign up using my unique code: \n{{referralCode}}. Simply go to\n',

  // WalletHistoryPage
  WHP_NavbarTitle: 'tarvel wallet history',
  WHP_HeaderLabel: 'My balance',
  WHP_EmptyLabel: 'No wallet credit history to display.',

  // DonateDataPage
  DDP_DonateCard_Title: 'Donate data and grow your forest!',
  DDP_DonateCard_Content: `We'll plant an extra tree every time you donate ${DATA_TO_DONATE_IN_GB}GB from your data bank.`,
  DDP_DonateCard_HasData: 'You currently have <b>{{availableData}}</b>GB in your data bank.',
  DDP_DonateCard_HasNoData:
    "You currently have <b>{{availableData}}</b>GB in your data bank and won't be able to donate until you have at least 30GB banked. Pop back here to donate again when you have a bit more data in your data bank.",
  DDP_DonateCard_Button: `Donate ${DATA_TO_DONATE_IN_GB}GB now`,

  // DonateDataModalPage
  DDMP_Loading_Title: "You're doing a good thing!",
  DDMP_Loading_Subtitle: `We're processing your ${DATA_TO_DONATE_IN_GB}GB donation. It might take a few seconds, please hold tight.`,
  DDMP_Success_Title: 'Thank you!',
  DDMP_Success_Subtitle: `Your ${DATA_TO_DONATE_IN_GB}GB donation has been received and one additional tree has been donated on your behalf.`,
  DDMP_Success_Button: 'Continue',
  DDMP_Failure_Title: 'Something went wrong',
  DDMP_Failure_Subtitle: 'Please try again later.',
  DDMP_Failure_Button: 'Try again',
  DDMP_Notification: `${DATA_TO_DONATE_IN_GB}GB donated for one extra tree`,
};
