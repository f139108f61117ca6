/*
 * Requests the reset e-mail for the typed address, then opens the confirmation page or shows the
 * failure at the field. The address may arrive by route, so that it needn't be typed twice.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { currentClient } from '../../../client/currentClient';
import { settled } from '../../../client/fateOf';
import type { FieldFailure } from '../../../ui/fields/verdictOf';
import { useRequest } from '../../../ui/hooks/useRequest';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';
import { openAnonymousHelp } from '../signIn/openAnonymousHelp';

/** Asks where to send the link that resets a forgotten password. */
export function ResetPasswordPage() {
  const navigation = useAppNavigation();
  const { email: typed } = useRouteParams<'ResetPasswordPage'>();
  const { isBusy, send } = useRequest();
  const [failure, setFailure] = useState<FieldFailure | null>(null);

  // The check given to settled always answers false, because no request of the app can prove that
  // the e-mail went out; a lost answer therefore never gets confirmed as a success from here.
  const submit = (email: string) =>
    send(
      async () => settled(await currentClient().getResetPasswordEmail(email), async () => false), // only the inbox tells
      (result) =>
        result.when({
          // The confirmation page fills the address into its subtitle, so it travels along.
          success: () => navigation.navigate('ResetPasswordConfirmationPage', { email }),
          failure: setFailure,
        }),
    );

  return (
    <FormPage showHelpButton onHelp={openAnonymousHelp}>
      <EmailComponent
        prefixTestID="reset-password"
        title={AppTexts.RPP_Title}
        subtitle={AppTexts.RPP_Subtitle}
        buttonLabel={AppTexts.RPP_NextButton}
        value={typed}
        avoidValidation
        isLoading={isBusy}
        failure={failure}
        onChange={() => setFailure(null)}
        onSubmit={submit}
      />
    </FormPage>
  );
}
