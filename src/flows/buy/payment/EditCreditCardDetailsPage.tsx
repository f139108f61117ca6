/*
 * Wraps the shared card form in an edit window and passes the result to the callback given by the
 * opening page. It stores nothing and does not close itself: the callback does both. While the
 * form is loading, the window is marked as busy.
 */
import { useState } from 'react';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { CreditCardComponent } from '../../common/card/CreditCardComponent';
import { EditModal } from '../common/EditModal';

/** Takes a card for an order that has lost its payment. */
export function EditCreditCardDetailsPage() {
  const navigation = useAppNavigation();
  const { title = 'Edit Payment Details', buttonLabel, card, onDone } = useRouteParams<'EditCreditCardDetailsPage'>();
  const [isLoading, setIsLoading] = useState(false);
  return (
    <EditModal isBusy={isLoading}>
      <CreditCardComponent
        navigation={navigation}
        title={title}
        buttonLabel={buttonLabel}
        card={card}
        onLoading={setIsLoading}
        onSubmit={(result) => onDone?.(result)}
      />
    </EditModal>
  );
}
