/*
 * Draws one forwarding rule as two cards, each with a switch, and passes taps to the handlers that
 * its caller supplies. The rule comes in as a prop and changes go out through store actions, so
 * the page keeps no copy of its own. ruleChanges holds the handlers that several callers spread
 * into it.
 */
import type { NetworkServiceState } from '../../../client/records/NetworkServiceState';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { ServiceContext, useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardSwitchItem } from '../../../ui/fields/CardSwitchItem';
import { ScrollLayout } from '../../../ui/frames/ScrollLayout';

type Change = (rule: NetworkServiceState) => void;
type Props = {
  /** Null while nobody knows how the line is set. Then nothing can be changed. */
  rule: NetworkServiceState | null;
  toVoicemail: Change;
  toAnotherNumber: Change;
  askForNumber: Change;
  /** For a rule that waits before it forwards. */
  askForDelay?: Change;
};

/** The usual ways to change a rule that holds for some calls only. */
export const ruleChanges = {
  // getState runs at the tap, so the action comes from the current store. With satisfies, rule
  // gets its type while the three keys stay known as present, which lets callers spread them into
  // required props.
  toVoicemail: (rule) => ServiceContext.getState().toggleServiceCFToVoicemail(rule),
  toAnotherNumber: (rule) => ServiceContext.getState().toggleServiceCFToAnotherNumber(rule),
  askForNumber: (rule) => ServiceContext.getState().defaultNavigateForwardingNumberPage(rule),
} satisfies Partial<Record<keyof Props, Change>>;

/** One rule of call forwarding: to voicemail or to a number. */
export function ForwardingPage({ rule, toVoicemail, toAnotherNumber, askForNumber, askForDelay }: Props) {
  const isLoading = useServiceContext((store) => store.isSyncingNetworkState);
  // Wraps a change for use as a press handler. With a null rule the tap does nothing, so handlers
  // can count on a rule.
  const run = (change: Change) => () => rule && change(rule);
  const common = { isLoading, disabled: !rule };
  // Without askForDelay this gives undefined and no row appears. Both cards show the same timer,
  // for example 15 as "15s", but the row is active only under the switch that is on. A missing
  // rule counts as off through the default.
  const delay = (isOn = false) =>
    askForDelay && (
      <CardTodoItem
        label="Activate after..."
        extraLabel={rule && `${rule.noReplyConditionTimer}s`}
        isActive={isOn && !isLoading}
        isLoading={isLoading}
        onPress={run(askForDelay)}
      />
    );
  return (
    <ScrollLayout insetForFixedNavBar>
      <Card>
        <CardSwitchItem {...common} label="To voicemail" value={rule?.toVoicemail} onSwitch={run(toVoicemail)} />
        {delay(rule?.toVoicemail)}
      </Card>
      <Card>
        <CardSwitchItem
          {...common}
          label="To another number"
          value={rule?.toAnotherNumber}
          onSwitch={run(toAnotherNumber)}
        />
        {delay(rule?.toAnotherNumber)}
        <CardTodoItem
          label="Forward to…"
          extraLabel={FormatMobile(rule?.fmsisdn)}
          isActive={Boolean(rule?.toAnotherNumber) && !isLoading}
          isLoading={isLoading}
          onPress={run(askForNumber)}
        />
      </Card>
    </ScrollLayout>
  );
}
