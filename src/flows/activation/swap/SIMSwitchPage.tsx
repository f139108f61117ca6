import { useState } from 'react';
import { ProcessingPageStateEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { fateOf } from '../../../client/fateOf';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { isSwitched } from './swapRules';

const { CONFIRM, LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { SSP_Icon, SSP_Title, SSP_Subtitle, SSP_PrimaryButton } = AppTexts;

/** Moves the number to the SIM that was scanned, or to the eSIM of a swap. The old SIM ends with that. */
export function SIMSwitchPage() {
  const navigation = useAppNavigation();
  const { simCardNumber = null } = useRouteParams<'SIMSwitchPage'>();
  const [isConfirmed, setIsConfirmed] = useState(false);
  const [{ simType, msisdn }] = useState(() => ({
    simType: simCardNumber ? SIMTypeEnum.PLASTIC : SIMTypeEnum.ESIM,
    msisdn: FormatMobile(ServiceContext.getState().service.msisdn ?? ''),
  }));
  const close = () => navigation.goBack();

  async function switchSIM() {
    const { order, performSIMSwap } = OrderContext.getState();
    const result = await block(() => performSIMSwap(simCardNumber), 3000);
    const isMoved = async () => {
      const service = (await ServiceContext.getState().getService()).getSuccess();
      if (!service) return false;
      if (simCardNumber) return service.sim === simCardNumber;
      return order.isSwappingESIM && isSwitched(OrderContext.getState().order, service);
    };
    const isDone = (await fateOf(result, isMoved)) === 'done';
    if (isDone) await ActivateContext.getState().hydrate();
    const state = isDone ? SUCCESS : FAILURE;
    return {
      iconRef: SSP_Icon[state],
      title: isDone ? SSP_Title[SUCCESS][simType] : SSP_Title[FAILURE],
      subtitle: isDone ? SSP_Subtitle[SUCCESS][simType] : SSP_Subtitle[FAILURE],
      primaryButton: SSP_PrimaryButton[state],
      onPrimaryAction: close,
      back: 'primary' as const,
    };
  }

  if (isConfirmed) {
    return (
      <ProcessingPage
        testID="sim-switch"
        iconRef={SSP_Icon[LOADING]}
        title={SSP_Title[LOADING]}
        subtitle={SSP_Subtitle[LOADING]}
        work={switchSIM}
      />
    );
  }
  return (
    <ModalPage
      testID="sim-switch"
      iconRef={SSP_Icon[CONFIRM]}
      title={SSP_Title[CONFIRM][simType]}
      subtitle={fillText(SSP_Subtitle[CONFIRM][simType], { msisdn })}
      primaryButton={SSP_PrimaryButton[CONFIRM]}
      onPrimaryAction={() => setIsConfirmed(true)}
      onClose={close}
    />
  );
}
