/*
 * Forwards the customer's profile and events to Braze, adapting the few values that it would take
 * differently. Calls return nothing, so callers don't learn whether the data arrived.
 */
import Braze from '@braze/react-native-sdk';
import type { Marketing } from './types';

const marketing: Marketing = {
  setFirstName: (name) => Braze.setFirstName(name),
  setLastName: (name) => Braze.setLastName(name),
  setEmail: (email) => Braze.setEmail(email),
  // Months count from 1 to 12. The cast checks nothing, so a month from `Date.getMonth()` needs 1
  // added first.
  setDateOfBirth: (year, month, day) => Braze.setDateOfBirth(year, month as Braze.MonthsAsNumber, day),
  setPhoneNumber: (number) => Braze.setPhoneNumber(number || null), // an empty text is refused
  setAttribute(name, value) {
    // Only absent values are skipped: false, 0 and an empty text are set.
    if (value !== undefined && value !== null) Braze.setCustomUserAttribute(name, value);
  },
  addAlias: (name, label) => Braze.addAlias(name, label),
  logEvent: (name, properties) => Braze.logCustomEvent(name, properties),
  registerPushToken: (token) => Braze.registerPushToken(token),
  changeUser: (id) => Braze.changeUser(id),
  // Asks for the collected data to be sent now instead of with the next regular batch.
  flush: () => Braze.requestImmediateDataFlush(),
};

export const {
  setFirstName,
  setLastName,
  setEmail,
  setDateOfBirth,
  setPhoneNumber,
  setAttribute,
  addAlias,
  logEvent,
  registerPushToken,
  changeUser,
  flush,
} = marketing;
