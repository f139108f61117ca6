/*
 * Passes events from any code to listeners, synchronously and within one module-wide map from a
 * key's label to its registrations. A trigger turns its payload into a flat record, leaves a
 * breadcrumb with the error reporter and then calls the key's listeners in the order in which they
 * registered. The helpers for groups register the same listener once per key, and wrapped handlers
 * end in the same trigger.
 */
import * as errorReporter from '../native/errorReporter';
import { ActivateFlowActionKeys } from './actions/ActivateFlowActionKeys';
import { AnalyticsActionKeys } from './actions/AnalyticsActionKeys';
import { BuyFlowActionKeys } from './actions/BuyFlowActionKeys';
import type { ActionKey } from './actions/defineKeys';
import { EcommerceActionKeys } from './actions/EcommerceActionKeys';
import { ErrorActionKeys } from './actions/ErrorActionKeys';
import { GenericActionKeys } from './actions/GenericActionKeys';
import { MessagingActionKeys } from './actions/MessagingActionKeys';
import { NavigationActionKeys } from './actions/NavigationActionKeys';
import { PerformanceActionKeys } from './actions/PerformanceActionKeys';
import { RefAFriendActionKeys } from './actions/RefAFriendActionKeys';
import { UseFlowActionKeys } from './actions/UseFlowActionKeys';
import { VerifyIdFlowActionKeys } from './actions/VerifyIdFlowActionKeys';

export type { ActionKey };
export {
  ActivateFlowActionKeys,
  AnalyticsActionKeys,
  BuyFlowActionKeys,
  EcommerceActionKeys,
  ErrorActionKeys,
  GenericActionKeys,
  MessagingActionKeys,
  NavigationActionKeys,
  PerformanceActionKeys,
  RefAFriendActionKeys,
  UseFlowActionKeys,
  VerifyIdFlowActionKeys,
};

/** All keys, in the order in which the hub walks them. */
export const keyDefs = {
  ...GenericActionKeys,
  ...NavigationActionKeys,
  ...VerifyIdFlowActionKeys,
  ...BuyFlowActionKeys,
  ...ActivateFlowActionKeys,
  ...ErrorActionKeys,
  ...PerformanceActionKeys,
  ...UseFlowActionKeys,
  ...MessagingActionKeys,
  ...EcommerceActionKeys,
  ...AnalyticsActionKeys,
  ...RefAFriendActionKeys,
};

/** What a listener receives: the key and the fields of the payload. */
export type ActionRecord = { actionKey: ActionKey; [field: string]: any };
export type ActionListener = (record: ActionRecord) => void;
export type ActionHandle = { remove(): void };
/**
 * Object.values reads both forms alike, so a list of keys and a group object are interchangeable.
 */
type Keys = readonly ActionKey[] | Readonly<Record<string, ActionKey>>;

/**
 * The lists in here are replaced, not changed in place. The wrapper object gives each registration
 * its own identity, so a function registered twice is called twice and each handle removes just
 * its own entry.
 */
const listeners = new Map<string, { listener: ActionListener }[]>();

/**
 * The null check is needed because typeof null is 'object'. Arrays and functions count as objects
 * too, so ['x', 'y'] spreads into the fields 0 and 1, while null ends up as { value: null }.
 */
export const isObject = (value: unknown): value is object =>
  (typeof value === 'object' && value !== null) || typeof value === 'function';

function fieldsOf(payload: unknown): object {
  if (payload === undefined) return {};
  if (!isObject(payload)) return { value: payload };
  // An error's message isn't enumerable: spreading drops it.
  return payload instanceof Error ? { ...payload, message: payload.message } : payload;
}

function trigger(key: ActionKey, payload?: unknown) {
  const fields = fieldsOf(payload);
  // All listeners of one trigger get this same object, so a change made by one is visible to those
  // after it.
  const record: ActionRecord = { actionKey: key, ...fields };
  errorReporter.breadcrumb({
    category: key.label,
    message: 'Triggered event',
    data: key.sensitive ? { actionKey: key } : record, // personal data stays out of error reports
    level: 'log',
  });
  // The breadcrumb is already left at this point, so it exists even if a listener throws. Such an
  // error ends the loop and reaches the caller of trigger.
  const registered = listeners.get(key.label) ?? [];
  // Walks the registrations as they were at the start: a listener added during the dispatch first
  // hears the next trigger. The lookup inside is repeated for each entry, so one removed meanwhile
  // is skipped.
  for (const entry of [...registered]) {
    if (listeners.get(key.label)?.includes(entry)) entry.listener(record);
  }
}

function addListener(key: ActionKey, listener: ActionListener): ActionHandle {
  const entry = { listener };
  listeners.set(key.label, [...(listeners.get(key.label) ?? []), entry]);
  return {
    remove() {
      // After removeAllListener there is no list, and nothing is put back. A second call finds no
      // such entry and changes nothing.
      const left = listeners.get(key.label)?.filter((other) => other !== entry);
      if (left) listeners.set(key.label, left);
    },
  };
}

/**
 * Takes the keys first, so that a group can be bound once and reused. The caller gets one handle
 * per key and has to remove each to stop listening altogether.
 */
const addListenerToKeys =
  (keys: Keys) =>
  (listener: ActionListener): ActionHandle[] =>
    Object.values(keys).map((key) => addListener(key, listener));

function addListenerToAllKeysExcluding(excluded: Keys, listener: ActionListener) {
  // Compares labels, as the map of listeners does, so an excluded key need not be the same object.
  const labels = new Set(Object.values(excluded).map((key) => key.label));
  return addListenerToKeys(Object.values(keyDefs).filter((key) => !labels.has(key.label)))(listener);
}

/** The app's one channel for events: any code triggers a key, and its listeners are called at once. */
export const Actioner = {
  trigger,
  addListener,
  addListenerToKeys,
  addListenerToAllKeys: addListenerToKeys(keyDefs),
  addListenerToAllKeysExcluding,
  addListenerToGenericKeys: addListenerToKeys(GenericActionKeys),
  addListenerToErrorKeys: addListenerToKeys(ErrorActionKeys),
  addListenerToBuyFlowKeys: addListenerToKeys(BuyFlowActionKeys),
  addListenerToActivateFlowKeys: addListenerToKeys(ActivateFlowActionKeys),
  addListenerToUseFlowKeys: addListenerToKeys(UseFlowActionKeys),
  addListenerToPerformanceKeys: addListenerToKeys(PerformanceActionKeys),
  addListenerToMessagingKeys: addListenerToKeys(MessagingActionKeys),
  removeAllListener: () => listeners.clear(),
  // A label that belongs to no key counts as not sensitive.
  isSensitive: (label: string) => Object.values(keyDefs).find((key) => key.label === label)?.sensitive ?? false,
  keyDefs,
};

/** Wraps a handler so that each call also raises the given keys, with the handler's result or else its arguments. */
export const useActionTrigger =
  <Args extends unknown[]>(handler: (...args: Args) => unknown, keys: readonly ActionKey[]) =>
  (...args: Args): void => {
    // The handler runs first, so no key is raised if it throws. A promise it returns is not
    // awaited.
    const result = handler(...args);
    // Just undefined falls back to the arguments; results such as null, 0 or false are passed on.
    for (const key of keys) trigger(key, result === undefined ? { ...args } : result);
  };
