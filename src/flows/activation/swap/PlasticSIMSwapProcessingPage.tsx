import { DateTime } from 'luxon';
import { ProcessingPageStateEnum, SIMTypeEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { block } from '../../../base/wait';
import { currentClient } from '../../../client/currentClient';
import { fateOf } from '../../../client/fateOf';
import { accountPreferences } from '../../../stores/account/accountStorageService';
import { OrderContext } from '../../../stores/order/OrderContext';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';

const { LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { RSSPP_Icon, RSSPP_Title, RSSPP_Subtitle, RSSPP_PrimaryButton } = AppTexts;

const SPENT = 404;

/** Orders the card, once. */
export function PlasticSIMSwapProcessingPage() {
  const navigation = useAppNavigation();
  const { orderToken, journeyType, address } = useRouteParams<'PlasticSIMSwapProcessingPage'>();
  const isChangeOfMind = journeyType === SWAPTypeEnum.ESIM2PLASTIC_CHANGEMIND;

  const answer = (state: typeof SUCCESS | typeof FAILURE, subtitle: string) => ({
    iconRef: RSSPP_Icon[state],
    title: RSSPP_Title[state],
    subtitle,
    primaryButton: RSSPP_PrimaryButton[state],
    // A changed order also leaves its own pages behind, which still wait for the link.
    onPrimaryAction: () =>
      isChangeOfMind && state === SUCCESS ? navigation.navigate('TabHome') : navigation.getParent()?.goBack(),
    back: 'primary' as const,
  });

  /** The link was good a moment ago. One that isn't any more has ordered the SIM. */
  const isTokenSpent = async () =>
    (await currentClient().verifySIMSwapToken(orderToken)).getFailure()?.statusCode === SPENT;
  const isOrderOfCard = async () => {
    const order = (await OrderContext.getState().getOrder()).getSuccess();
    return order?.simType === SIMTypeEnum.PLASTIC;
  };

  async function orderSIM() {
    if (address) {
      const stored = await currentClient().updateAccount({ postalAddress: address }, orderToken);
      if (!stored.isOk()) return answer(FAILURE, RSSPP_Subtitle[FAILURE]);
    }
    const result = await block(
      () =>
        isChangeOfMind
          ? currentClient().changeSIMType(orderToken, SIMTypeEnum.PLASTIC)
          : currentClient().confirmSIMSwap(orderToken),
      1000,
    );
    const fate = await fateOf(result, isChangeOfMind ? isOrderOfCard : isTokenSpent);
    if (fate !== 'done') return answer(FAILURE, result.getFailure()?.message ?? RSSPP_Subtitle[FAILURE]);
    if (!isChangeOfMind) await accountPreferences.setSIMOrderedTstamp(DateTime.now());
    await OrderContext.getState().hydrate();
    return answer(SUCCESS, RSSPP_Subtitle[SUCCESS]);
  }

  return (
    <ProcessingPage
      testID="card-ordered"
      iconRef={RSSPP_Icon[LOADING]}
      title={RSSPP_Title[LOADING]}
      subtitle={RSSPP_Subtitle[LOADING]}
      work={orderSIM}
    />
  );
}
