/*
 * Shows in the preview's reports what the marketing service would be told, one entry for each
 * call.
 */
import { report } from '../reports/index.web';
import type { Marketing } from './types';

/**
 * Gathers all arguments into one list, so an alias "a" with label "b" is reported as ["a", "b"].
 */
const tell =
  (call: string) =>
  (...data: unknown[]) =>
    report('marketing', call, data);

const marketing: Marketing = {
  setFirstName: tell('first name'),
  setLastName: tell('last name'),
  setEmail: tell('e-mail'),
  setDateOfBirth: tell('date of birth'),
  setPhoneNumber: tell('phone number'),
  setAttribute(name, value) {
    // Skips absent values as on phones, so that the reports show no attribute that a phone
    // wouldn't set.
    if (value !== undefined && value !== null) tell('attribute')(name, value);
  },
  addAlias: tell('alias'),
  logEvent: tell('event'),
  registerPushToken: tell('push token'),
  changeUser: tell('user'),
  // Nothing is held back here, so there is nothing to send.
  flush: () => {},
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
