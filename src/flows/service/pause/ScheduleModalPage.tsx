import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { useAppNavigation } from '../../../base/routeParams';
import { type Fate, fateOf } from '../../../client/fateOf';
import type { Outcome } from '../../../client/Outcome';
import { openHelp } from '../../../stores/EventBus';
import { inDoubt } from '../../../stores/inDoubt';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import type { ServiceState } from '../purchase/PurchasePage';
import { readAgainAnd } from '../readAgainAnd';

type Props = Omit<ModalPageProps, 'onPrimaryAction' | 'onClose'> & {
  change(): Outcome<unknown>;
  /** Whether the reloaded service has taken the change. */
  isDone(service: ServiceState): boolean;
  reports: 'USE_PAUSE_PLAN' | 'USE_RESUME_PLAN' | 'USE_CANCEL_PLAN';
  /** What the page says if the change is refused. */
  failure: string;
  /** Takes the place of the question while the change runs. Without it the button shows that. */
  processing?: ModalPageProps;
  /** Whether the main button ignores presses for the moment. */
  isResting?: boolean;
};

/** Asks whether the next renewals shall change, and changes them. It closes once the service has reloaded. */
export function ScheduleModalPage({ change, isDone, reports, failure, processing, isResting, ...question }: Props) {
  const navigation = useAppNavigation();
  const [state, setState] = useState<'asking' | 'running' | Exclude<Fate, 'done'>>('asking');
  /** The question as the customer has answered it: while the service reloads, its date isn't known. */
  const [answered, setAnswered] = useState<typeof question | null>(null);
  const close = () => navigation.goBack();
  const report = () => Actioner.trigger(keyDefs[reports]);

  async function run() {
    setState('running');
    setAnswered(question);
    const result = await change();
    if (result.isOk()) report();
    await ServiceContext.getState().hydrateAfterChange();
    const fate = await fateOf(result, async () => isDone(ServiceContext.getState()));
    if (fate !== 'done') return setState(fate);
    if (!result.isOk()) report(); // the response got lost
    close();
  }

  if (state === 'running' && processing) return <ModalPage theme="salmon" iconTheme="pink" {...processing} />;
  if (state === 'refused' || state === 'open') {
    return (
      <ModalPage
        theme="salmon"
        iconTheme="pink"
        {...(state === 'open' ? inDoubt : { iconRef: 'error', title: failure })}
        primaryButton="Chat To Us"
        onPrimaryAction={openHelp}
        secondaryButton="Dismiss"
        onSecondaryAction={readAgainAnd(close)}
        onClose={readAgainAnd(close)}
      />
    );
  }
  return (
    <ModalPage
      theme="salmon"
      iconTheme="pink"
      {...(answered ?? question)}
      onPrimaryAction={isResting ? null : run}
      onClose={close}
    />
  );
}
