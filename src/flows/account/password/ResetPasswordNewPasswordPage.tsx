/*
 * Sends the new password with the link's token, and repeats the request once if the answer may
 * have been lost. Success and a used-up link each lead to a result page; other failures stay at
 * the field, where the customer can submit again with the same token. The ref carries the doubt
 * from one submit to the next, so it outlives the failure message.
 */
import { useRef, useState } from 'react';
import { Keyboard } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { mayHaveWorked } from '../../../client/failureKinds';
import { doubtOf } from '../../../client/fateOf';
import { loginFlow } from '../../../start/startFlows';
import type { FieldFailure } from '../../../ui/fields/verdictOf';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { useRequest } from '../../../ui/hooks/useRequest';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';

const INVALID_LINK = 404;

/** Opened by the reset e-mail's link: takes the new password. */
export function ResetPasswordNewPasswordPage() {
  const navigation = useAppNavigation();
  const { tarvelAppCustomData: resetToken = null } = useRouteParams<'ResetPasswordNewPasswordPage'>();
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<FieldFailure | null>(null);
  /** A link works once. After a lost response it is unknown whether it has, also once “No network” has come and gone. */
  const isInDoubt = useRef(false);

  /** Retried once after a lost response. */
  async function change(newPassword: string) {
    setFailure(null);
    const client = currentClient();
    const first = await client.resetPassword({ newPassword, resetToken });
    if (first.isOk() || !mayHaveWorked(first.getFailure())) return first;
    // Set before the retry and not cleared on this page: if the first request worked unheard, the
    // retry meets a used link and gets 404, which then must not be told as a plain failure.
    isInDoubt.current = true;
    return client.resetPassword({ newPassword, resetToken });
  }

  const reset = (newPassword: string) =>
    send(
      () => change(newPassword),
      (result) => {
        if (result.isOk()) return navigation.navigate('ResetPasswordSuccessPage');
        const problem = result.getFailure();
        // A 404 on the very first try passes false, since nothing was in doubt; a lost answer
        // followed by 404 passes true, and the result page says that the reset may have worked.
        if (problem.statusCode === INVALID_LINK)
          navigation.navigate('ResetPasswordFailurePage', { isInDoubt: isInDoubt.current });
        else setFailure(mayHaveWorked(problem) ? doubtOf(problem) : problem);
      },
    );

  function close() {
    // While a request runs, leaving would hide whether the new password counts.
    if (isBusy) return;
    Keyboard.dismiss();
    void loginFlow();
  }

  return (
    <ModalLayout onClose={close} isFrozen={isBusy} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <BuyPasswordInput
        title={AppTexts.RPNPP_Title}
        subtitle={AppTexts.RPNPP_Subtitle}
        buttonLabel={AppTexts.RPNPP_NextButton}
        isLoading={isBusy}
        failure={failure}
        onChange={() => setFailure(null)}
        onSubmit={reset}
      />
    </ModalLayout>
  );
}
