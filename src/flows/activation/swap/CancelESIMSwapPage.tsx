import { useState } from 'react';
import { ProcessingPageStateEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fateOf } from '../../../client/fateOf';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';

const { CONFIRM, LOADING, FAILURE } = ProcessingPageStateEnum;
const { CESP_Icon, CESP_Title, CESP_Subtitle, CESP_PrimaryButton } = AppTexts;

/** Gives up the swap to an eSIM. The SIM in use stays. */
export function CancelESIMSwapPage() {
  const navigation = useAppNavigation();
  const [swapType] = useState(() => OrderContext.getState().order.swapType ?? SWAPTypeEnum.ESIM2ESIM);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const close = () => navigation.goBack();

  async function cancel() {
    const { cancelSIMSwap, hydrate } = OrderContext.getState();
    const result = await cancelSIMSwap();
    const isOver = async () => (await hydrate()).isOk() && !OrderContext.getState().order.isSwappingESIM;
    if ((await fateOf(result, isOver)) !== 'done') {
      return {
        iconRef: CESP_Icon[FAILURE],
        title: CESP_Title[FAILURE],
        subtitle: result.getFailure()?.message,
        primaryButton: CESP_PrimaryButton[FAILURE],
        onPrimaryAction: close,
      };
    }
    await hydrate();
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
