/*
 * Checks where each status of the identity check leads and whether the activation is loaded again.
 * Navigation and the store are replaced by mocks, and each case lists the exact arguments for
 * `navigate` and how many reloads it expects.
 */
import { GreenIdVerificationStatusEnum as Status } from '../../../base/AppEnums';
import type { AppNavigation } from '../../../base/routeParams';
import { type GreenIdStatus, Success } from '../../../models/SDKModels';
import { ActivateContext } from '../../../stores/activate/ActivateContext';
import { openIdentityCheck } from './openIdentityCheck';

const at = (screen: string, forcedStatus: Status) => ({ screen, params: { forcedStatus } });

// 'NEW' is no member of the enum and stands for a status that the code doesn't know; it has to end
// on the error page with its name in the message.
test.each<[Status | 'NEW', unknown[], number]>([
  [Status.NOT_STARTED, ['VerifyIdStack'], 0],
  [Status.IN_PROGRESS, ['VerifyIdStack', { screen: 'ChooseIdTypePage' }], 0],
  [Status.PENDING, ['VerifyIdStack', at('VerifyingPage', Status.PENDING)], 0],
  [Status.LOCKED_OUT, ['VerifyIdStack', at('VerifyingPage', Status.LOCKED_OUT)], 0],
  [Status.REJECTED, ['ManualUploadStack', at('ManualUploadVerifyingPage', Status.REJECTED)], 0],
  [Status.VERIFIED_ADMIN, ['HomeStack'], 1],
  [
    'NEW',
    [
      'VerifyIdErrorModalPage',
      { error: { message: 'Error during openVerifyIdentityModal. NEW should not be able to get here.' } },
    ],
    0,
  ],
])('a check that is %s', (status, opened, reloads) => {
  // Made anew for each case, so the count of reloads starts at zero and the expected 0 or 1
  // belongs to that case alone.
  const hydrate = jest.fn();
  jest.spyOn(ActivateContext, 'getState').mockReturnValue({ hydrate } as never);
  const navigate = jest.fn();
  openIdentityCheck({ navigate } as unknown as AppNavigation, Success({ status } as GreenIdStatus));
  expect(navigate).toHaveBeenCalledWith(...opened);
  expect(hydrate).toHaveBeenCalledTimes(reloads);
});
