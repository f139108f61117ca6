/*
 * Asks whether the scheduled IDD add-on should end, removes it from the schedule, and shows either
 * the question or a failure. takeOff does the work and answers with a fate: 'done' closes the
 * modal, anything else is kept as the failure to draw.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { type Fate, fateOf } from '../../../client/fateOf';
import { fillDated } from '../../../models/formatters/fillDated';
import { inDoubt } from '../../../stores/inDoubt';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { readAgainAnd } from '../readAgainAnd';

const refused = { iconRef: 'error', title: AppTexts.IDDRMP_Title_error, subtitle: AppTexts.IDDRMP_Subtitle_error };

/** Takes an entry off the schedule. */
async function takeOff(id: string | number | null): Promise<Fate> {
  // Without a schedule entry there is nothing to remove, so no request is sent.
  if (id === null) return 'refused';
  const result = await currentClient().removeFromATUSchedule([id]);
  // Has to finish before the fate is judged, because the check below reads the store. It calls
  // getState again to see the reloaded state.
  await ServiceContext.getState().hydrateAfterChange();
  return fateOf(result, async () => !ServiceContext.getState().hasScheduledIDDAddon);
}

/** Ends calls abroad with the next renewal. */
export function IDDRemoveModalPage() {
  const navigation = useAppNavigation();
  // Taken once on opening. The reload after the removal may change both values in the store, and
  // the question must not change while it is still on screen.
  const [{ id, renewal }] = useState(() => {
    const service = ServiceContext.getState();
    return { id: service.atuScheduleIDDAddon.id, renewal: service.nextRenewal };
  });
  // Null means that the question is showing; 'done' is excluded because it closes the modal.
  const [failure, setFailure] = useState<Exclude<Fate, 'done'> | null>(null);
  const close = () => navigation.goBack();

  async function remove() {
    const fate = await takeOff(id);
    if (fate === 'done') close();
    else setFailure(fate);
  }

  // An open outcome gets the wording for doubt and not for refusal, as the removal may have gone
  // through. Either way of closing goes through readAgainAnd.
  if (failure) {
    return (
      <ModalPage
        theme="salmon"
        {...(failure === 'open' ? inDoubt : refused)}
        primaryButton={AppTexts.IDDRMP_ButtonLabel_error}
        onPrimaryAction={readAgainAnd(close)}
        onClose={readAgainAnd(close)}
      />
    );
  }
  return (
    <ModalPage
      theme="salmon"
      iconRef="alert"
      title={AppTexts.IDDRMP_Title}
      subtitle={fillDated(AppTexts.IDDRMP_Subtitle, renewal, 'd MMMM yyyy')}
      primaryButton={AppTexts.IDDRMP_ButtonLabel}
      onPrimaryAction={remove}
      onClose={close}
    />
  );
}
