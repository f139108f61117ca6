import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { fillDated } from '../../../models/formatters/fillDated';
import { nextRenewal } from '../../../stores/service/nextRenewal';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';

/** Takes an entry off the schedule. Resolves whether it is gone. */
async function takeOff(id: string | number | null) {
  if (id === null) return false;
  const { hydrate } = ServiceContext.getState();
  const result = await currentClient().removeFromATUSchedule([id]);
  if (result.isOk()) await hydrate();
  const fate = await fateOf(result, async () => {
    await hydrate();
    return !ServiceContext.getState().atuSchedule.items.some((item) => item.id === id);
  });
  return fate === 'done';
}

/** Ends calls abroad with the next renewal. */
export function IDDRemoveModalPage() {
  const navigation = useAppNavigation();
  const [{ id, renewal }] = useState(() => {
    const service = ServiceContext.getState();
    return { id: service.atuScheduleIDDAddon.id, renewal: nextRenewal(service) };
  });
  const [hasFailed, setHasFailed] = useState(false);
  const close = () => navigation.goBack();

  if (hasFailed) {
    return (
      <ModalPage
        theme="salmon"
        iconRef="error"
        title={AppTexts.IDDRMP_Title_error}
        subtitle={AppTexts.IDDRMP_Subtitle_error}
        primaryButton={AppTexts.IDDRMP_ButtonLabel_error}
        onPrimaryAction={close}
        onClose={close}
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
      onPrimaryAction={async () => ((await takeOff(id)) ? close() : setHasFailed(true))}
      onClose={close}
    />
  );
}
