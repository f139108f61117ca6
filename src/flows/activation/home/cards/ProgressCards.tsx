/*
 * Shows the two cards on which the customer only waits: for a new number, or for one that is being
 * brought over. Each reports its step on opening and runs its own reload timer, for which the home
 * page leaves its own out.
 */
import { AppTexts } from '../../../../base/AppTexts';
import { useActivateContext } from '../../../../stores/activate/ActivateContext';
import { FormsNamesEnum } from '../../../../stores/analytics/forms';
import { useOrderContext } from '../../../../stores/order/OrderContext';
import { CardWithProgress } from '../../../../ui/cards/sim/CardWithProgress';
import { useOnOpen } from '../../../../ui/hooks/useOnOpen';
import { useReloadEvery } from '../useReloadEvery';
import { reportStep } from './cardReports';
import { portingCountdown } from './portingCountdown';

/** The network gets a new number ready. */
export function NewNumberActivationInProgress() {
  const simType = useOrderContext(({ order }) => order.simType);
  useReloadEvery(10_000);
  // The form is named here because reportStep would otherwise take the porting one.
  useOnOpen(() => reportStep('NewNumberActivationInProgress', {}, FormsNamesEnum.APP_ACTIVATION__SCAN_SIM));
  return <CardWithProgress isSpinning title={AppTexts.THPNN_AIP_Title} text={AppTexts.THPNN_AIP_Text[simType]} />;
}

/** The number is on its way from the previous provider. */
export function PortNumberPortingInProgress() {
  const simType = useOrderContext(({ order }) => order.simType);
  const start = useActivateContext(({ service }) => service.portInitiatedTstamp);
  // What the hook returns serves as the present time, so the countdown moves on with the timer.
  // With 30 of 120 minutes gone the card shows 75 percent and '1h 31m'; with no start it spins,
  // without progress or label.
  const countdown = portingCountdown(start, useReloadEvery(30_000));
  useOnOpen(() => reportStep('PortNumberInProgress'));
  return (
    <CardWithProgress
      isSpinning={!countdown}
      progress={countdown?.progress}
      progressLabel={countdown?.label}
      title={AppTexts.THPPN_PIP_Title}
      text={AppTexts.THPPN_PIP_Text}
      footer={AppTexts.THPPN_PIP_Footer[simType]}
    />
  );
}
