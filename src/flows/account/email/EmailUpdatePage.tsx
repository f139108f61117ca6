import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { EmailComponent } from '../../common/EmailComponent';
import { FormPage } from '../../common/FormPage';
import { useEmailUpdate } from '../../common/useEmailUpdate';
import { useFocusedField } from '../../common/useFocusedField';

/** Corrects the address that waits for its verification. */
export function EmailUpdatePage() {
  const field = useFocusedField();
  const update = useEmailUpdate(useAppNavigation(), 'EmailUpdatedConfirmationPage');
  return (
    <FormPage showHelpButton>
      <EmailComponent
        ref={field}
        prefixTestID="update-email"
        title={AppTexts.EUP_Title}
        subtitle={AppTexts.EUP_Subtitle}
        buttonLabel={AppTexts.EUP_NextButton}
        isLoading={update.isLoading}
        forcedMessage={update.forcedMessage}
        ownEmail={update.changedTo}
        onChange={update.clearError}
        onSubmit={update.handleSubmit}
      />
    </FormPage>
  );
}
