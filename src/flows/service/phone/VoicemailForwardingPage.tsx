/*
 * Lists the four forwarding rules with their state, and each row leads to the page that changes
 * its rule. The rows read the store themselves, so the page only starts a load when no rule is
 * known yet.
 */
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';

/**
 * One record ties a label to a store field and a route. The literal types let name index the store
 * and page go to navigate, so a wrong name fails to compile.
 */
const rules = [
  { label: 'All calls', name: 'callForwardAllService', page: 'AllCallsSettingsPage' },
  { label: 'When unanswered', name: 'callForwardUnansweredService', page: 'UnansweredCallsSettingsPage' },
  { label: 'When unreachable', name: 'callForwardUnreachableService', page: 'UnreachableCallsSettingsPage' },
  { label: 'When busy', name: 'callForwardBusyService', page: 'BusyCallsSettingsPage' },
] as const;

function RuleRow({ label, name, page }: (typeof rules)[number]) {
  const navigation = useAppNavigation();
  const rule = useServiceContext((store) => store[name]);
  const isSyncing = useServiceContext((store) => store.isSyncingNetworkState);
  // An unknown rule for all calls counts as off. When it is on, the other three rows are dimmed,
  // while disabled still depends on each row's own rule.
  const isOverruled = useServiceContext((store) => Boolean(store.callForwardAllService?.isEnabled));
  return (
    <CardSwitchItem
      label={label}
      labelOnly
      showArrow
      value={rule?.isEnabled}
      isLoading={isSyncing}
      disabled={!rule}
      forceLowOpacity={isOverruled && name !== 'callForwardAllService'}
      onPress={() => navigation.navigate(page)}
    />
  );
}

/** Where calls go that the customer doesn't take. */
export function VoicemailForwardingPage() {
  useOnOpen(() => {
    const store = ServiceContext.getState();
    // One known rule is enough to skip the request.
    if (rules.every(({ name }) => !store[name])) void store.getNetworkState();
  });
  return (
    <ScrollLayout testID="voicemail-forwarding" insetForFixedNavBar>
      <Card>
        {rules.map((rule) => (
          <RuleRow key={rule.name} {...rule} />
        ))}
      </Card>
    </ScrollLayout>
  );
}
