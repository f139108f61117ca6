/*
 * Shows the delivery address from the route params with a button that runs onDone; it stores
 * nothing and doesn't close itself, so where the customer goes next is up to onDone.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { FormPage } from '../FormPage';
import { ConfirmedAddress } from './ConfirmedAddress';

/** Confirms the other address that a SIM is sent to. */
export function EditConfirmDeliveryAddressPage() {
  // Both params are optional: without onDone a press has no effect.
  const { deliveryAddress, onDone } = useRouteParams<'EditConfirmDeliveryAddressPage'>();
  return (
    <FormPage showHelpButton>
      <ComponentLayout
        title={AppTexts.BCDAP_Title}
        subtitle={AppTexts.BCDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <ConfirmedAddress address={deliveryAddress} onConfirm={() => onDone?.()} />
      </ComponentLayout>
    </FormPage>
  );
}
