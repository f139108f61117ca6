/*
 * Runs `orderCard` behind a processing page and turns its fate into the answer shown afterwards.
 * The fate is one of done, refused or open, where open means that it isn't known whether the order
 * got through. Both the texts and the way out also depend on whether the customer changed an order
 * that was still under way.
 */
import { ProcessingPageStateEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { inDoubt } from '../../../stores/inDoubt';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';
import { orderCard } from './orderCard';

const { LOADING, SUCCESS, FAILURE } = ProcessingPageStateEnum;
const { RSSPP_Icon, RSSPP_Title, RSSPP_Subtitle, RSSPP_PrimaryButton } = AppTexts;

/**
 * Shown for the fate 'open' in place of the subtitle from `inDoubt`, as a second order could bring
 * a second card.
 */
const MAY_COME = 'Your new SIM may be on its way. Please chat to us before you order another one.';
/** Before the activation the settings have no place for it. */
const ACTIVATE_AT_HOME = 'When the SIM arrives, you’ll need to activate it on the homepage.';

/** Orders the card, once. */
export function PlasticSIMSwapProcessingPage() {
  const navigation = useAppNavigation();
  // What is left after `journeyType` is the order token and, if it has to be stored first, the
  // address; both go to `orderCard` as they came.
  const { journeyType, ...order } = useRouteParams<'PlasticSIMSwapProcessingPage'>();
  const isChangeOfMind = journeyType === SWAPTypeEnum.ESIM2PLASTIC_CHANGEMIND;

  async function orderSIM() {
    // The general failure text steps in only if `reason` is undefined.
    const { fate, reason = RSSPP_Subtitle[FAILURE] } = await orderCard({ ...order, isChangeOfMind });
    const answers = {
      done: {
        iconRef: RSSPP_Icon[SUCCESS],
        title: RSSPP_Title[SUCCESS],
        subtitle: isChangeOfMind ? ACTIVATE_AT_HOME : RSSPP_Subtitle[SUCCESS],
      },
      refused: { iconRef: RSSPP_Icon[FAILURE], title: RSSPP_Title[FAILURE], subtitle: reason },
      open: { ...inDoubt, subtitle: MAY_COME },
    };
    // The button has the success label for 'done' alone; 'open' shares the one for failures. A
    // change of mind that is done or open goes to the home tab, while a refused one, like the
    // other journeys, closes the surrounding stack.
    return {
      ...answers[fate],
      primaryButton: RSSPP_PrimaryButton[fate === 'done' ? SUCCESS : FAILURE],
      // A changed order also leaves its own pages open, which still wait for the link.
      onPrimaryAction: () =>
        isChangeOfMind && fate !== 'refused' ? navigation.navigate('TabHome') : navigation.getParent()?.goBack(),
      back: 'primary' as const,
    };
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
