/*
 * Asks for a confirmation and then swaps itself for a processing page that runs `cancel`. That
 * function reads the order and the service afresh, cancels only if the swap rules still allow it,
 * and finds out what became of the request. It either returns the content of an answer page or
 * closes the page and returns null.
 */
import { useState } from 'react';
import { ProcessingPageStateEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fateOf } from '../../../client/fateOf';
import { activationInDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { ModalPage, type ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { canCancelSwap } from './swapRules';

const { CONFIRM, LOADING, FAILURE } = ProcessingPageStateEnum;
const { CESP_Icon, CESP_Title, CESP_Subtitle, CESP_PrimaryButton } = AppTexts;

/** Gives up the swap to an eSIM. The SIM in use stays. */
export function CancelESIMSwapPage() {
  const navigation = useAppNavigation();
  // Read once, so that the texts of the question stay the same if the order in the store changes
  // meanwhile. An order without a swap type gets the texts for ESIM2ESIM.
  const [swapType] = useState(() => OrderContext.getState().order.swapType ?? SWAPTypeEnum.ESIM2ESIM);
  const [isConfirmed, setIsConfirmed] = useState(false);
  const close = () => navigation.goBack();

  // The button and its action come after the spread, so they replace any that `content` brings
  // along.
  const answer = (content: ModalPageProps) => ({
    ...content,
    primaryButton: CESP_PrimaryButton[FAILURE],
    onPrimaryAction: close,
  });
  const fail = (subtitle?: string) => answer({ iconRef: CESP_Icon[FAILURE], title: CESP_Title[FAILURE], subtitle });

  async function cancel() {
    const { currentSession, getOrder, cancelSIMSwap, hydrate } = OrderContext.getState();
    // Taken before the first await and handed to each order request below, so that they all belong
    // to the session in which the customer confirmed.
    const session = currentSession();
    // The number may have moved since, after a lost response or on another phone. Then only the new eSIM works.
    const [order, service] = await Promise.all([getOrder(session), ServiceContext.getState().getService()]);
    if (!order.isOk()) return fail(order.getFailure().message);
    if (!service.isOk()) return fail(service.getFailure().message);
    // The type from the fresh order, not the one held in state, which serves the texts only.
    const { swapType } = order.getSuccess();
    if (canCancelSwap(order.getSuccess(), service.getSuccess())) {
      const result = await cancelSIMSwap(swapType, session);
      // Only an explicit false proves that the swap is over. If this read fails, the comparison is
      // with undefined, and the outcome isn't taken for a success.
      const isOver = async () => (await getOrder(session)).getSuccess()?.isSwappingESIM === false;
      const fate = await fateOf(result, isOver);
      if (fate === 'open') return answer(activationInDoubt);
      if (fate === 'refused') return fail(result.getFailure()?.message);
      await hydrate();
    }
    // Reached after a successful cancel, and also when the swap can't be cancelled any more. In
    // the second case nothing was sent, and the page closes without a message.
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
