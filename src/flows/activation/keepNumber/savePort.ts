/*
 * Stores the porting details in the activate store and, if that succeeds, triggers the analytics
 * event for a submitted form.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import type { PortingDetails } from '../../../client/adapters/activate';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { timeToComplete } from '../../../stores/analytics/timeToComplete';

/** Puts the number, the kind of plan and the proof into the order. */
export async function savePort(details: PortingDetails) {
  const result = await ActivateContext.getState().setPlanType(details);
  // A failure isn't reported as a submit. The result goes back in both cases, so that the caller
  // can show the refusal.
  if (result.isOk()) {
    Actioner.trigger(keyDefs.FORM_SUBMIT_SUCCESS, {
      form_name: FormsNamesEnum.APP_PORTING__PREVIOUS_PROVIDER,
      ...timeToComplete(),
      phone_number_choice: 'KeepNumber',
      simcard_type: 'Physical',
    });
  }
  return result;
}
