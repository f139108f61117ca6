/*
 * Decides which state the home shows before activation is done, by matching a record of flags
 * against a table of tests. Shared groups of tests are spread into the rows, where later keys
 * replace earlier ones. Rows are tried from top to bottom, so their order matters wherever two can
 * fit the same record. The export joins the state names with the matcher.
 */
import { OrderTypeEnum } from '../../base/AppEnums';
import { getState, not, or, Predicate } from './Predicate';

/**
 * `F` needs a real false, while `Falsy` also takes an absent field; swapping them changes which
 * incomplete records match.
 */
const { True: T, False: F, Falsy, Equals, Gt } = Predicate;
const Retry = Equals('Retry');
/**
 * Also accepts a record without a network status, since an absent value doesn't equal 'Retry'.
 */
const noRetry = not(Retry);
const atLeastTwo = or([Equals(2), Gt(2)]);

const newNumber = { orderType: Equals(OrderTypeEnum.NEW_NUMBER) };
const portNumber = { orderType: Equals(OrderTypeEnum.PORT_NUMBER) };

const activated = {
  isEmailVerified: T,
  isActivationInProgress: F,
  isActivationCompleted: T,
  isActivationFailed: F,
  hasProducts: T,
  isESIMSetup: T,
};

/** No port has begun or failed. */
const noPort = {
  isPrePortCompleted: F,
  isPrePortFailed: F,
  prePortFailureCount: Equals(0),
  isInEmbargo: F,
  isPortingTimedOut: F,
  isPortingCompleted: F,
  isPortingFailed: F,
  portingFailureCode: Equals(''),
  portFailureCount: Equals(0),
};

/**
 * A port that is still being prepared must not match here, hence the added test of
 * `isPrePortInProgress`.
 */
const notStarted = {
  ...noPort,
  isActivationInProgress: F,
  isActivationCompleted: F,
  isActivationFailed: F,
  isPrePortInProgress: F,
  hasNextRechargeDate: Falsy,
};

/** The customer has done all there is to do for the switch of a number. */
const portReady = { ...portNumber, isEmailVerified: T, isPlanTypeSelected: T, isSimCardScanned: T };

/**
 * The rows for a failed SMS code spread this and replace the failure tests: a count of 0 is the
 * plain state, 1 the first error and 2 the second.
 */
const smsSent = {
  ...portReady,
  isActivationInProgress: T,
  isActivationCompleted: F,
  isActivationFailed: F,
  isPrePortInProgress: T,
  isPrePortCompleted: F,
  isPrePortFailed: F,
  prePortFailureCount: Equals(0),
  isPortingTimedOut: F,
  isPortingCompleted: F,
  isPortingFailed: F,
  portingFailureCode: Equals(''),
  hasNextRechargeDate: Falsy,
};

/** The customer has confirmed the switch by SMS. */
const smsAnswered = {
  ...portReady,
  isActivationInProgress: T,
  isActivationCompleted: F,
  isActivationFailed: F,
  isPrePortInProgress: F,
  isPrePortCompleted: T,
  isPrePortFailed: F,
  isPortingInProgress: T,
  isPortingFailed: F,
};
/**
 * Needs the embargo to be over, so it can't match together with the waiting row. That row doesn't
 * test the network status: a 'Retry' during the embargo still shows waiting.
 */
const porting = { ...smsAnswered, isInEmbargo: F, isPortingTimedOut: F, activationNetworkStatus: noRetry };

const portFailed = { isActivationCompleted: F, isActivationFailed: T, isPortingCompleted: F, isPortingFailed: T };
/**
 * Used by two rows. The one for `ERROR_FATAL_MAX_RETRIES` adds a count of two or more and must
 * stand first; a count of 1 falls through to `PORT_NUMBER__ERROR_PROVIDER_MISMATCH`.
 */
const providerMismatch = {
  ...portReady,
  ...portFailed,
  portingFailureCode: Equals('PROVIDER_FAULT'),
  hasNextRechargeDate: F,
};

/** What the home before activation shows, by what is known of order, account and service. The first match wins. */
const table = {
  NEW_NUMBER__ACTIVATED: { ...newNumber, ...activated },
  PORT_NUMBER__ACTIVATED: { ...portNumber, ...activated },
  PORT_NUMBER__ESIM_SETUP: {
    ...portNumber,
    ...activated,
    isActivationInProgress: T,
    isActivationCompleted: F,
    isESIMSetup: F,
  },
  NEW_NUMBER: { ...newNumber, ...notStarted, isPlanTypeSelected: F },
  ERROR_FATAL: { ...portFailed, portingFailureCode: Equals('GENERIC_FAULT') },
  ERROR_FATAL_MAX_RETRIES: { ...providerMismatch, portFailureCount: atLeastTwo },
  NEW_NUMBER__ACTIVATION_IN_PROGRESS: {
    ...newNumber,
    ...noPort,
    isEmailVerified: T,
    isPlanTypeSelected: F,
    isSimCardScanned: T,
    isActivationInProgress: T,
    isActivationCompleted: F,
    isActivationFailed: F,
    activationNetworkStatus: noRetry,
  },
  PORT_NUMBER: { ...portNumber, ...notStarted },
  PORT_NUMBER__PRE_PORTING__SMS_SENT: smsSent,
  PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_1: { ...smsSent, isPrePortFailed: T, prePortFailureCount: Equals(1) },
  PORT_NUMBER__PRE_PORTING__ERROR_SMS_CODE_2: {
    ...smsSent,
    isPrePortFailed: T,
    prePortFailureCount: Equals(2),
    isActivationFailed: T,
    isPortingFailed: T,
  },
  PORT_NUMBER__PRE_PORTING__WAITING: { ...smsAnswered, isInEmbargo: T, hasNextRechargeDate: Falsy },
  PORT_NUMBER__PORTING_IN_PROGRESS: porting,
  PORT_NUMBER__ERROR_PROVIDER_MISMATCH: providerMismatch,
  PORT_NUMBER__ERROR_PORTING_TIMEOUT: { ...porting, isPortingTimedOut: T },
  ERROR_RETRY: { activationNetworkStatus: Retry },
};

export type ActivateDashboardState = keyof typeof table;

/**
 * `Object.fromEntries` loses the single names, so the cast gives each key its own literal type
 * back.
 */
const names = Object.fromEntries(Object.keys(table).map((name) => [name, name])) as {
  [State in ActivateDashboardState]: State;
};

/**
 * `GetState` returns undefined when no row fits, so callers need an answer for that too.
 */
export const ActivateDashboardStateEnum = { ...names, GetState: getState(table) };
