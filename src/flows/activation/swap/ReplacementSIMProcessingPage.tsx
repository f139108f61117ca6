/*
 * Has the back end send the e-mail for a journey and shows how that went. `ProcessingPage` gets
 * `send` as its work and the loading texts for the time until it answers. `send` returns the props
 * of one of three answers: in doubt, failed or sent.
 */
import { ProcessingPageStateEnum, SIMTypeEnum, type SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import { fillText } from '../../../models/formatters/fillText';
import { AccountContext } from '../../../stores/account/AccountContext';
import { inDoubt } from '../../../stores/inDoubt';
import { OrderContext } from '../../../stores/order/OrderContext';
import type { ModalPageProps } from '../../../ui/modal/ModalPage';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { journeys } from './swapRules';

const { LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { RSPP_Icon, RSPP_Title, RSPP_Subtitle, RSPP_Subtitle_ESIM, RSPP_PrimaryButton } = AppTexts;

const MAY_COME = 'Please check your email before you try again.';

/** Has the e-mail sent whose link orders the SIM. */
export function ReplacementSIMProcessingPage() {
  const navigation = useAppNavigation();
  const { journeyType } = useRouteParams<'ReplacementSIMProcessingPage'>();
  // Spread into all three answers, so each can be left in the same two ways: closing acts on the
  // parent navigator, back goes one step.
  const ways = { onClose: () => navigation.getParent()?.goBack(), back: () => navigation.goBack() };

  async function send(again: () => void): Promise<ModalPageProps> {
    const result = await block(() => currentClient().triggerSIMSwapEmail(journeyType as SWAPTypeEnum), 1000);
    if (!result.isOk()) {
      const failure = result.getFailure();
      // This comes before the plain failure, because the e-mail may be on its way although the
      // answer got lost. Trying again at once could then replace the link the customer is about to
      // receive.
      if (mayHaveWorked(failure)) return { ...inDoubt, subtitle: MAY_COME, ...ways };
      return { iconRef: RSPP_Icon[FAILURE], title: RSPP_Title[FAILURE], subtitle: failure.message, ...ways };
    }
    // The answer waits for this reload, so the order in the store is fresh when the success text
    // appears.
    await OrderContext.getState().hydrate();
    const { email } = AccountContext.getState().account;
    // The target decides the text: `PLASTIC2ESIM` leads to an eSIM and takes the eSIM subtitle,
    // `PLASTIC2PLASTIC` takes the general one. The address filled in is the one in the account
    // store.
    const isForESIM = journeys[journeyType].to === SIMTypeEnum.ESIM;
    return {
      iconRef: RSPP_Icon[SUCCESS],
      title: RSPP_Title[SUCCESS],
      subtitle: fillText(isForESIM ? RSPP_Subtitle_ESIM : RSPP_Subtitle[SUCCESS], { email }),
      primaryButton: RSPP_PrimaryButton[SUCCESS],
      onPrimaryAction: again,
      ...ways,
    };
  }

  return (
    <ProcessingPage
      testID="replacement-email"
      iconRef={RSPP_Icon[LOADING]}
      title={RSPP_Title[LOADING]}
      subtitle={RSPP_Subtitle[LOADING]}
      keepsAnswer
      work={send}
    />
  );
}
