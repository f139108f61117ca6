/*
 * Holds the cards for an activation or a number switch that has met a problem.
 * ErrorProviderMismatch leads to a page where the customer can correct details; the others lead to
 * help. All but ErrorRetry report the problem to analytics as they open, ErrorFatal with a form of
 * its own choice and the other two through reportProblem.
 */
import { Actioner, keyDefs } from '../../../../base/Actioner';
import { OrderTypeEnum } from '../../../../base/AppEnums';
import { AppTexts } from '../../../../base/AppTexts';
import { useAppNavigation } from '../../../../base/routeParams';
import { useActivateContext } from '../../../../stores/activate/ActivateContext';
import { useAnalyticsContext } from '../../../../stores/analytics/AnalyticsContext';
import { openHelp } from '../../../../stores/EventBus';
import { CardWithIcon } from '../../../../ui/cards/CardWithIcon';
import { CardWithProgress } from '../../../../ui/cards/sim/CardWithProgress';
import { useOnOpen } from '../../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../../ui/hooks/useOnOpenOrChange';
import { reportProblem } from './cardReports';

/** Only people can help from here. */
export function ErrorFatal() {
  // The order type is looked at first, so a new number gets its own text whatever the dashboard
  // says. The dashboard state only chooses between the two texts for a number that is brought
  // over.
  const text = useActivateContext(({ order, dashboardStateEnum }) => {
    if (order.orderType === OrderTypeEnum.NEW_NUMBER) return AppTexts.THPPN_EF_NEW_NUM_Text;
    return dashboardStateEnum === 'ERROR_FATAL_MAX_RETRIES' ? AppTexts.THPPN_EF_MR_Text : AppTexts.THPPN_EF_PORT_Text;
  });
  // This card serves both kinds of order, so the form comes from the analytics store.
  // reportProblem wouldn't do here, as it files everything under the porting form.
  const form_name = useAnalyticsContext(({ currentForm }) => currentForm);
  // Form and text together make the key: if either changes while the card is open, the report goes
  // out again with the new values.
  useOnOpenOrChange(`${form_name} ${text}`, () =>
    Actioner.trigger(keyDefs.FORM_ERROR, { form_name, form_page: 'ErrorFatal', error_message: text }),
  );
  return (
    <CardWithIcon
      iconRef="error"
      title={AppTexts.THPPN_EF_Title}
      text={text}
      buttonLabel={AppTexts.THPPN_EF_ButtonLabel}
      onPress={openHelp}
    />
  );
}

/** The network tries once more by itself. */
export const ErrorRetry = () => (
  <CardWithIcon
    iconRef="service"
    title={AppTexts.THPPN_ER_Title}
    text={AppTexts.THPPN_ER_Text}
    buttonLabel={AppTexts.THPPN_ER_ButtonLabel}
    onPress={openHelp}
  />
);

/** The customer can correct what the previous provider refused. */
export function ErrorProviderMismatch() {
  const navigation = useAppNavigation();
  // The message in the report is the text on the card, so new wording there changes the reports as
  // well.
  useOnOpen(() => reportProblem('ErrorProviderMismatch', AppTexts.THPPN_EPM_Text));
  return (
    <CardWithIcon
      iconRef="error"
      title={AppTexts.THPPN_EPM_Title}
      text={AppTexts.THPPN_EPM_Text}
      buttonLabel={AppTexts.THPPN_EPM_ButtonLabel}
      onPress={() => navigation.navigate('ReviewProviderInfoStack', { transition: 'slideFromRight' })}
    />
  );
}

/** The switch of the number takes longer than it ever should. */
export function ErrorPortingTimeout() {
  useOnOpen(() => reportProblem('ErrorPortingTimeout', AppTexts.THPPN_EPT_Subtitle));
  // Nothing is left to count, so the bar and its label are fixed at zero. portingCountdown would
  // not give this label, since it ends at '1m'.
  return (
    <CardWithProgress
      progress={0}
      progressLabel="0h 00m"
      title={AppTexts.THPPN_EPT_Title}
      text={AppTexts.THPPN_EPT_Subtitle}
      buttonLabel={AppTexts.THPPN_EPT_ButtonLabel}
      onPress={openHelp}
    />
  );
}
