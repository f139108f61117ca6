/*
 * Turns a finished sign-up into an account with an order and a first payment, and estimates when a
 * delivery will arrive. `onboard` maps the collected details to a request, adds the payment
 * gateway's device data, posts both and returns the same sign-in data as a login. The new customer
 * is made known to the error reporter on the way.
 */
import { AppConfig } from '../../base/AppConfig';
import { formatDate } from '../../models/formatters/dates';
import { ErrorResponseFactory, OnboardingDetails } from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import { attemptReported, payload } from '../attempt';
import { braintreeDataProvider } from '../braintree';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import { readDate } from '../readDate';
import type { SignIn } from './auth';

/**
 * The fifth of March 2024 becomes "05/03/2024".
 */
const readDay = (text: string) => formatDate(readDate(text), 'dd/MM/yyyy');

export const createHALMOnboardingAdapter = (http: HttpClient) => ({
  /** Signs the customer up, places the order and takes the first payment. */
  onboard: (details: OnboardingDetails): Outcome<SignIn> =>
    attemptReported(async () => {
      const body = OnboardingDetails.MapToRequestBody(details);
      // Awaited before the order is posted, so a failure here ends the sign-up with nothing
      // ordered or charged. The device data is then merged into `body.payment` beside the fields
      // already there.
      const deviceData = await braintreeDataProvider(http).getDeviceData(details.paymentDetails.token);
      const reply = await http.post(
        '/onboarding',
        { ...body, payment: { ...body.payment, deviceData } },
        { timeout: Number(AppConfig.PAYMENT_REQUEST_TIMEOUT) },
      );
      const { token, refreshToken, accountId } = payload(reply);
      // Taken from the mapped body, so the reporter gets the e-mail and name that were sent.
      const { email, firstName, lastName } = body.relatedParty;
      errorReporter.setUser({ email, username: `${firstName} ${lastName}` });
      errorReporter.breadcrumb({ category: 'auth', message: `Authenticated user: ${email}`, level: 'info' });
      return { token, refreshToken, accountId };
    }, ErrorResponseFactory.ErrorOnboarding),
  /** Both dates as "DD/MM/YYYY". */
  getDeliveryETA: () =>
    attemptReported(async () => {
      const { minDate, maxDate } = payload(await http.get('order/eta'));
      return { minDate: readDay(minDate), maxDate: readDay(maxDate) };
    }, ErrorResponseFactory.ErrorGetDeliveryETA),
});
