/*
 * Collects a phone number and hands it to the onSave callback that came with the route, so this
 * page stores nothing itself. Closing the modal goes back without calling onSave.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

/** Asks for the number that calls go to. */
export function ForwardingNumberPage() {
  const navigation = useAppNavigation();
  const { onSave, number } = useRouteParams<'ForwardingNumberPage'>();

  function save(fmsisdn: string) {
    // After the first goBack the page is no longer focused, so a repeated submit neither pops
    // another page nor saves twice.
    if (!navigation.isFocused()) return; // a second tap while the page closes
    // Going back comes first: if onSave opens a page, a later goBack could close that one.
    navigation.goBack();
    onSave(fmsisdn);
  }
  return (
    <ModalLayout theme="pink" onClose={() => navigation.goBack()} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <MobileNumberComponent
        prefixTestID="forwarding-number"
        title={AppTexts.FNP_Title}
        subtitle={AppTexts.FNP_Subtitle}
        placeholder={AppTexts.FNP_Placeholder}
        buttonLabel={AppTexts.FNP_ButtonLabel}
        invalidMessage={AppTexts.BCuNP_InvalidMessage}
        usePhoneValidation
        value={number}
        onSubmit={save}
      />
    </ModalLayout>
  );
}
