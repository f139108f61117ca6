/*
 * Asks whether the service shall end and offers a pause instead. ScheduleModalPage sends the
 * cancellation and closes once the reloaded service no longer has atuSchedule.isEnabled set. The
 * second button leads to the pause page, and when the customer returns from there, isResting can
 * hold the main button back for a moment.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useIsInFront } from '../../../ui/hooks/useIsInFront';
import { useLingering } from '../../../ui/hooks/useLingering';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { fillRenewal } from '../fillRenewal';
import { ScheduleModalPage } from './ScheduleModalPage';

/**
 * While the cancellation runs, this replaces the question altogether, buttons included.
 */
const processing = {
  iconRef: 'loading',
  title: 'Processing',
  subtitle: 'It might take a few seconds, please wait.',
};

/** Ends the service with the payment cycle. */
export function ServiceCancelModalPage() {
  const navigation = useAppNavigation();
  const date = useServiceContext((service) => service.nextRenewal);
  // Still true if the customer comes back without having paused. isResting is then false at once,
  // and the service can be cancelled without a wait.
  const canPause = useServiceContext((service) => service.canPausePlan);
  // Once the plan is paused instead, this button comes up where the customer may still be tapping.
  const isResting = useLingering(!useIsInFront(), 3000) && !canPause;
  useOnOpen(() => Actioner.trigger(keyDefs.PAGE_VISIT, { pageName: 'Cancel My Plan' }));
  return (
    <ScheduleModalPage
      iconRef="family"
      title={AppTexts.SCMP_Title}
      subtitle={fillRenewal(AppTexts.SCMP_Subtitle, date)}
      primaryButton={AppTexts.SCMP_PrimaryButton}
      secondaryButton={AppTexts.SCMP_SecondaryButton}
      onSecondaryAction={() => navigation.navigate('PlanPauseModalPage')}
      change={() => currentClient().cancelService()}
      isDone={({ atuSchedule }) => !atuSchedule.isEnabled}
      reports="USE_CANCEL_PLAN"
      processing={processing}
      isResting={isResting}
      failure="Could not cancel your service"
    />
  );
}
