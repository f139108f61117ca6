/*
 * Turns selected app actions into profile attributes, aliases and events of the native marketing
 * module. A table pairs action labels with calls, and on start each pair becomes an Actioner
 * listener, wrapped so that a successful call is followed by a flush. The two small factories
 * serve the plain cases: one logs a fixed event and ignores the payload, the other copies a single
 * payload field into an attribute.
 */
import { Actioner, type ActionRecord, keyDefs } from '../../base/Actioner';
import { SIMChannelEnum } from '../../base/AppEnums';
import * as marketing from '../../native/marketing';
import { makeIntegration } from './makeIntegration';

type Call = (payload: ActionRecord) => void;

const { logEvent, setAttribute } = marketing;

const event =
  (name: string): Call =>
  () =>
    logEvent(name);
const attribute =
  (name: string, field: string): Call =>
  (payload) =>
    setAttribute(name, payload[field]);

/** Local numbers begin with a 0 that gives way to the country's code. */
function setNumber(localNumber: string) {
  // The first character is dropped unchecked, so callers must pass the local form: '0412345678'
  // becomes '+61412345678'.
  const number = `+61${localNumber.slice(1)}`;
  marketing.setPhoneNumber(number);
  marketing.addAlias('phone', number);
  setAttribute('porting_number', number);
}

function setNewNumber() {
  marketing.setPhoneNumber('');
  setAttribute('porting_number', '0400000000'); // what campaigns know a new number by
}

function setEmail({ email, simType, planName, simChannel, retailSimNumber }: ActionRecord) {
  marketing.setEmail(email);
  logEvent('BUY_SET_EMAIL');
  setAttribute('buy_flow', 'App');
  setAttribute('lead_source', 'App');
  setAttribute('updated_email', email);
  setAttribute('sim_type', simType);
  setAttribute('buy_plan_name', planName);
  setAttribute('sim_channel', simChannel);
  // An empty or null SIM number is passed on as undefined, so the attribute never receives an
  // empty text.
  setAttribute('retail_sim_number', retailSimNumber || undefined);
  if (simChannel === SIMChannelEnum.RETAIL) logEvent('RETAIL_SIM_CONFIRMED');
}

/** What each key writes into the customer's profile. */
const calls: Partial<Record<keyof typeof keyDefs, Call>> = {
  BUY_SET_FIRST_NAME: ({ firstName }) => marketing.setFirstName(firstName),
  BUY_SET_LAST_NAME: ({ lastName }) => marketing.setLastName(lastName),
  BUY_SET_CURRENT_NUMBER: ({ currentNumber }) => setNumber(currentNumber),
  // For birthday wishes. The year is nobody's business.
  BUY_SET_DOB: ({ dob }) => marketing.setDateOfBirth(1900, dob.month, dob.day),
  BUY_SET_EMAIL: setEmail,
  // A payload without an address, or an address without a postcode, still makes the call, with
  // undefined as the value.
  BUY_SET_RESIDENTIAL_ADDRESS: ({ residentialAddress }) =>
    setAttribute('billing_postcode', residentialAddress?.postcode || undefined),
  BUY_SET_ACCOUNT_ID({ value }) {
    logEvent('ACCOUNT_CREATED');
    marketing.addAlias(value.toString(), 'HALM_ID');
  },
  USE_CANCEL_PLAN: event('PLAN_CANCELLED'),
  USE_PAUSE_PLAN: event('PLAN_PAUSED'),
  USE_UPDATE_CREDIT_CARD: event('CREDIT_CARD_UPDATED'),
  // Without a token nothing is registered, though the wrapper still flushes.
  PUSH_NOTIFICATIONS_ACCEPTED({ token }) {
    if (token) marketing.registerPushToken(token);
  },
  SET_BRAZE_ID: ({ externalId }) => marketing.changeUser(externalId),
  BUY_SELECT_SIM: attribute('sim_type', 'value'),
  BUY_SET_KEEP_NUMBER(payload) {
    // Only a strict true counts. A customer who keeps a number writes nothing here; that number
    // arrives with BUY_SET_CURRENT_NUMBER.
    if (payload.switch.useNewNumber === true) setNewNumber();
  },
  // The number is read from msisdn, or from the payload's property 0 when msisdn is null or
  // undefined.
  ACTIVATE_SET_CURRENT_NUMBER: ({ msisdn, 0: argument }) => setNumber(msisdn ?? argument),
  ACTIVATE_SET_NEW_NUMBER: setNewNumber,
  ACTIVATE_SET_SIM: attribute('sim_type', 'value'),
  COPY_RAFCODE: event('RAFCODE_COPIED'),
  SHARE_RAFCODE: event('RAFCODE_SHARED'),
  USE_RESUME_PLAN: event('PLAN_RESUMED'),
  PAGE_VISIT: ({ pageName }) => logEvent('APP_PAGE_VISIT', { page_name: pageName }),
  BUY_PLAN_NAME: attribute('buy_plan_name', 'planName'),
  BUY_IDD: attribute('buy_IDD', 'buyIDD'),
  BUY_PROMO_CODE: attribute('buy_promo_code', 'promoCode'),
  LOGIN_SUCCESS: event('APP_LOGGED_IN'),
  BUY_SET_SIM_CHANNEL: attribute('sim_channel', 'value'),
  BUY_ACTIVATE_SIM: event('ACTIVATE_YOUR_SIM'),
  BUY_RETAIL_SIM_CONFIRMED: event('RETAIL_SIM_CONFIRMED'),
  BUY_SET_RETAIL_SIM_NUMBER: attribute('retail_sim_number', 'value'),
};

/**
 * A call that throws skips its flush and is raised as ERROR instead of reaching whoever triggered
 * the key. The table has no entry for ERROR, so such a failure can't come back to these listeners.
 */
const listen = (call: Call) => (payload: ActionRecord) => {
  try {
    call(payload);
    marketing.flush();
  } catch (error) {
    Actioner.trigger(keyDefs.ERROR, error);
  }
};

/** Keeps the customer's profile with the marketing service. It needs what sensitive keys hold: that is the profile. */
export const MarketingIntegration = makeIntegration(() =>
  Object.entries(calls).map(([label, call]) =>
    Actioner.addListener(keyDefs[label as keyof typeof keyDefs], listen(call)),
  ),
);
