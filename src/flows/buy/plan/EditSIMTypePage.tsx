/*
 * Offers the eSIM and the SIM card as two options and writes the chosen type to the buy store,
 * then closes the whole stack. The eSIM is taken at once. The card may first lead through the
 * delivery address pages, which get callbacks from here and so finish the choice on this page's
 * behalf. The type changes only at the end of that path, in take.
 */
import { useState } from 'react';
import { SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { CardOption } from '../../../ui/cards/CardOption';
import { ESIMCompatibilityBanner } from '../../../ui/cards/sim/ESIMCompatibilityBanner';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';
import { useDelivery } from '../address/useDelivery';

const { ESIM, PLASTIC } = SIMTypeEnum;

/** Changes the order between an eSIM and a SIM card. */
export function EditSIMTypePage() {
  const navigation = useAppNavigation();
  const { confirmDeliveryAddress = false } = useRouteParams<'EditSIMTypePage'>();
  const { simType, onboardingDetails, isEsimSupported, selectSIMType } = useBuyContext(
    'simType',
    'onboardingDetails',
    'isEsimSupported',
    'selectSIMType',
  );
  const { keepAddress, reportAddress } = useDelivery();
  // Fixes the order of the cards and their button labels. With simType itself, both would swap as
  // soon as take stores the other type, while the page is still closing.
  const [typeAtOpening] = useState(simType);
  const { residentialAddress, deliveryAddress } = onboardingDetails;

  /** Closes the whole stack, from whichever of its pages. */
  const close = () => navigation.getParent()?.goBack();
  const take = (type: SIMTypeEnum) => {
    selectSIMType(type);
    close();
  };

  function takeCard() {
    // The address is asked for only if the opener wanted that and none is set yet; otherwise the
    // card is taken straight away.
    if (!confirmDeliveryAddress || deliveryAddress.isSet) return take(PLASTIC);
    navigation.navigate('EditDeliveryAddressPage', {
      residentialAddress: residentialAddress.formattedAddress,
      onUseResidentialAddress() {
        // The address goes to the store before the type, so an order for a card already has its
        // destination when take closes the stack.
        keepAddress(residentialAddress);
        take(PLASTIC);
        reportAddress(residentialAddress);
      },
      onChooseDeliveryAddress(address) {
        keepAddress(address);
        navigation.navigate('EditConfirmDeliveryAddressPage', {
          deliveryAddress: address.formattedAddress,
          // A newly entered address has a confirmation page of its own. The SIM type stays as it
          // was until that page calls onDone.
          onDone: () => take(PLASTIC),
        });
        reportAddress(address);
      },
    });
  }

  const card = (type: SIMTypeEnum, onPress: () => void) => (
    <CardOption
      key={type}
      testID={`edit-sim-${type}`}
      title={AppTexts.CSC_Title[type]}
      text={AppTexts.CSC_Description[type]}
      buttonLabel={type === typeAtOpening ? AppTexts.ESTP_ConfirmButton : AppTexts.ESTP_ChooseButton}
      disableCardClick
      onPress={onPress}
    >
      {type === ESIM && <ESIMCompatibilityBanner isEsimSupported={isEsimSupported} />}
    </CardOption>
  );
  // The current type comes first. The array is built anew in each render, so reversing it in place
  // doesn't carry over to the next one.
  const cards = [card(ESIM, () => take(ESIM)), card(PLASTIC, takeCard)];

  return (
    <ModalLayout onClose={close} paddingTop={AppDimensions.NAVBAR_HEIGHT}>
      <ComponentLayout
        title={AppTexts.ESTP_Title}
        subtitle={AppTexts.ESTP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        {typeAtOpening === ESIM ? cards : cards.reverse()}
      </ComponentLayout>
    </ModalLayout>
  );
}
