/*
 * Shows the e-mail form in an edit modal and hands the new address to the opener's onDone.
 */
import { useState } from 'react';
import { useRouteParams } from '../../../base/routeParams';
import { EmailComponent } from '../../common/EmailComponent';
import { EditModal } from '../common/EditModal';

/** Changes an e-mail address. */
export function EditEmailPage() {
  const { title = 'Edit Email', subtitle, buttonLabel, value, onDone } = useRouteParams<'EditEmailPage'>();
  // Set by the form through onLoading, so the modal around it knows when it is busy.
  const [isLoading, setIsLoading] = useState(false);
  return (
    <EditModal isBusy={isLoading}>
      <EmailComponent
        prefixTestID="edit"
        title={title}
        subtitle={subtitle}
        buttonLabel={buttonLabel}
        value={value}
        onLoading={setIsLoading}
        onSubmit={(email) => onDone?.(email)}
      />
    </EditModal>
  );
}
