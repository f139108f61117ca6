import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';

type Names = { firstName?: string; lastName?: string };
/** Hears the outcome that the back end names, refusals included. */
type Report = (action: unknown) => void;

/** What is wrong with a name, or null. The back end refuses some of them. */
async function check(names: Names, invalidMessage: string, report?: Report) {
  const result = await currentClient().validateName(names);
  if (!result.isOk()) return result.getFailure().message;
  const { blocked, action } = result.getSuccess();
  report?.(action);
  return blocked ? invalidMessage : null;
}

export const checkFirstName = (firstName: string, report?: Report) =>
  check({ firstName }, AppTexts.BFNP_InvalidMessage, report);

/** A last name can be refused for itself, or for what it gives together with the first one. */
export const checkLastName = async (firstName: string, lastName: string, report?: Report, reportBoth?: Report) =>
  (await check({ lastName }, AppTexts.BLNP_InvalidLastNameMessage, report)) ??
  (await check({ firstName, lastName }, AppTexts.BLNP_InvalidFullNameMessage, reportBoth));
