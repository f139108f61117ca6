import { useState } from 'react';
import { isStillOn } from '../../../base/isStillOn';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { wait } from '../../../base/wait';
import type { PortingDetails } from '../../../client/adapters/activate';
import type { ErrorResponse, Result } from '../../../models/SDKModels';
import { useRequest } from '../../../ui/hooks/useRequest';
import { useStay } from '../../../ui/hooks/useStay';

type Proof = Pick<PortingDetails, 'birthdate' | 'accountNumber'>;

/**
 * The last page of the porting details: sends the number and the kind of plan, which came with the route, together with
 * the proof, and then leads home. What was refused can be corrected, or sent again.
 */
export function usePortProof(send: (details: PortingDetails) => Promise<Result<unknown, ErrorResponse>>) {
  const navigation = useAppNavigation();
  const { msisdn, planType } = useRouteParams<'ActivateAccountDOBPage'>();
  const request = useRequest();
  const [refusal, setRefusal] = useState<string | null>(null);
  useStay(request.isBusy);

  const submit = (proof: Proof) =>
    request.send(
      () => send({ msisdn, planType, ...proof }),
      async (result) => {
        if (!result.isOk()) return setRefusal(result.getFailure().message);
        await wait(500);
        if (!(await isStillOn(navigation))) return;
        navigation.navigate('HomeBottomTabNavigator', { transition: 'slideFromLeft' });
      },
    );

  return { isLoading: request.isBusy, refusal, onChange: () => setRefusal(null), submit };
}
