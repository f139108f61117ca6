/*
 * Shows the last page before the switch and starts it when the customer confirms. `start` reserves
 * an eSIM if the order needs one, activates the service, reads it again and goes home, and each
 * stage runs only if the one before it succeeded. Whether it is porting time now decides the texts
 * and is logged with the form. Failures of both requests end in `reportFailure`, so they are
 * logged alike.
 */
import { DateTime } from 'luxon';
import { StyleSheet } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { ESIMAllocateTypeEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation } from '../../../base/routeParams';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { fillText } from '../../../models/formatters/fillText';
import { type ErrorResponse, LegalTypeEnum } from '../../../models/SDKModels';
import { ActivateContext, useActivateContext } from '../../../stores/activate/ActivateContext';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { OrderContext } from '../../../stores/order/OrderContext';
import { useOnOpenOrChange } from '../../../ui/hooks/useOnOpenOrChange';
import { ModalPage } from '../../../ui/modal/ModalPage';
import { StyledText } from '../../../ui/text/StyledText';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { Fonts } from '../../../ui/theme/Fonts';
import { TextStyles } from '../../../ui/theme/TextStyles';

/**
 * Used for the step and for errors alike, so that both are logged under the same form and page.
 */
const form_name = FormsNamesEnum.APP_PORTING__START_SWITCH;
const form_page = 'ActivateStartSwitchPage';

function PortingTerms() {
  const navigation = useAppNavigation();
  return (
    <StyledText style={styles.terms}>
      By tapping 'Start the switch' you agree to and have read the{' '}
      <StyledText
        role="link"
        style={styles.link}
        onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.PORTINTERMS })}
      >
        Porting Terms and Conditions
      </StyledText>{' '}
      and authorise the port.
    </StyledText>
  );
}

/** Begins to bring the number over, with all that the previous provider has to know. */
export function ActivateStartSwitchPage() {
  const navigation = useAppNavigation();
  const { order, portingConfig } = useActivateContext('order', 'portingConfig');
  // Worked out from the present time on each render. The title, the body and the logged value
  // share this one result, so they can't contradict each other within a render.
  const mnp_hours = portingConfig.isInPortingHours(DateTime.now());
  useOnOpenOrChange(mnp_hours, () => AnalyticsContext.getState().logFormStep(form_name, form_page, { mnp_hours }));

  // The message is renamed while it is taken out, because the event expects it as `error_message`.
  function reportFailure({ message: error_message }: ErrorResponse) {
    Actioner.trigger(keyDefs.ACTIVATE_SUBMIT_FAIL);
    Actioner.trigger(keyDefs.FORM_ERROR, { form_name, form_page, error_message });
  }

  /** Without an eSIM the number would have nowhere to go. */
  async function reserveESIM() {
    // Gives a boolean so that `start` can simply stop. A refusal is first shown to the customer
    // and then logged, and the service isn't activated.
    const result = await OrderContext.getState().allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION);
    if (result.isOk()) return true;
    ActivateContext.getState().showRefusal(navigation, result.getFailure());
    reportFailure(result.getFailure());
    return false;
  }

  async function start() {
    Actioner.trigger(keyDefs.ACTIVATE_SUBMIT);
    // The reservation is awaited only for an eSIM; with a SIM card the condition ends at its first
    // part.
    if (order.simType === SIMTypeEnum.ESIM && !(await reserveESIM())) return;
    if (!(await isStillOn(navigation))) return; // a link has led the customer away
    const { activateService, getService } = ActivateContext.getState();
    const result = await activateService(navigation);
    // A failure is only logged here. The activation was given `navigation`, and this page stays
    // where it is.
    if (!result.isOk()) return reportFailure(result.getFailure());
    // Read before going home, so that the home doesn't open on the state from before the switch.
    await getService();
    // Asked a second time because the customer may also have left during the activation or the
    // reading that followed; going home then would pull them away from where they are.
    if (await isStillOn(navigation)) navigation.navigate('HomeBottomTabNavigator');
  }

  // Formatted for the text only.
  const msisdn = FormatMobile(order.portingDetails?.msisdn);
  return (
    <ModalPage
      iconRef="rocket"
      title={mnp_hours ? AppTexts.ASSP_Title_Inside : AppTexts.ASSP_Title_Outside}
      subtitle={fillText(mnp_hours ? AppTexts.ASSP_Body_Inside : AppTexts.ASSP_Body_Outside, { msisdn })}
      extra={<PortingTerms />}
      primaryButton={AppTexts.ASSP_ButtonLabel}
      onPrimaryAction={start}
      onClose={() => navigation.goBack()}
    />
  );
}

const styles = StyleSheet.create({
  terms: {
    ...TextStyles.body,
    marginTop: 20,
    paddingHorizontal: AppDimensions.HORIZONTAL_INSET_LARGE,
    textAlign: 'center',
  },
  link: { fontFamily: Fonts.Euclid_SemiBold },
});
