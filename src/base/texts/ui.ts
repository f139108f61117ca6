/** Controls that every page uses. */
export const ui = {
  // HelpWidget: questions and chat
  HW_FAQTitle: 'tarvel FAQs',
  HW_FAQText: 'If you’ve got any questions, here’s a great place to find the answers.',
  HW_ChatTitle: 'Chat to us',
  HW_ChatText_available:
    "We're here 8am-8pm weekdays, 9am-6pm weekends Sydney time.\n\nYou can leave us a message if we're not here, and we'll get back to you.",
  HW_ChatText_error: 'Chat is currently not available.\nPlease try again later.',
  HW_ChatText_loading: 'Loading chat support...\nPlease wait.',

  // SummaryFooter, SummaryFooterChangePlan: the price under a page
  BSF_PriceToday: 'today',
  BSF_PriceMonth: 'mth, renews each month.',
  BSF_Updating: 'Updating...',

  // InputEmail
  IE_Label: 'Email address',
  IE_Placeholder: 'Email address',
  IE_InvalidMessage: 'Please enter a valid email address',
  IE_InvalidMessage_With_CON: 'Looks like you’ve ended with .con - please edit or hit Agree & Next',

  // InputMobile
  IM_Placeholder: 'Mobile Number',

  // InputDate, DOBComponent
  ID_Placeholder: 'Date',
  ID_MinMessage: 'You need to be under 120 to purchase a tarvel subscription.',
  ID_MaxMessage:
    'You need to be at least 13 to purchase a tarvel subscription. We suggest talking to your parent or guardian about signing up with us.',
  ID_FutureMessage: 'Please enter a valid date of birth',
  ID_InvalidFormat: 'Your date of birth must be DD/MM/YYYY',
  ID_EmptyMessage: 'Please enter your date of birth',

  // InputPassword, with its checklist
  IP_LengthValidation: '8-16 characters',
  IP_NumberValidation: 'a number',
  IP_UppercaseValidation: 'an uppercase character',
  IP_LowercaseValidation: 'a lower case character',
  IP_ValidMessage: 'Password is valid',
  IP_Placeholder: 'Password',

  // Carousel
  C_Swipe: 'swipe to see more',
};
