/*
 * Shows the mobile number form in an edit modal, filled from the route's parameters. The form
 * reports its loading state up to the modal, and the number goes to the opener's onDone.
 */
import { useState } from 'react';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { EditModal } from '../common/EditModal';

/** Changes a mobile number. */
export function EditMobileNumberPage() {
  // The defaults apply only to undefined, so an opener that passes validate as false does switch
  // the validation off.
  const { title = 'Edit Mobile Number', validate = true, ...params } = useRouteParams<'EditMobileNumberPage'>();
  const [isLoading, setIsLoading] = useState(false);
  return (
    <EditModal isBusy={isLoading}>
      <MobileNumberComponent
        prefixTestID="edit"
        title={title}
        subtitle={params.subtitle}
        buttonLabel={params.buttonLabel}
        placeholder={params.placeholder}
        infoMessage={AppTexts.BCuNP_InfoMessage}
        validMessage={AppTexts.BCuNP_ValidMessage}
        invalidMessage={AppTexts.BCuNP_InvalidMessage}
        value={params.value}
        validate={validate}
        onLoading={setIsLoading}
        onSubmit={(number) => params.onDone?.(number)}
      />
    </EditModal>
  );
}
