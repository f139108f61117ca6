/*
 * Has the server validate the current password and hands it by route param to
 * ChangePasswordNewPasswordPage, which must send it along with the new one. A refusal stays here
 * as the failure of the field, until the customer types or submits again.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import type { FieldFailure } from '../../../ui/fields/verdictOf';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useRequest } from '../../../ui/hooks/useRequest';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';
import { needsCode } from '../needsCode';

/** A change of the password begins with the current one. */
export function ChangePasswordCurrentPasswordPage() {
  const navigation = useAppNavigation();
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<FieldFailure | null>(null);

  function check(currentPassword: string) {
    // Otherwise the message about the previous attempt would stand beside the new one while it is
    // loading.
    setFailure(null);
    return send(
      () => currentClient().validatePassword(currentPassword),
      (result) =>
        result.when({
          success: () => navigation.navigate('ChangePasswordNewPasswordPage', { currentPassword }),
          // A 407 or 412 says nothing about the password, so the field shows no message for it;
          // another failure, say a 401, is shown as it came.
          failure: (problem) => setFailure(needsCode(problem) ? null : problem),
        }),
    );
  }

  return (
    <NavBarLayout testID="current-password" insetForFixedNavBar>
      <BuyPasswordInput
        title={AppTexts.CPCPP_Title}
        subtitle={AppTexts.CPCPP_Subtitle}
        buttonLabel={AppTexts.BPP_NextButton}
        autoCompleteType="current-password"
        isLoading={isBusy}
        failure={failure}
        onChange={() => setFailure(null)}
        onSubmit={check}
      />
    </NavBarLayout>
  );
}
