/*
 * Shows how far the confirmation of a number switch by SMS has come: asked for, given, or answered
 * wrongly once or twice. All cards but ErrorSMSCode2 put the customer's number in their subtitle
 * through useNumberIn. Each reports its step, and the two error cards report a problem too.
 */
import { DateTime } from 'luxon';
import { AppTexts } from '../../../../base/AppTexts';
import { FormatMobile } from '../../../../models/formatters/FormatMobile';
import { fillText } from '../../../../models/formatters/fillText';
import { useActivateContext } from '../../../../stores/activate/ActivateContext';
import { openHelp } from '../../../../stores/EventBus';
import { CardSMS } from '../../../../ui/cards/sim/CardSMS';
import { useOnOpen } from '../../../../ui/hooks/useOnOpen';
import { useOnOpenOrChange } from '../../../../ui/hooks/useOnOpenOrChange';
import { reportProblem, reportStep } from './cardReports';

/** A text about the number that is brought over. */
const useNumberIn = (text: string) => {
  // This reads a store through a hook, so cards have to call useNumberIn on every render, outside
  // any condition.
  const msisdn = useActivateContext(({ service }) => service.msisdn);
  return fillText(text, { msisdn: FormatMobile(msisdn) });
};

/** The customer has to confirm the switch by SMS. */
export function PortNumberSMSSent() {
  const mnp_hours = useActivateContext(({ portingConfig }) => portingConfig.isInPortingHours(DateTime.now()));
  // The flag is the key and also part of the report. If a later render finds that porting hours
  // have begun or ended, the step is reported again with the new value.
  useOnOpenOrChange(mnp_hours, () => reportStep('PortNumberSMSSent', { mnp_hours }));
  const subtitle = useNumberIn(AppTexts.THPPN_SS_Subtitle);
  return (
    <CardSMS iconRef="comment" title={AppTexts.THPPN_SS_Title} subtitle={subtitle} text={AppTexts.THPPN_SS_Text} />
  );
}

/** Confirmed; the switch begins with the next porting hours. */
export function PortNumberWaiting() {
  // The reported name differs from the component's. Analytics knows the step by this string, so it
  // should stay as it is when the component is renamed.
  useOnOpen(() => reportStep('PortNumberSMSWaiting'));
  const subtitle = useNumberIn(AppTexts.THPPN_W_Subtitle);
  return <CardSMS iconRef="comment" title={AppTexts.THPPN_W_Title} subtitle={subtitle} text={AppTexts.THPPN_W_Text} />;
}

/** The first wrong answer: another SMS comes. */
export function ErrorSMSCode1() {
  useOnOpen(() => {
    // One opening sends two reports: the step says that the customer came to this card, and the
    // problem is a form error that carries the text shown.
    reportStep('PortNumberSMSErrorCode1');
    reportProblem('ErrorSMSCode1', AppTexts.THPPN_ES1_Text);
  });
  const subtitle = useNumberIn(AppTexts.THPPN_ES1_Subtitle);
  return (
    <CardSMS iconRef="comment" title={AppTexts.THPPN_ES1_Title} subtitle={subtitle} text={AppTexts.THPPN_ES1_Text} />
  );
}

/** The second one: now only people can help. */
export function ErrorSMSCode2() {
  useOnOpen(() => {
    reportStep('PortNumberSMSErrorCode2');
    reportProblem('ErrorSMSCode2', AppTexts.THPPN_ES2_Text);
  });
  const { THPPN_ES2_Title, THPPN_ES2_Text } = AppTexts;
  // There is no further SMS to wait for, so this card has a button to help in place of a subtitle
  // with the number.
  return <CardSMS iconRef="comment" title={THPPN_ES2_Title} text={THPPN_ES2_Text} showButton onPress={openHelp} />;
}
