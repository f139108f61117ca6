/*
 * Words the question of a pause and supplies its request, while ScheduleModalPage does the asking,
 * sending and closing. The pause counts as done once the reloaded service has atuSchedule.isPaused
 * set.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { fillRenewal } from '../fillRenewal';
import { ScheduleModalPage } from './ScheduleModalPage';

/** Pauses the subscription from the next renewal on. */
export function PlanPauseModalPage() {
  const navigation = useAppNavigation();
  // Null while the next renewal isn't known, and fillRenewal then leaves the day out of the
  // subtitle. ScheduleModalPage keeps the wording the customer answered, so the date doesn't
  // vanish during the reload.
  const date = useServiceContext((service) => service.nextRenewal);
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Pause Page' }));
  return (
    <ScheduleModalPage
      iconRef="pause"
      title={AppTexts.PPMP_Title}
      subtitle={fillRenewal(AppTexts.PPMP_Subtitle, date)}
      primaryButton={AppTexts.PPMP_PrimaryButton}
      secondaryButton={AppTexts.PPMP_SecondaryButton}
      onSecondaryAction={() => navigation.goBack()}
      change={() => currentClient().pausePlan()}
      isDone={({ atuSchedule }) => Boolean(atuSchedule.isPaused)}
      reports="USE_PAUSE_PLAN"
      failure="Could not pause your subscription"
    />
  );
}
