/*
 * Asks for the number to keep and passes it to the page for the previous provider. It travels as a
 * route parameter from page to page, and the order in the store is only read here, to fill the
 * field.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { useActivateContext } from '../../../stores/activate/ActivateContext';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { NavBarLayout } from '../../../ui/frames/NavBarLayout';

/** The number to keep. Nothing is stored before the last page, so that a number never gets another one's proof. */
export function ActivateNumberPage() {
  const navigation = useAppNavigation();
  // Undefined while the order has no porting details; the field then gets no number to begin with.
  const held = useActivateContext(({ order }) => order.portingDetails?.msisdn);

  // The number goes into the route, so the pages that follow have to pass `msisdn` on themselves.
  function next(msisdn: string) {
    Actioner.trigger(keyDefs.PORT_ACCOUNT_DOB);
    Actioner.trigger(keyDefs.ACTIVATE_SET_CURRENT_NUMBER, { msisdn });
    navigation.navigate('ActivatePreviousProviderPage', { msisdn });
  }

  return (
    <NavBarLayout insetForFixedNavBar>
      <MobileNumberComponent
        prefixTestID="port-number"
        validate
        title={AppTexts.ANP_Title}
        subtitle={AppTexts.ANP_Subtitle}
        buttonLabel={AppTexts.ANP_NextButton}
        placeholder={AppTexts.BCuNP_Placeholder}
        infoMessage={AppTexts.BCuNP_InfoMessage}
        validMessage={AppTexts.BCuNP_ValidMessage}
        invalidMessage={AppTexts.BCuNP_InvalidMessage}
        value={held}
        onSubmit={next}
      />
    </NavBarLayout>
  );
}
