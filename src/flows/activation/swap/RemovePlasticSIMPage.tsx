/*
 * Asks the customer to take out the old card and then writes that to the order. The page starts as
 * a question; its button runs `noteRemoval`, whose fate either closes the page or turns it into
 * the failure state. There the same button only closes, so a new try means opening the page again.
 */
import { useState } from 'react';
import { ESIMReplacementStatusEnum, ProcessingPageStateEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { type Fate, fateOf } from '../../../client/fateOf';
import { activationInDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ModalPage } from '../../../ui/modal/ModalPage';

const { CONFIRM, FAILURE } = ProcessingPageStateEnum;
const { RPlSP_Icon, RPlSP_Title, RPlSP_Subtitle, RPlSP_PrimaryButton } = AppTexts;
const REMOVED = ESIMReplacementStatusEnum.SETUP_WITH_REMOVAL_DONE;

/** Notes in the order that the old card is out of the phone. */
async function noteRemoval(): Promise<Fate> {
  // The session is taken once and handed to the read, the update and the check, so all three
  // concern the sign-in that began here.
  const { currentSession, getOrder, updateESIMReplacementStatus } = OrderContext.getState();
  const session = currentSession();
  const read = await getOrder(session);
  // Nothing has been written at this point, so a failed read can be reported as a plain refusal.
  if (!read.isOk()) return 'refused';
  // Another phone may have ended the swap, which this would begin anew.
  if (!read.getSuccess().isSwappingESIM) return 'done';
  // Reads the order afresh. If that read fails too, the comparison is false and the removal counts
  // as not noted.
  const isNoted = async () => (await getOrder(session)).getSuccess()?.ESIMSwapState === REMOVED;
  return fateOf(await updateESIMReplacementStatus(REMOVED, session), isNoted);
}

/** Asks to take the old card out of the phone. */
export function RemovePlasticSIMPage() {
  const navigation = useAppNavigation();
  const [failure, setFailure] = useState<Exclude<Fate, 'done'> | null>(null);
  const state = failure ? FAILURE : CONFIRM;
  const close = () => navigation.goBack();

  async function confirm() {
    const fate = await block(noteRemoval, 1000);
    if (fate === 'done') close();
    else setFailure(fate);
  }

  return (
    <ModalPage
      iconRef={RPlSP_Icon[state]}
      title={RPlSP_Title[state]}
      subtitle={RPlSP_Subtitle[state]}
      {...(failure === 'open' && activationInDoubt)}
      primaryButton={RPlSP_PrimaryButton[state]}
      onPrimaryAction={failure ? close : confirm}
      onClose={close}
    />
  );
}
