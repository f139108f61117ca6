/*
 * Holds caller ID and call forwarding for the service store and sends the customer's changes to
 * the back end. An operation works out the services it wants, send passes on the differences, and
 * polling then reads the state until its timestamp is later than before the change. While
 * isSyncingNetworkState is on, further changes are ignored, and the services in the store stay as
 * they were until a read brings new ones. The timers live outside the store, so resetNetworkState
 * has to clear them as well as the state.
 */
import { NavigationService } from '../../base/NavigationService';
import { notOvertaken } from '../../base/notOvertaken';
import { currentClient } from '../../client/currentClient';
import { mayHaveWorked } from '../../client/failureKinds';
import { type NetworkServiceRecord, NetworkServiceState, ServiceTypes } from '../../client/records/NetworkServiceState';
import { collDiff } from '../../models/formatters/collDiff';
import { untilAppReset } from '../untilAppReset';

const POLL_EVERY = 5000;
/**
 * At one read every 5 seconds this leaves room for 24 reads after a change.
 */
const POLL_FOR = 120000;

type Changes = Partial<NetworkServiceRecord>;
type NetworkServices = NetworkServiceState[];

export type NetworkState = {
  /** When the back end last knew the line's state, in whole seconds since 1970; null until it is known. */
  lastUpdatedTimestamp: number | null;
  services: NetworkServices;
};

export const NetworkState = {
  GetService: (type: string, state?: NetworkState | null) =>
    state?.services.find(({ serviceType }) => serviceType === type) ?? null,
  ServiceIsEnabled: (type: string, state?: NetworkState | null) =>
    NetworkState.GetService(type, state)?.isEnabled ?? false,
};

const { CallerId, CallForwardAll, CallForwardUnanswered } = ServiceTypes;

/**
 * Merges at the top level only: attributes in the changes replace the old ones as a whole. A new
 * instance is built from the raw record, so the model passed in stays as it is.
 */
const changed = (service: NetworkServiceState, changes: Changes) =>
  NetworkServiceState.Construct({ ...service.responseData, ...changes });

const replace = (services: NetworkServices, next: NetworkServiceState) =>
  services.map((service) => (service.serviceType === next.serviceType ? next : service));

/** Changing one rule of call forwarding switches "all calls" off, unless that is the rule. */
export function withRuleChanged(services: NetworkServices, service: NetworkServiceState, changes: Changes) {
  // If the changed rule is the one for all calls, the final replace puts its new version over the
  // one switched off here, so the order matters.
  const withoutAll = services.map((other) =>
    other.serviceType === CallForwardAll ? changed(other, { isEnabled: false, cfToVoicemail: false }) : other,
  );
  return replace(withoutAll, changed(service, changes));
}

/** Forwarding all calls switches every other rule off; caller ID is left alone. */
export function withAllForwarded(services: NetworkServices, service: NetworkServiceState, changes: Changes) {
  const rules = services.filter(({ serviceType }) => serviceType !== CallerId);
  // The rules are switched off first, the chosen one included; replace then puts in the one that
  // is to be on.
  return replace(
    rules.map((rule) => changed(rule, { isEnabled: false })),
    changed(service, changes),
  );
}

export const noNetworkState = {
  networkState: { lastUpdatedTimestamp: null, services: [] } as NetworkState,
  /** From the moment a change is sent until the network has taken it. */
  isSyncingNetworkState: false,
};
type Held = typeof noNetworkState;

/**
 * Caller ID and call forwarding, as part of the service store.
 * A change takes the network a while: its state is polled until the back end's timestamp changes.
 */
export function createNetworkState(set: (part: Partial<Held>) => void, get: () => Held) {
  const reads = notOvertaken();
  // Both timers exist together or not at all; endSync clears them and is the way back to null.
  let poll: { timer: ReturnType<typeof setInterval>; end: ReturnType<typeof setTimeout> } | null = null;

  function endSync() {
    if (poll) {
      clearInterval(poll.timer);
      clearTimeout(poll.end);
      poll = null;
    }
    set({ isSyncingNetworkState: false });
  }

  async function read(after: number | null) {
    const isSame = untilAppReset.begin();
    const isCurrent = reads.start();
    const result = await currentClient().getNetworkState();
    // Drops an answer that failed, that belongs to a customer who has left or that a later read
    // has overtaken; the state held so far stays.
    if (!isSame() || !result.isOk() || !isCurrent()) return;
    const networkState = result.getSuccess();
    // Only a strictly later timestamp shows that the change has been taken: with 100 before,
    // another 100 keeps polling and 160 ends it. Reads asked for through getNetworkState can end
    // it too.
    if (poll && (after === null || networkState.lastUpdatedTimestamp > after)) endSync();
    set({ networkState });
  }

  async function send(services: NetworkServices) {
    const isSame = untilAppReset.begin();
    // Taken before the request, because its timestamp is what the polled ones are compared with.
    const before = get().networkState;
    const changes = collDiff(before.services)(services)('serviceType');
    if (!changes.length) return;
    endSync(); // stops polling for an earlier change
    set({ isSyncingNetworkState: true });
    const result = await currentClient().updateNetworkState(changes);
    if (!isSame()) return;
    // Switches the flag off for the failing paths; success switches it on again below.
    endSync();
    // After a lost response the change may still be applied.
    if (!result.isOk() && !mayHaveWorked(result.getFailure())) return;
    const after = before.lastUpdatedTimestamp;
    poll = { timer: setInterval(() => read(after), POLL_EVERY), end: setTimeout(endSync, POLL_FOR) };
    // The outcome is open here: polling goes on with the flag off, so the customer can already
    // make another change, and send would then stop this poll.
    if (!result.isOk()) return;
    set({
      isSyncingNetworkState: true,
      networkState: { ...get().networkState, lastUpdatedTimestamp: result.getSuccess().lastUpdatedTimestamp },
    });
  }

  /** Sends what a rule makes of the services; nothing for a service that the back end has not named. */
  const change =
    (rule: typeof withRuleChanged) =>
    (service: NetworkServiceState, changes: Changes): void => {
      const { networkState, isSyncingNetworkState } = get();
      if (isSyncingNetworkState) return; // the first tap wins
      // replace adds no service, but the rule would still switch others off, so a change to an
      // unknown service has to stop here.
      const isKnown = NetworkState.GetService(service.serviceType, networkState) !== null;
      if (isKnown) void send(rule(networkState.services, service, changes));
    };
  const changeRule = change(withRuleChanged);
  const forwardAll = change(withAllForwarded);
  const askForNumber = (onSave: (fmsisdn: string) => void) =>
    NavigationService.navigate('ForwardingNumberPage', { onSave });

  const operations = {
    getNetworkState: () => read(get().networkState.lastUpdatedTimestamp),

    // Spreads the answer over the present state, so a field it leaves out keeps its value.
    async syncNetworkState() {
      await untilAppReset.load(currentClient().syncNetworkState(), (synced) =>
        set({ networkState: { ...get().networkState, ...synced } }),
      );
    },

    updateCallerIdService: change((services, service, changes) => replace(services, changed(service, changes))),

    // The old attributes are spread in because changed replaces them as a whole; without them a
    // forwarding number would be lost.
    updateServiceNoReplyConditionTimer: (service: NetworkServiceState, noReplyConditionTimer: number) =>
      changeRule(service, { attributes: { ...service.responseData.attributes, noReplyConditionTimer } }),

    toggleServiceCFToVoicemail: (service: NetworkServiceState) =>
      changeRule(service, service.toVoicemail ? { isEnabled: false } : { cfToVoicemail: true, isEnabled: true }),

    toggleServiceCFToAnotherNumber: (service: NetworkServiceState) =>
      service.toAnotherNumber
        ? changeRule(service, { isEnabled: false })
        : operations.defaultNavigateForwardingNumberPage(service),

    // Opening the page sends nothing; the change goes out when onSave is called with a number.
    defaultNavigateForwardingNumberPage: (service: NetworkServiceState) =>
      askForNumber((fmsisdn) => {
        const { noReplyConditionTimer } = service;
        const isTimed = service.serviceType === CallForwardUnanswered;
        const attributes = isTimed ? { fmsisdn, noReplyConditionTimer } : { fmsisdn };
        changeRule(service, { isEnabled: true, cfToVoicemail: false, attributes });
      }),

    // Switching off goes through changeRule, so the rules that forwardAll has switched off are not
    // switched on again.
    toggleServiceAllCFToVoicemail: (service: NetworkServiceState) =>
      service.toVoicemail
        ? changeRule(service, { isEnabled: false })
        : forwardAll(service, { cfToVoicemail: true, isEnabled: true }),

    toggleServiceAllCFToAnotherNumber: (service: NetworkServiceState) =>
      service.toAnotherNumber
        ? changeRule(service, { isEnabled: false })
        : operations.allCFNavigateForwardingNumberPage(service),

    allCFNavigateForwardingNumberPage: (service: NetworkServiceState) =>
      askForNumber((fmsisdn) =>
        forwardAll(service, { isEnabled: true, cfToVoicemail: false, attributes: { fmsisdn } }),
      ),
  };

  return {
    ...operations,
    resetNetworkState() {
      // Timers first: an interval left running would go on reading after the reset.
      endSync();
      set(noNetworkState);
    },
  };
}

export function deriveFromNetworkState({ networkState }: Held) {
  const service = (type: string) => NetworkState.GetService(type, networkState);
  const callForwardAllService = service(CallForwardAll);
  return {
    callerIdService: service(CallerId),
    callForwardAllService,
    callForwardUnansweredService: service(CallForwardUnanswered),
    callForwardUnreachableService: service(ServiceTypes.CallForwardUnreachable),
    callForwardBusyService: service(ServiceTypes.CallForwardBusy),
    callForwardAllIsOn: Boolean(callForwardAllService?.isEnabled || callForwardAllService?.toVoicemail),
  };
}
