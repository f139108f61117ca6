/*
 * Translates action labels into the events and user properties of the app-analytics service. Each
 * table entry receives the flattened fields, for simple values, and the raised payload, for calls
 * that need nested lists intact. Small factories build the recurring shapes, and a separate
 * function logs a key under its own label.
 */
import type { ActionRecord } from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import { addPrices } from '../../models/formatters/money';
import { logEvent, setUserId, setUserProperty } from '../../native/appAnalytics';
import { clone } from './clone';
import type { FlatRecord } from './flattenForAnalytics';
import { removeEmpty } from './removeEmpty';

/** What a key means for the service: given the flat fields of its payload, and the payload as it was raised. */
type Call = (fields: Record<string, any>, payload: ActionRecord) => Promise<void> | undefined;
type Item = { price: number; quantity: number };

const currency = 'AUD';
const LONGEST_TEXT = 100;
const MOST_PARAMETERS = 25;

const event =
  (name: string): Call =>
  (fields) =>
    logEvent(name, removeEmpty(fields));

/** Keys without a meaning of their own are events under their own name, unless the service would refuse so many parameters. */
export const logOwnName = (label: string, fields?: FlatRecord) =>
  Object.keys(fields ?? {}).length <= MOST_PARAMETERS ? logEvent(label, removeEmpty(fields)) : undefined;

/**
 * The product becomes a list of one: id 7 at price 25 gives item_id '7', quantity 1 and a value of
 * 25. The id must be present, since toString is called on it.
 */
const oneProduct =
  (name: string): Call =>
  ({ id, name: item_name, type: item_category, price }) => {
    const item = { item_id: id.toString(), item_name, item_category, price, quantity: 1 };
    return logEvent(name, { currency, items: [item], value: price });
  };

const items =
  (name: string, more: (payload: ActionRecord) => object = () => ({})): Call =>
  (_, payload) => {
    // Prices are per unit, so each is multiplied by its quantity: 2 at 10 and 1 at 5 give 20, then
    // 25. An empty list gives 0.
    const value = payload.items.reduce((sum: number, { price, quantity }: Item) => addPrices(sum, price * quantity), 0);
    // The JSON copy also drops undefined fields, so a checkout without a coupon sends no coupon at
    // all.
    return logEvent(name, clone({ currency, items: payload.items, value, ...more(payload) }));
  };

/**
 * Splitting at slashes gives the scheme, an empty part and then the host, hence index 2. A text
 * with fewer parts gives ''.
 */
const hostOf = (address: string) => address.split('/')[2] ?? '';
const withoutWWW = (host: string) => host.replace(/^www\./, '');

const link: Call = ({ uri }) => {
  const { hostname, pathname } = new URL(uri);
  const isOwn = withoutWWW(hostname) === withoutWWW(hostOf(AppConfig.constants.tarvelWebsite));
  return logEvent(isOwn ? 'intersite' : 'outbound', { link_hostname: hostname, link_path: pathname });
};

/** By label, the keys that have a meaning of their own for the app-analytics service. None of them is sensitive. */
export const appAnalyticsCalls: Partial<Record<string, Call>> = {
  SET_BRAZE_ID: ({ externalId }) => setUserId(externalId.toString()),
  SERVICE_STATUS: ({ account_status }) => setUserProperty('account_status', account_status),
  BUY_SET_SIM_CHANNEL: ({ value }) => setUserProperty('simChannel', value),
  NAVIGATE: ({ routeName }) => logEvent('screen_view', { screen_name: routeName, screen_class: routeName }),
  TAB_BAR_NAVIGATE: event('navigate'),
  // A text of 130 characters is sent as its first 100. The section is passed on uncut.
  CTA_CLICK: ({ cta_text, cta_section }) =>
    logEvent('CTA_click', { cta_text: cta_text.slice(0, LONGEST_TEXT), cta_section }),
  LOGIN_SUCCESS: () => logEvent('login', { method: 'app.login' }),
  UNLOCK: ({ method }) => logEvent('login', { method }),
  LINK_OPEN: link,
  BUY_SELECT_PRODUCT: oneProduct('add_to_cart'),
  BUY_DESELECT_PRODUCT: oneProduct('remove_from_cart'),
  ADD_TO_CART: items('add_to_cart'),
  REMOVE_FROM_CART: items('remove_from_cart'),
  CHECKOUT: items('begin_checkout', ({ coupon }) => ({ coupon })),
  // The action key is part of every raised record but not of the purchase, so it is taken out
  // before the copy.
  PURCHASE: (_, { actionKey, ...payload }) => logEvent('purchase', clone(payload)),
  FIRST_NAME_VALIDATION_EVENT: event('first_name_validation'),
  LAST_NAME_VALIDATION_EVENT: event('last_name_validation'),
  FULL_NAME_VALIDATION_EVENT: event('full_name_validation'),
  GREENID_NAME_CHANGE_REQUIRED: event('greenid_name_change_required'),
  CONTACT_US: event('contact_us'),
  FAQ_OPEN: event('FAQ_open'),
  PROFILE_SETTINGS: event('profile_settings'),
  FORM_ERROR: event('form_error'),
  FORM_SUBMIT_SUCCESS: event('form_submit_success'),
  FORM_FIELD_VALIDATE_ERROR: () => undefined, // `FORM_ERROR` follows it
  APP_BACKGROUND: () => logEvent('app_state_background'),
  APP_FOREGROUND: () => logEvent('app_state_foreground'),
  CHANGE_PLAN: event('change_plan'),
};
