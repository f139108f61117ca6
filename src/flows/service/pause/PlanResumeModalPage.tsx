import { DateTime } from 'luxon';
import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { isRenewalUnpaid } from '../../../models/SDKModels';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { fillRenewal } from '../fillRenewal';
import { ScheduleModalPage } from './ScheduleModalPage';

/** Takes a pause back before it has begun. */
export function PlanResumeModalPage() {
  // With a renewal unpaid, the subscription renews as soon as it goes on.
  const isOverdue = useServiceContext(({ planState }) => isRenewalUnpaid(planState));
  const renewal = useServiceContext((service) => service.nextRenewal);
  return (
    <ScheduleModalPage
      iconRef="play"
      title={AppTexts.PRMP_Title}
      subtitle={fillRenewal(AppTexts.PRMP_Subtitle, isOverdue ? DateTime.now() : renewal)}
      primaryButton={AppTexts.PRMP_PrimaryButton}
      change={() => currentClient().unpausePlan()}
      isDone={({ atuSchedule }) => !atuSchedule.isPaused}
      reports="USE_RESUME_PLAN"
      failure="Could not resume your subscription"
    />
  );
}
