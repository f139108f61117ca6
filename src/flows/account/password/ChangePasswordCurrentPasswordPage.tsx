import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';
import { useRequest } from '../../../ui/hooks/useRequest';
import { BuyPasswordInput } from '../../common/BuyPasswordInput';
import { needsCode } from '../needsCode';

/** Whoever changes the password must know the present one. */
export function ChangePasswordCurrentPasswordPage() {
  const navigation = useAppNavigation();
  const { isBusy, send } = useRequest();
  const [refusal, setRefusal] = useState<string | null>(null);

  const check = (currentPassword: string) =>
    send(
      () => currentClient().validatePassword(currentPassword),
      (result) =>
        result.when({
          success: () => navigation.navigate('ChangePasswordNewPasswordPage', { currentPassword }),
          failure: (failure) => setRefusal(needsCode(failure) ? null : failure.message),
        }),
    );

  return (
    <NavBarLayout testID="current-password" insetForFixedNavBar>
      <BuyPasswordInput
        title={AppTexts.CPCPP_Title}
        subtitle={AppTexts.CPCPP_Subtitle}
        buttonLabel={AppTexts.BPP_NextButton}
        isLoading={isBusy}
        isValid={!refusal}
        forcedMessage={refusal}
        onChange={() => setRefusal(null)}
        onSubmit={check}
      />
    </NavBarLayout>
  );
}
