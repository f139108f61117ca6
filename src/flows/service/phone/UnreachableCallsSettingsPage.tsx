/*
 * Shows the store's rule for unreachable calls in ForwardingPage, with the shared handlers and no
 * delay row.
 */
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { ForwardingPage, ruleChanges } from './ForwardingPage';

export const UnreachableCallsSettingsPage = () => (
  <ForwardingPage {...ruleChanges} rule={useServiceContext((store) => store.callForwardUnreachableService)} />
);
