import { useState } from 'react';
import { ESIMReplacementStatusEnum, ProcessingPageStateEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { fateOf } from '../../../client/fateOf';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ModalPage } from '../../../ui/modal/ModalPage';

const { CONFIRM, FAILURE } = ProcessingPageStateEnum;
const { RPlSP_Icon, RPlSP_Title, RPlSP_Subtitle, RPlSP_PrimaryButton } = AppTexts;

/** Asks to take the old card out of the phone. */
export function RemovePlasticSIMPage() {
  const navigation = useAppNavigation();
  const [state, setState] = useState<typeof CONFIRM | typeof FAILURE>(CONFIRM);
  const close = () => navigation.goBack();

  async function confirm() {
    const { updateESIMReplacementStatus, getOrder } = OrderContext.getState();
    const done = ESIMReplacementStatusEnum.SETUP_WITH_REMOVAL_DONE;
    const result = await block(() => updateESIMReplacementStatus(done), 1000);
    const isNoted = async () => (await getOrder()).getSuccess()?.ESIMSwapState === done;
    if ((await fateOf(result, isNoted)) === 'done') close();
    else setState(FAILURE);
  }

  return (
    <ModalPage
      iconRef={RPlSP_Icon[state]}
      title={RPlSP_Title[state]}
      subtitle={RPlSP_Subtitle[state]}
      primaryButton={RPlSP_PrimaryButton[state]}
      onPrimaryAction={state === CONFIRM ? confirm : close}
      onClose={close}
    />
  );
}
