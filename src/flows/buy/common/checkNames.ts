import { AppTexts } from '../../../base/AppTexts';
import { currentClient } from '../../../client/currentClient';
import { isNotAboutInput } from '../../../client/failureKinds';

type Names = { firstName?: string; lastName?: string };
/** Hears the outcome that the back end names, refusals included. */
type Report = (action: unknown) => void;

/** Why a name can't be taken. Unless it was refused, it can be sent again as it is. */
export type NameProblem = { message: string; isRefused: boolean };

/** Null: the name is accepted. The back end refuses some of them. */
async function check(names: Names, invalidMessage: string, report?: Report): Promise<NameProblem | null> {
  const result = await currentClient().validateName(names);
  if (!result.isOk()) {
    const failure = result.getFailure();
    return { message: failure.message, isRefused: !isNotAboutInput(failure) };
  }
  const { blocked, action } = result.getSuccess();
  report?.(action);
  return blocked ? { message: invalidMessage, isRefused: true } : null;
}

export const checkFirstName = (firstName: string, report?: Report) =>
  check({ firstName }, AppTexts.BFNP_InvalidMessage, report);

/** A last name can be refused for itself, or for what it gives together with the first one. */
export const checkLastName = async (firstName: string, lastName: string, report?: Report, reportBoth?: Report) =>
  (await check({ lastName }, AppTexts.BLNP_InvalidLastNameMessage, report)) ??
  (await check({ firstName, lastName }, AppTexts.BLNP_InvalidFullNameMessage, reportBoth));
