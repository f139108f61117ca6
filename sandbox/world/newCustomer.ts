/*
 * Makes the full record of a customer who has ordered but not activated anything, as the starting
 * point for later changes. Service, schedule and renewal date are null and the lists of products
 * and payments empty until an activation fills them.
 */
import { type Customer, homeAddress, type NetworkService } from './Customer';
import { plans } from './catalogue';
import { inMonths } from './dates';

const forwarding = ['CF_UNCONDITIONAL', 'CF_NO_ANSWER', 'CF_UNREACHABLE', 'CF_BUSY'];
/**
 * Builds new objects on each call, so that one customer's settings can change without touching
 * another's. Of the four kinds of forwarding only CF_NO_ANSWER is on, and it leads to voicemail.
 */
const networkServices = (): NetworkService[] => [
  { serviceName: 'CALLER_ID', isEnabled: true, cfToVoicemail: false, attributes: {} },
  ...forwarding.map((serviceName) => ({
    serviceName,
    isEnabled: serviceName === 'CF_NO_ANSWER',
    cfToVoicemail: serviceName === 'CF_NO_ANSWER',
    attributes: serviceName === 'CF_NO_ANSWER' ? { noReplyConditionTimer: 15 } : {},
  })),
];

/** Somebody who has just ordered a plan with an eSIM and a new number, and paid by card. */
export function newCustomer(
  id: number,
  email: string,
  password: string,
  firstName: string,
  lastName: string,
): Customer {
  // For this record `openSteps` gives three steps: verify the email address, give a SIM and
  // install the eSIM. `homeAddress` is one object shared by three fields and by all customers, so
  // a change of address should replace it, not edit it.
  return {
    id,
    about: '',
    email,
    password,
    oldPasswords: [],
    account: {
      account: {
        accountNumber: String(id),
        isEmailVerified: false,
        isVerified: true,
        verificationSource: '',
        verificationType: 'Braintree',
      },
      relatedParty: { firstName, lastName, dob: '1990-05-17', email },
      postalAddress: homeAddress,
      billingAddress: homeAddress,
    },
    order: {
      status: 'NONE',
      trackingUrl: null,
      deliveryAddress: homeAddress,
      sim: { isESIM: true, simChannel: 'NON_RETAIL', msisdn: null, iccid: null, esimAttempts: 0 },
      purchasedProducts: [plans[1]],
      originType: 'ACTIVATION',
      isActivated: false,
    },
    service: null,
    serviceProducts: [],
    usedData: 0,
    schedule: null,
    activeSince: null,
    nextRenewal: null,
    payment: {
      mask: '411111******1111',
      name: `${firstName} ${lastName}`,
      expiry: inMonths(33),
      cc_type: 'Visa',
      payment_type: 'CREDIT_CARD',
      paymentType: 'CREDIT_CARD',
    },
    payments: [],
    wallet: [],
    promisedCredit: null,
    usedCodes: [],
    preferences: {},
    marketing: { email: { isEnabled: true }, push: { isEnabled: false }, sms: { isEnabled: false } },
    network: { lastUpdated: new Date(Date.now() - 86400000).toISOString(), services: networkServices() },
    identity: null,
    loyaltyPoints: 0,
    donatedPoints: 0,
    pushToken: null,
    otpExpiry: null,
  };
}
