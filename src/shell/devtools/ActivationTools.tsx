/*
 * Lists buttons that push an activation or number transfer forward, each holding a function that
 * returns a promise. Nothing is awaited here: a press hands the function to `run`, and DebugPage
 * waits for it, closes on success and reports a failure.
 */
import { Text } from 'react-native';
import { formatDate } from '../../models/formatters/dates';
import { useActivateContext } from '../../stores/activate/ActivateContext';
import { ButtonAction } from '../../ui/buttons/ButtonAction';
import { activationTriggers as triggers } from './activationTriggers';
import { ToolSection } from './ToolSection';
import { toolStyles } from './toolStyles';

/**
 * `run` takes the function itself, not a promise, so that the work begins only once the page is
 * marked busy.
 */
type Props = { isBusy: boolean; run: (work: () => Promise<unknown>) => void };

/** Moves an activation or the switch of a number on. */
export function ActivationTools({ isBusy, run }: Props) {
  const lastHydration = useActivateContext((activate) => activate.lastHydration);
  const isSwappingESIM = useActivateContext((activate) => activate.order.isSwappingESIM);
  // Labels serve as React keys and must differ. The triggers are passed without their object, so
  // they can't rely on `this`. The last entry depends on the order: during an eSIM swap it
  // cancels, otherwise it sets one up.
  const tools: [label: string, work: () => Promise<unknown>][] = [
    ['Reply correct SMS', triggers.replyCorrectSMS],
    ['Reply incorrect SMS', triggers.replyIncorrectSMS],
    ['Trigger success', triggers.triggerActivationSuccess],
    ['Trigger fail', triggers.triggerActivationFail],
    ['Trigger provider fail', triggers.triggerPortFailProviderError],
    isSwappingESIM
      ? ['Cancel eSIM Swap', triggers.cancelESIMSwap]
      : ['Allocate + successful eSIM setup', triggers.triggerSuccessfulESIMSetup],
  ];
  return (
    <ToolSection title="ACTIVATE & PORT" note="Use at your own risk." isBusy={isBusy}>
      {lastHydration && (
        <Text style={toolStyles.text}>
          Last hydration @ {formatDate(lastHydration, "ccc MMM dd yyyy HH:mm:ss 'GMT'ZZZ")}
        </Text>
      )}
      {tools.map(([label, work]) => (
        <ButtonAction key={label} disableBoundingBox showSeparator onPress={() => run(work)}>
          {label}
        </ButtonAction>
      ))}
    </ToolSection>
  );
}
