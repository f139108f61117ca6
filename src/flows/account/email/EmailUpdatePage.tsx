/*
 * Joins the shared e-mail form to useEmailUpdate, which holds the loading flag, the failure and
 * the submit handler, and is told which page follows a change. The page keeps no state of its own.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';
import { useEmailUpdate } from '../../common/useEmailUpdate';

/** Corrects the address that waits for its verification. */
export function EmailUpdatePage() {
  const update = useEmailUpdate(useAppNavigation(), 'EmailUpdatedConfirmationPage');
  // One flag both freezes the page and marks the form as loading, so the two can't disagree.
  return (
    <FormPage showHelpButton isFrozen={update.isLoading}>
      <EmailComponent
        prefixTestID="update-email"
        title={AppTexts.EUP_Title}
        subtitle={AppTexts.EUP_Subtitle}
        buttonLabel={AppTexts.EUP_NextButton}
        isLoading={update.isLoading}
        failure={update.failure}
        isOwnEmail={update.isOwnEmail}
        onChange={update.clearError}
        onSubmit={update.handleSubmit}
      />
    </FormPage>
  );
}
