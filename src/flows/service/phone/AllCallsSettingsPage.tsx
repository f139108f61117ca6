import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { ForwardingPage } from './ForwardingPage';

/** Forwarding all calls switches the other rules off. */
export const AllCallsSettingsPage = () => (
  <ForwardingPage
    rule={useServiceContext((store) => store.callForwardAllService)}
    toVoicemail={(rule) => ServiceContext.getState().toggleServiceAllCFToVoicemail(rule)}
    toAnotherNumber={(rule) => ServiceContext.getState().toggleServiceAllCFToAnotherNumber(rule)}
    askForNumber={(rule) => ServiceContext.getState().allCFNavigateForwardingNumberPage(rule)}
  />
);
