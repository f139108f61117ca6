/*
 * Takes the number to keep and hands it to ChangeOrderProcessingPage, which sends it. The field
 * starts with the msisdn of the service, read from the store without subscribing to it.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { ServiceContext } from '../../../stores/service/ServiceContext';
import { MobileNumberComponent } from '../../../ui/fields/MobileNumberComponent';
import { FormPage } from '../../common/FormPage';

/** The number that the customer wants to keep after all. */
export function ChangeOrderTypeNumberPage() {
  const navigation = useAppNavigation();
  return (
    <FormPage showHelpButton>
      <MobileNumberComponent
        prefixTestID="change-number"
        title={AppTexts.COTNP_Title}
        subtitle={AppTexts.COTNP_Subtitle}
        buttonLabel={AppTexts.COTNP_PrimaryButton}
        placeholder={AppTexts.COTNP_Placeholder}
        infoMessage={AppTexts.BCuNP_InfoMessage}
        validMessage={AppTexts.BCuNP_ValidMessage}
        invalidMessage={AppTexts.BCuNP_InvalidMessage}
        value={ServiceContext.getState().service.msisdn}
        validate
        onSubmit={(msisdn) => {
          // The msisdn must travel with the type: the processing page sends it and later compares
          // it with the one in the order's porting details. Both lines run on submit, before the
          // change is sent.
          navigation.navigate('ChangeOrderProcessingPage', { orderType: 'PORT_NUMBER', msisdn });
          Actioner.trigger(keyDefs.ACTIVATE_SET_CURRENT_NUMBER, { msisdn });
        }}
      />
    </FormPage>
  );
}
