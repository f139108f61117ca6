/*
 * Adds a delay to the usual forwarding page: askForDelay opens a duration page that starts with
 * the rule's present timer.
 */
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { ForwardingPage, ruleChanges } from './ForwardingPage';

/** Calls ring for a while before they are forwarded. */
export function UnansweredCallsSettingsPage() {
  const navigation = useAppNavigation();
  return (
    <ForwardingPage
      {...ruleChanges}
      rule={useServiceContext((store) => store.callForwardUnansweredService)}
      askForDelay={(rule) =>
        navigation.navigate('ActivateVoicemailDurationPage', {
          initialValue: rule.noReplyConditionTimer,
          // The callback keeps the rule from the moment of the tap, even if the store has loaded a
          // newer one meanwhile.
          onSubmit: (seconds) => ServiceContext.getState().updateServiceNoReplyConditionTimer(rule, seconds),
        })
      }
    />
  );
}
