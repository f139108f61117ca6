/*
 * Turns the answer to a status request into exactly one navigation. A failed request and an
 * unknown status both lead to the error page, an unfinished or refused check to the page that fits
 * it, and a verified one back to the home with a reload of the activation.
 */
import { GreenIdVerificationStatusEnum as Status } from '../../../base/AppEnums';
import type { AppNavigation } from '../../../base/routeParams';
import type { GreenIdStatus, Result } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';

/** Opens the identity check where it stands. */
export function openIdentityCheck(navigation: AppNavigation, result: Result<GreenIdStatus>) {
  if (!result.isOk()) return navigation.navigate('VerifyIdErrorModalPage', { error: result.getFailure() });
  const { status: forcedStatus } = result.getSuccess();
  switch (forcedStatus) {
    case Status.NOT_STARTED:
      return navigation.navigate('VerifyIdStack');
    case Status.IN_PROGRESS:
      return navigation.navigate('VerifyIdStack', { screen: 'ChooseIdTypePage' });
    // Both statuses share a page, so the one just fetched goes along as `forcedStatus` to tell
    // them apart.
    case Status.PENDING:
    case Status.LOCKED_OUT:
      return navigation.navigate('VerifyIdStack', { screen: 'VerifyingPage', params: { forcedStatus } });
    case Status.REJECTED:
      return navigation.navigate('ManualUploadStack', {
        screen: 'ManualUploadVerifyingPage',
        params: { forcedStatus },
      });
    // The reload isn't awaited, so the customer reaches the home at once and the tick may follow a
    // little later.
    case Status.VERIFIED:
    case Status.VERIFIED_ADMIN:
    case Status.VERIFIED_WITH_CHANGES:
      void ActivateContext.getState().hydrate(); // the account doesn't know yet, or its row would be ticked
      return navigation.navigate('HomeStack');
    default: {
      const message = `Error during openVerifyIdentityModal. ${forcedStatus} should not be able to get here.`;
      return navigation.navigate('VerifyIdErrorModalPage', { error: { message } });
    }
  }
}
