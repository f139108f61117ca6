/*
 * Shows a single card for the kind of SIM that the journey from the route leads to, and picks the
 * next page when it is confirmed. Nothing is sent from here: the processing pages get the journey
 * type and take over. An eSIM on a phone that can't hold one leads to an explanation instead.
 */
import { SIMTypeEnum, SWAPTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { CardOption } from '../../../ui/cards/CardOption';
import { ESIMCompatibilityBanner } from '../../../ui/cards/sim/ESIMCompatibilityBanner';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { FormPage } from '../../common/FormPage';
import { journeys } from './swapRules';

/** Says what the new SIM will be, before the e-mail that confirms it is sent. */
export function ConfirmReplacementSIMPage() {
  const navigation = useAppNavigation();
  const { journeyType } = useRouteParams<'ConfirmReplacementSIMPage'>();
  const isEsimSupported = useOrderContext((store) => store.isEsimSupported);
  // The journey alone decides what the new SIM is. `to` selects the card's texts and whether the
  // eSIM support of the phone matters.
  const { to } = journeys[journeyType];
  const isESIM = to === SIMTypeEnum.ESIM;

  function confirm() {
    // A change of mind has its own processing page, so it is sorted out before the general cases.
    if (journeyType === SWAPTypeEnum.ESIM2PLASTIC_CHANGEMIND) {
      navigation.navigate('ChangeOrderToPlasticProcessingPage', { journeyType });
    } else if (isESIM && !isEsimSupported) {
      // Selects the wording of the next page by the SIM in use: PLASTIC2ESIM gives
      // 'physical_esim', and the other journeys that end in an eSIM give 'esim_esim'.
      const subtitle_key = journeyType === SWAPTypeEnum.PLASTIC2ESIM ? 'physical_esim' : 'esim_esim';
      navigation.navigate('ESIMNotCompatiblePage', { subtitle_key });
    } else navigation.navigate('ReplacementSIMProcessingPage', { journeyType });
  }

  return (
    <FormPage showHelpButton>
      <ComponentLayout
        title={AppTexts.CRSP_Title[journeyType]}
        subtitle={AppTexts.CRSP_Subtitle[journeyType]}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <CardOption
          testID="replacement"
          title={AppTexts.CSC_Title[to]}
          text={AppTexts.CSC_Description[to]}
          buttonLabel={AppTexts.ESTP_ConfirmButton}
          disableCardClick
          onPress={confirm}
        >
          {isESIM && <ESIMCompatibilityBanner isEsimSupported={isEsimSupported} />}
        </CardOption>
      </ComponentLayout>
    </FormPage>
  );
}
