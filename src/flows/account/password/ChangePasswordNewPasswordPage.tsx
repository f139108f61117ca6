/*
 * Passes the new password, with the current one from the route, to changePassword and turns its
 * ending into a page or a message. A failure and a doubtful outcome share one page, told apart by
 * isInDoubt, while a refusal of the password itself stays at the field so that another can be
 * typed.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import type { FieldFailure } from '../../../ui/fields/verdictOf';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useRequest } from '../../../ui/hooks/useRequest';
import { useStay } from '../../../ui/hooks/useStay';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';
import { changePassword } from './changePassword';

/** Takes the password that replaces the present one. */
export function ChangePasswordNewPasswordPage() {
  const navigation = useAppNavigation();
  const { currentPassword = '' } = useRouteParams<'ChangePasswordNewPasswordPage'>();
  const { isBusy, send } = useRequest();
  useStay(isBusy); // the customer must learn which one counts
  const [refusal, setRefusal] = useState<FieldFailure | null>(null);

  const change = (newPassword: string) =>
    send(
      () => changePassword({ currentPassword, newPassword }),
      (ending) => {
        // The ending 'waits' matches no branch below: the page stays as it is, with what was
        // typed, while the security code is asked for.
        if (ending === 'changed') {
          // The next change reads its current password from this param: after A became B, changing
          // to C must send B, as A would no longer be accepted.
          navigation.setParams({ currentPassword: newPassword }); // for whoever comes back and chooses another
          navigation.navigate('ChangePasswordSuccessPage');
        } else if (ending === 'failed') navigation.navigate('ChangePasswordFailurePage');
        else if (ending === 'in doubt') navigation.navigate('ChangePasswordFailurePage', { isInDoubt: true });
        else if (ending !== 'waits') setRefusal(ending.refusal);
      },
    );

  return (
    <NavBarLayout testID="new-password" insetForFixedNavBar>
      <BuyPasswordInput
        title={AppTexts.CPNPP_Title}
        subtitle={AppTexts.CPNPP_Subtitle}
        buttonLabel={AppTexts.BPP_NextButton}
        isLoading={isBusy}
        failure={refusal}
        onChange={() => setRefusal(null)}
        onSubmit={change}
      />
    </NavBarLayout>
  );
}
