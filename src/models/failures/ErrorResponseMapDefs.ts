/** From the status of a refused request to what the customer reads. */
export type ErrorResponseMap = Readonly<Partial<Record<number, string>>>;

/** One table for each family of operations; `Defaults` serves whatever they leave out. */
export const ErrorResponseMapDefs = {
  GetAddress: {
    400: 'No address id given.',
    404: 'Cannot find address with id.',
  },
  GetAddressSuggestions: {
    400: 'Address query must be at least 3 characters long.',
  },
  GetProducts: {
    400: 'Could not get products.',
  },
  GetPlan: {
    400: 'Could not get plan.',
  },
  GetPlanSummary: {
    400: 'Must have at least one product.',
    404: 'Campaign not found.',
    500: 'Product not found.',
  },
  VerifyPhoneNumber: {
    400: 'Invalid phone number',
    409: 'This phone number is not available for porting',
  },
  ValidatePassword: {
    404: 'This is not the correct password',
  },
  ChangePassword: {
    404: 'This reset password link is not valid',
    409: 'Sorry, you can’t use a previous password',
  },
  VerifyEmail: {
    400: 'This email address already has an account with us. Please use a different email address.',
  },
  VerifyPromoCode: {
    400: 'Please enter a valid code',
    404: "Sorry, that code doesn't exist",
    417: 'Sorry, that code has expired',
    418: 'Sorry, that code is exclusive for online SIM purchases',
    428: "This code isn't valid on this plan",
  },
  Onboarding: {
    400: 'Bad input.',
    406: 'Please check your card details in the app before trying again.',
  },
  ActivateVerifyEmail: {
    409: 'This email was already verified.',
    417: 'The token you supplied is not valid. You will need to retry validation.',
    428: 'The token you supplied is expired. You will need to retry validation.',
  },
  Login: {
    401: 'Your username or password was invalid',
    402: 'Too many login attempts. Please try again later or reset your password',
  },
  VerifySIM: {
    404: 'That SIM is not available for activation. Please try another SIM or contact us.',
  },
  ActivateService: {
    422: 'This service is already activated. If you need some help, tap the chat button above.',
    428: 'Something went wrong with your order. Please try again or contact us.',
  },
  GetDeliveryETA: {},
  VerifyOTPCode: {
    400: "This code doesn't look right. Try again.",
    404: "This code doesn't look right. Try again.",
    409: 'Sorry that code has expired. Please request a new one',
    410: 'Sorry that code has expired. Please request a new one',
  },
  ConfirmSIMSwap: {
    400: 'We could not confirm that change.\nTry again or chat to us.',
    404: 'This link is invalid.\nTry again with a different one.',
    428: 'This link is expired.\nTry again or chat to us.',
  },
  VerifyIdStatus: {
    400: 'GET /greenid/status: Invalid email.',
    500: 'GET /greenid/status: Unexpected error occurred.',
    503: 'GET /greenid/status: Unable to reach Green ID or Validation service',
  },
  VerifyIdRegister: {
    400: 'POST /greenid/register: Invalid payload',
    500: 'POST /greenid/register: Unexpected error occurred.',
    503: 'POST /greenid/register: Unable to reach Green ID or Validation service',
  },
  VerifyIdSources: {
    400: 'GET /greenid/sources: Invalid verificationId',
    404: 'GET /greenid/sources: Verification ID not found',
    500: 'GET /greenid/sources: Unexpected error occurred.',
    503: 'GET /greenid/sources: Unable to reach Green ID or Validation service',
  },
  VerifyIdFields: {
    400: 'GET /greenid/fields: Invalid parameter(s)',
    404: 'GET /greenid/fields: Verification ID not found',
    500: 'GET /greenid/fields: Unexpected error occurred.',
    503: 'GET /greenid/fields: Unable to reach Green ID or Validation service',
  },
  VerifyIdSaveFields: {
    400: 'PUT /greenid/fields: Invalid payload',
    404: 'PUT /greenid/fields: Verification ID not found',
    500: 'PUT /greenid/fields: Unexpected error occurred.',
    503: 'PUT /greenid/fields: Unable to reach Green ID or Validation service',
  },
  ValidateName: {
    400: 'Please enter a valid name',
  },
  Defaults: {
    400: 'Something went wrong.\nPlease contact us.',
    401: 'Something went wrong.\nPlease contact us.',
    403: 'Something went wrong.\nPlease contact us.',
    404: 'Something went wrong.\nPlease contact us.',
    407: 'Need OTP Auth.',
    499: 'Request could not be completed.\nPlease contact us.',
    500: 'Something went wrong.\nPlease contact us.',
    502: 'Something went wrong.\nPlease contact us.',
  },
} satisfies Record<string, ErrorResponseMap>;
