import { useState } from 'react';
import { ProcessingPageStateEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fateOf } from '../../../client/fateOf';
import type { ErrorResponse } from '../../../models/SDKModels';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { canCancelSwap } from './swapRules';

const { CONFIRM, LOADING, FAILURE } = ProcessingPageStateEnum;
const { CESP_Icon, CESP_Title, CESP_Subtitle, CESP_PrimaryButton } = AppTexts;

/** Gives up the swap to an eSIM. The SIM in use stays. */
export function CancelESIMSwapPage() {
  const navigation = useAppNavigation();
  const [swapType] = useState(() => OrderContext.getState().order.swapType ?? SWAPTypeEnum.ESIM2ESIM);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const close = () => navigation.goBack();

  const fail = (failure?: ErrorResponse) => ({
    iconRef: CESP_Icon[FAILURE],
    title: CESP_Title[FAILURE],
    subtitle: failure?.message,
    primaryButton: CESP_PrimaryButton[FAILURE],
    onPrimaryAction: close,
  });

  async function cancel() {
    const { order, cancelSIMSwap, hydrate } = OrderContext.getState();
    // The number may have moved since, by a switch whose answer got lost. Then only the new eSIM is left.
    const service = await ServiceContext.getState().getService();
    if (!service.isOk()) return fail(service.getFailure());
    if (canCancelSwap(order, service.getSuccess())) {
      const result = await cancelSIMSwap();
      const isOver = async () => (await hydrate()).isOk() && !OrderContext.getState().order.isSwappingESIM;
      if ((await fateOf(result, isOver)) !== 'done') return fail(result.getFailure());
      await hydrate();
    }
    close();
    return null;
  }

  if (isConfirmed) {
    return (
      <ProcessingPage
        iconRef={CESP_Icon[LOADING]}
        title={CESP_Title[LOADING]}
        subtitle={CESP_Subtitle[LOADING]}
        work={cancel}
      />
    );
  }
  return (
    <ModalPage
      iconRef={CESP_Icon[CONFIRM]}
      title={CESP_Title[CONFIRM][swapType]}
      subtitle={CESP_Subtitle[CONFIRM][swapType]}
      primaryButton={CESP_PrimaryButton[CONFIRM]}
      onPrimaryAction={() => setIsConfirmed(true)}
      onClose={close}
    />
  );
}
