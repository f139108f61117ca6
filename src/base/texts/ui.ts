/** Controls that every page uses. */
export const ui = {
  // HelpWidget
  HW_FAQTitle: 'tarvel FAQs',
  HW_FAQText: 'If you’ve got any questions, here’s a great place to find the answers.',
  HW_ChatTitle: 'Chat to us',
  HW_ChatText_available: "We're here 8am-8pm weekdays, 9am-6pm weekends Sydney time.",
  HW_ChatText_error: 'Chat is currently not available.',
  HW_ChatText_loading: 'Loading chat support...',

  // SummaryFooter, SummaryFooterChangePlan
  BSF_PriceToday: 'today',
  BSF_PriceMonth: 'mth, renews each month.',
  BSF_Updating: 'Updating...',

  // InputEmail, LoginPage
  IE_Label: 'Email address',
  IE_Placeholder: 'Email address',
  IE_InvalidMessage: 'Please enter a valid email address',
  IE_InvalidMessage_With_CON: 'Looks like you’ve ended with .con - please edit or hit Agree & Next',

  // InputMobile
  IM_Placeholder: 'Mobile Number',

  // InputPassword
  IP_LengthValidation: '8-16 characters',
  IP_NumberValidation: 'a number',
  IP_UppercaseValidation: 'an uppercase character',
  IP_LowercaseValidation: 'a lower case character',
  IP_ValidMessage: 'Password is valid',
  IP_Placeholder: 'Password',

  // Carousel
  C_Swipe: 'swipe to see more',
};
