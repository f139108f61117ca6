/*
 * Shows the store's busy-call rule in ForwardingPage with the shared ruleChanges handlers and
 * without a delay row.
 */
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ForwardingPage, ruleChanges } from './ForwardingPage';

export const BusyCallsSettingsPage = () => (
  <ForwardingPage {...ruleChanges} rule={useServiceContext((store) => store.callForwardBusyService)} />
);
