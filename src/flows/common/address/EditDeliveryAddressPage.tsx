/*
 * Wraps the choice between the home address and another one in a page, and takes the address and
 * both callbacks from the route params.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { FormPage } from '../FormPage';
import { DeliveryChoice } from './DeliveryChoice';

/**
 * Stands in for callbacks that weren't passed, since DeliveryChoice requires both.
 */
const none = () => {};

/** Where a SIM is sent, for whoever asks: it only runs what it was given. */
export function EditDeliveryAddressPage() {
  const navigation = useAppNavigation();
  const {
    residentialAddress,
    onUseResidentialAddress = none,
    onChooseDeliveryAddress = none,
    showCloseButton = false,
  } = useRouteParams<'EditDeliveryAddressPage'>();

  // The close control acts on the parent navigator and so drops the whole stack, while the phone's
  // back button goes through FormPage and leaves only this page.
  return (
    <FormPage
      showBackButton={!showCloseButton}
      showHelpButton={!showCloseButton}
      showCloseButton={showCloseButton}
      onClose={() => navigation.getParent()?.goBack()}
    >
      <ComponentLayout
        title={AppTexts.BDAP_Title}
        subtitle={AppTexts.BDAP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <DeliveryChoice
          home={residentialAddress}
          onUseHome={onUseResidentialAddress}
          onChoose={onChooseDeliveryAddress}
        />
      </ComponentLayout>
    </FormPage>
  );
}
