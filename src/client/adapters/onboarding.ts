import type { OnboardingDetails } from '../../models/SDKModels';
import type { Outcome } from '../Outcome';
import type { SignIn } from './auth';

export type OnboardingOperations = {
  /** Signs the customer up, places the order and takes the first payment. */
  onboard(details: OnboardingDetails): Outcome<SignIn>;
  /** Both dates as "DD/MM/YYYY". */
  getDeliveryETA(): Outcome<{ minDate: string; maxDate: string }>;
};
