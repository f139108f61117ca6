/*
 * Asks for confirmation and then moves the number to another SIM. The button sets `isConfirmed`,
 * which replaces the question by a `ProcessingPage` with `switchSIM` as its work. That requests
 * the swap, lets `fateOf` settle the outcome with the help of `isMoved`, and turns the fate into
 * an answer. With a `simCardNumber` in the params the target is a card, without one it is the eSIM
 * of a swap.
 */
import { useState } from 'react';
import { ProcessingPageStateEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { fateOf } from '../../../client/fateOf';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { inDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { isSwitched } from './swapRules';

const { CONFIRM, LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { SSP_Icon, SSP_Title, SSP_Subtitle, SSP_PrimaryButton } = AppTexts;

const MAY_HAVE_MOVED = 'If your old SIM stops working, your number has moved to the new one.';

/** Moves the number to the SIM that was scanned, or to the eSIM of a swap. The old SIM ends with that. */
export function SIMSwitchPage() {
  const navigation = useAppNavigation();
  const { simCardNumber = null } = useRouteParams<'SIMSwitchPage'>();
  const [isConfirmed, setIsConfirmed] = useState(false);
  // Kept from the first render, since the service in the store changes during the switch and the
  // texts should not change with it.
  const [{ simType, msisdn }] = useState(() => ({
    simType: simCardNumber ? SIMTypeEnum.PLASTIC : SIMTypeEnum.ESIM,
    msisdn: FormatMobile(ServiceContext.getState().service.msisdn ?? ''),
  }));
  const close = () => navigation.goBack();

  async function switchSIM() {
    // Order and old SIM are read before the request: `isMoved` needs the state from before, and
    // its own reload renews the store.
    const { order, performSIMSwap } = OrderContext.getState();
    const { sim: oldSIM } = ServiceContext.getState().service;
    const result = await block(() => performSIMSwap(simCardNumber), 3000);
    const isMoved = async () => {
      const service = (await ServiceContext.getState().getService()).getSuccess();
      // A failed read proves nothing, so it counts as not moved.
      if (!service) return false;
      // The service must be on the scanned card and must not have been there before. With '1' as
      // the old SIM, a scanned '2' that is now in use gives true; a scanned '1' gives false, as
      // nothing has moved.
      if (simCardNumber) return service.sim === simCardNumber && simCardNumber !== oldSIM;
      // `order` is the one from before the switch and tells whether a swap was running; the store
      // gives the current one for the comparison.
      return order.isSwappingESIM && isSwitched(OrderContext.getState().order, service);
    };
    const fate = await fateOf(result, isMoved);
    if (fate === 'done') await ActivateContext.getState().hydrate();
    const answers = {
      done: {
        iconRef: SSP_Icon[SUCCESS],
        title: SSP_Title[SUCCESS][simType],
        subtitle: SSP_Subtitle[SUCCESS][simType],
      },
      refused: { iconRef: SSP_Icon[FAILURE], title: SSP_Title[FAILURE], subtitle: SSP_Subtitle[FAILURE] },
      open: { ...inDoubt, subtitle: MAY_HAVE_MOVED },
    };
    return {
      ...answers[fate],
      primaryButton: SSP_PrimaryButton[fate === 'done' ? SUCCESS : FAILURE],
      // In doubt, the stores are refreshed only after closing and without waiting, so the customer
      // isn't held up; after `done` they were already reloaded above.
      onPrimaryAction() {
        close();
        if (fate === 'open') void ActivateContext.getState().refresh();
      },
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
