/**
 * Holds the wording of these pages as one flat table, which `AppTexts` merges with those of the
 * other flows. A key must therefore be unique across the flows, or the part merged later replaces
 * it. Names between double braces, such as `{{email}}`, are filled in when the text is shown,
 * `<b>` marks bold, and `\n` breaks the line. A new placeholder name also has to be added to the
 * list in the test of `AppTexts`. This sentence stands apart because two entries share it, and it
 * comes first because the table reads it while the module loads.
 */
const checkNewAddress =
  "We'll re-send a verification email to your updated email address, so please make sure it's right.";

/** Sign-in, security and profile. */
export const account = {
  // LoginPage
  LP_Title: 'Log in to manage your account or activate your new SIM',
  LP_LoginButton: 'Log in',
  LP_PasswordPlaceholder: 'Password',
  LP_ForgotPasswordButton: 'Forgot your password?',
  LP_SignupButton: 'Don’t have a tarvel account? <b>Sign up</b>',
  LP_InvalidPassword: 'Your username or password was invalid',

  // SetBioAuthModalPage, and the phone's own question
  SBAMP_BioauthPrompt: 'Log into tarvel',
  SBAMP_Title: 'Log in securely with fingerprint or Face ID',
  SBAMP_Subtitle: 'That’s one less password to remember!',
  SBAMP_PrimaryButton: 'Activate',
  SBAMP_SecondaryButton: 'Maybe later',

  // SetPINCodeInfoPage, SetPINCodeSuccessPage
  PMP_Set_Title: 'Set up a PIN',
  PMP_Set_Subtitle: 'Set a 4-digit PIN to login easily and quickly.',
  PMP_Set_PrimaryButton: 'Create PIN',
  PMP_Set_SecondaryButton: 'Maybe later',
  PMP_Success_Title: 'Your PIN is set',
  PMP_Success_Subtitle: 'You can unlock your app using your PIN from now on.',
  PMP_Success_PrimaryButton: 'OK',

  // SetPINCodeInputPage
  SPCIP_Create: 'Create your PIN',
  SPCIP_Confirm: 'Confirm your PIN',
  SPCIP_Wrong: 'The PIN has to match',

  // PINCodePage
  PCP_Insert: 'Type your PIN',
  PCP_Wrong: 'The provided PIN is wrong',
  PCP_Forgot: 'Log in with password',
  PCP_Loading: 'Doing a thing...',

  // ResetPasswordPage
  RPP_Title: 'Reset your password',
  RPP_Subtitle: 'Please enter your email address below to reset your password.',
  RPP_NextButton: 'Send email',

  // ResetPasswordConfirmationPage
  RPCP_Title: 'Email sent',
  RPCP_Subtitle: 'An email has been sent to <b>{{email}}</b> to reset your password.',
  RPCP_PrimaryButton: 'Ok',

  // ResetPasswordNewPasswordPage
  RPNPP_Title: 'Create New Password',
  RPNPP_Subtitle: 'Create your new password for your tarvel account.',
  RPNPP_NextButton: 'Next',

  // ResetPasswordSuccessPage
  RPSP_Title: 'Password updated',
  RPSP_Subtitle: 'Use your new password to log into the tarvel app in the future.',
  RPSP_PrimaryButton: 'Ok',

  // ResetPasswordFailurePage
  RPFP_Title: 'Oh dear...',
  RPFP_Subtitle: 'It looks like this reset password link is invalid or expired. Please try again.',
  RPFP_PrimaryButton: 'Ok',
  RPFP_Title_InDoubt: 'Your new password may be set',
  RPFP_Subtitle_InDoubt:
    'The connection was lost before we heard back.\n\nTry to log in with your new password. If that doesn’t work, please ask for a new link.',

  // OTPCodeInputModalPage
  OTPMP_Title: 'Enter your security code',
  OTPMP_Subtitle:
    'To protect your personal details you need to enter a security code to view this info. A code has been sent to {{msisdn}}.',
  OTPMP_Subtitle_NotSent: 'To protect your personal details you need to enter a security code to view this info.',
  OTPMP_ButtonLabel: 'Continue',
  OTPMP_SecondaryButtonLabel_Send: 'Send me another code',
  OTPMP_SecondaryButtonLabel_Sent: 'Sent!',
  OTPMP_Placeholder: 'Enter security code',
  OTPMP_InvalidMessage: 'Security code must be 6 digits long',

  // EmailCheckPage, UpdateEmailCheckPage
  ECP_Title: 'Verify your email address',
  ECP_Subtitle:
    "For security reasons, we need you to verify your email before activating your SIM.\n\nOpen the email we just sent to\n<b>{{email}}</b>\nand click the link to confirm your account.\n\nCan't find it? Try your spam folder!",
  ECP_PrimaryButton: 'Resend',
  ECP_SecondaryButton: 'Update email address',
  ECP_L_Title: 'Sending verification email',
  ECP_F_Title: 'Could not re-send verification email.',
  ECP_S_Title: 'Verification email sent!',
  ECP_DismissButton: 'Ok',

  // EmailUpdatePage, UpdateEmailInputPage; BP is the page after an order
  EUP_BP_Title: 'Update your email',
  EUP_BP_Subtitle: checkNewAddress,
  EUP_BP_NextButton: 'Send verification email',
  EUP_Title: 'Update your email',
  EUP_Subtitle: checkNewAddress,
  EUP_NextButton: 'Send verification email',

  // EmailUpdatedConfirmationPage, also after an order
  EUCP_Title: 'Check your email',
  EUCP_Subtitle:
    "We’ve sent an email to <b>{{email}}</b>.\nFor your new address to be verified, please open the email on this device, then tap the link in the email.\n\nCan't find it? Try your spam folder.",
  EUCP_PrimaryButton: 'Ok',

  // UpdateEmailSuccessPage
  UESP_Title: 'Check your email',
  UESP_Subtitle:
    "We've sent a verification email to your new email address:\n<b>{{email}}</b>\n\nNote: Your email address will not be updated until you verify it.\n\nCan't find it? Try your spam folder. Be careful in there though. The spam folder is a strange place.",
  UECP_PrimaryButton: 'Ok',

  // PromoCodeInputPage
  PCIP_Title: 'Have a promo code on you?',
  PCIP_Subtitle: 'Pop it in below.',
  PCIP_Label: 'Promo Code',
  PCIP_Placeholder: 'Code',
  PCIP_Verifybutton: 'Enter',
  PCIP_AlreadyApplied: 'Promo code already applied.',

  // PromoCodeSuccessPage
  PCSP_Title: 'Code applied!',

  // SecurityPage
  SP_NavbarTitle: 'Security',
  SP_ChangePassword: 'Change password',
  SP_SettingsFailed: 'Your PIN and biometric settings couldn’t be loaded.',
  SP_TryAgain: 'Try again',
  SP_PINCode: '4-digit PIN code',

  // ChangePasswordCurrentPasswordPage
  CPCPP_Title: 'Current password',
  CPCPP_Subtitle: 'Confirm your current password.',

  // ChangePasswordNewPasswordPage
  CPNPP_Title: 'Create a new password',
  CPNPP_Subtitle: 'Create a new password for your tarvel account.',

  // ChangePasswordSuccessPage
  CPSP_Title: 'Password updated',
  CPSP_Subtitle: 'Use your new password to log into the tarvel app in the future.',
  CPSP_PrimaryButton: 'Ok',

  // ChangePasswordFailurePage
  CPFP_Title: 'Could not update your password',
  CPFP_Subtitle: 'Please try again.',
  CPFP_PrimaryButton: 'Ok',
  CPFP_Title_InDoubt: 'Your new password may be set',
  CPFP_Subtitle_InDoubt:
    'We didn’t hear back.\n\nPlease try again. If your old password no longer works, use the new one.',

  // ChangePaymentMethodSuccessPage
  CPMSP_Title: 'Payment info updated!',
  CPMSP_Subtitle: 'This credit card will now be used to pay for your recurring tarvel subscription.',
  CPMSP_ButtonLabel: 'Thanks',

  // PayPalSuccessPage
  PAYPALUPDATED_SUBTITLE: 'PayPal will now be used to pay for your recurring tarvel subscription.',

  // ChangePaymentMethodFailedPage
  CPMFP_Title: 'Could not update your payment details',
  CPMFP_Subtitle: 'Please try again',
  CPMFP_ButtonLabel: 'Ok',

  // ProfilePage
  PP_NavbarTitle: 'Profile',
  PP_AccountNumber: 'Account number',
  PP_ServiceNumber: 'Service number',
  PP_FirstName: 'First name',
  PP_LastName: 'Last name',
  PP_DOB: 'DOB',
  PP_CardFooter: 'The info above cannot be changed in the app. Chat to us for further assistance.',
  PP_PreferredName: 'Preferred name',
  PP_Email: 'Email address',
  PP_HomeAddress: 'Home address',
  PP_HomeAddress_LookupPlaceholder: 'Home address',
  PP_DeliveryAddress: 'Delivery address',
  PP_DeliveryAddress_LookupPlaceholder: 'Delivery address',

  // EditPreferredNamePage
  EPNP_Title: 'Update preferred name',
  EPNP_Subtitle: '',
  EPNP_Placeholder: 'Preferred name',
  EPNP_ButtonLabel: 'Save',

  // NotificationsPage
  NP_NavbarTitle: 'Marketing Preferences',
  NP_HeaderText:
    "Toggle on and off below to change your preferences for our marketing communications.\n\nChanging these preferences doesn't affect your service-related notifications.",
  NP_PushNotifications: 'Push notifications',
  NP_Emails: 'Emails',
  NP_SMS: 'SMS',
};
