import { Actioner, keyDefs } from '../../../../base/Actioner';
import { AnalyticsContext } from '../../../../stores/analytics/AnalyticsContext';
import { type FormName, FormsNamesEnum } from '../../../../stores/analytics/forms';

const { APP_PORTING__START_SWITCH: form_name } = FormsNamesEnum;

/** Tells the analytics services that a customer has come to a card. */
export const reportStep = (step: string, extra?: object, form: FormName = form_name) =>
  AnalyticsContext.getState().logFormStep(form, step, extra);

/** Tells them that the switch of a number has met a problem. */
export const reportProblem = (form_page: string, error_message: string) =>
  Actioner.trigger(keyDefs.FORM_ERROR, { form_name, form_page, error_message });
