import { Actioner, keyDefs } from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import type { SignIn } from '../../client/adapters/auth';
import { currentClient } from '../../client/currentClient';
import { isNotAboutInput, mayHaveWorked } from '../../client/failureKinds';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import {
  type ErrorResponse,
  Failure,
  OnboardingDetails,
  type PlanSummary,
  type Result,
  Success,
} from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import type { noPrice } from './price';
import { reportOrder } from './reports';

export const noOnboarding = { isOnboarding: false, errorOnboarding: null as ErrorResponse | null };
type Held = typeof noOnboarding & typeof noPrice & { onboardingDetails: OnboardingDetails; hasChosenSIMType: boolean };

/** An accepted order, with the details it was placed with. */
export type PlacedOrder = { order: OnboardingDetails; maxDate?: string };
/** A failure without an error: the outcome is unknown. */
export type OrderResult = Result<PlacedOrder, ErrorResponse | undefined>;
type Sent = { order: OnboardingDetails; summary: PlanSummary; sentAt: number; hadLoggedIn: boolean };
type Unanswered = Sent & { error: ErrorResponse };

const REFUSED_REPETITION = 400;
/** After too many wrong sign-ins the right one is refused, too. */
const TOO_MANY_SIGN_INS = 402;

/** The back end may still place an order after the app's timeout: wait this many timeouts. */
const TIMEOUTS = 3;
const isUnderWay = ({ sentAt }: Sent) =>
  performance.now() - sentAt < TIMEOUTS * Number(AppConfig.PAYMENT_REQUEST_TIMEOUT);

const tellsNothing = (failure: ErrorResponse) => isNotAboutInput(failure) || failure.statusCode === TOO_MANY_SIGN_INS;

/** Signs the new customer in on this phone. */
async function keepSignIn({ token, refreshToken }: SignIn) {
  SDKContext.getState().authenticateHALMAdapter({ token, refreshToken });
  await Promise.all([storage.setHALMAuthToken(token), storage.setHALMRefreshToken(refreshToken)]);
  await storage.setHasLoggedIn(true);
}

/** Places the order, as part of the buy store. */
export function createOrderPlacing(set: (part: Partial<Held>) => void, get: () => Held) {
  /** The last order whose response got lost. It holds a password, so it is kept only here, and not for long. */
  let unanswered: Unanswered | null = null;

  /** Once the back end has accepted the order, nothing that follows can turn it into a failure. */
  async function welcome({ order, summary }: Sent, signIn: SignIn): Promise<OrderResult> {
    unanswered = null;
    await keepSignIn(signIn).catch(errorReporter.captureException);
    try {
      reportOrder(order, summary, signIn.accountId);
    } catch (error) {
      errorReporter.captureException(error);
    }
    const eta = await currentClient().getDeliveryETA();
    // Otherwise the emptied order picks a SIM anew, and the marketing service takes that for the one ordered.
    set({ hasChosenSIMType: true, onboardingDetails: OnboardingDetails.ConstructEmpty() });
    return Success({ order, maxDate: eta.getSuccess()?.maxDate });
  }

  /** If the order's e-mail and password can sign in, it was placed. Null: it wasn't, and won't be. */
  async function lookUp(sent: Sent): Promise<OrderResult | null> {
    const { email, password } = sent.order;
    const client = currentClient();
    // While the address is free there is no account, and too many tries would lock one that may still come.
    if ((await client.verifyEmail(email ?? '')).isOk()) return isUnderWay(sent) ? Failure() : null;
    const result = await client.login(email ?? '', password ?? '');
    if (result.isOk()) return welcome(sent, result.getSuccess());
    return isUnderWay(sent) || tellsNothing(result.getFailure()) ? Failure() : null;
  }

  async function refuse(error: ErrorResponse, { hadLoggedIn }: Sent): Promise<OrderResult> {
    await storage.setHasLoggedIn(hadLoggedIn);
    set({ errorOnboarding: error });
    Actioner.trigger(keyDefs.ERROR, error);
    Actioner.trigger(keyDefs.FORM_ERROR, { form_name: 'app_buy', error_message: error.message });
    return Failure(error);
  }

  async function send(order: OnboardingDetails): Promise<OrderResult> {
    // An earlier order may have been placed late: a second one would be charged as well.
    const earlier = unanswered && (await lookUp(unanswered));
    if (earlier) return earlier;
    const hadLoggedIn = unanswered?.hadLoggedIn ?? (await storage.getHasLoggedIn());
    const sent = { order, summary: get().planSummary.data, sentAt: performance.now(), hadLoggedIn };
    // If the app is closed before the response, its next start opens the log-in page.
    await storage.setHasLoggedIn(true);
    Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: 'ONBOARDING_TIMER' });
    const result = await currentClient().onboard(order);
    Actioner.trigger(keyDefs.PERFORMANCE_TRACE_END);
    if (result.isOk()) return welcome(sent, result.getSuccess());
    const error = result.getFailure();
    const isLost = mayHaveWorked(error);
    if (isLost) unanswered = { ...sent, error };
    const open = unanswered?.order.email === order.email ? unanswered : null;
    // The duplicate may be this very order: phones may send a request twice.
    const found = (isLost || error.statusCode === REFUSED_REPETITION) && (await lookUp(open ?? sent));
    return found && (open || found.isOk()) ? found : refuse(error, sent);
  }

  /** An order is pending until the customer has learned its outcome. */
  async function during(work: () => Promise<OrderResult>) {
    set({ isOnboarding: true, errorOnboarding: null });
    try {
      return await work();
    } finally {
      set({ isOnboarding: unanswered !== null && get().errorOnboarding === null });
    }
  }

  return {
    onboard: (order: OnboardingDetails) => during(() => send(order)),
    /** Checks again whether an unanswered order was placed. */
    checkOrder: () =>
      during(async () => {
        if (!unanswered) return Failure();
        const sent = unanswered;
        return (await lookUp(sent)) || refuse(sent.error, sent);
      }),
    forgetOrder() {
      unanswered = null;
    },
  };
}
