/*
 * Shows the date-of-birth form in an edit modal, with texts and value from the route. The new date
 * goes to the opener's onDone, if there is one; nothing is stored here.
 */
import { useRouteParams } from '../../../base/routeParams';
import { DOBComponent } from '../../../ui/fields/DOBComponent';
import { EditModal } from '../common/EditModal';

/** Changes a date of birth. */
export function EditDOBPage() {
  const { title = 'Edit Date of Birth', subtitle, buttonLabel, value, onDone } = useRouteParams<'EditDOBPage'>();
  return (
    <EditModal>
      <DOBComponent
        prefixTestID="edit"
        title={title}
        subtitle={subtitle}
        buttonLabel={buttonLabel}
        value={value}
        onSubmit={(date) => onDone?.(date)}
      />
    </EditModal>
  );
}
