/*
 * Offers the changes that fit the current order as cards. Each card only navigates to another page
 * of the stack, where the change is confirmed or completed; nothing is sent from here.
 */
import { useState } from 'react';
import { OrderTypeEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { OrderContext } from '../../../stores/order/OrderContext';
import { CardOption } from '../../../ui/cards/CardOption';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { ModalLayout } from '../../../ui/frames/ModalLayout';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

/** What can still be changed before the activation. */
export function ChangeOrderPage() {
  const navigation = useAppNavigation();
  // Read once, at the first render, without a subscription: later updates of the store don't swap
  // the cards on an open page.
  const [{ simType, orderType }] = useState(() => OrderContext.getState().order);
  // An eSIM order with a new number gets SwitchToPlastic and KeepNumber, one with a ported number
  // SwitchToPlastic and NewNumber. The const assertion keeps keys and routes as literal types,
  // which the text tables and navigate are checked against.
  const changes = [
    { key: 'SwitchToPlastic', isOffered: simType === SIMTypeEnum.ESIM, route: 'ChangeOrderToPlasticPage' },
    { key: 'KeepNumber', isOffered: orderType === OrderTypeEnum.NEW_NUMBER, route: 'ChangeOrderTypeNumberPage' },
    { key: 'NewNumber', isOffered: orderType === OrderTypeEnum.PORT_NUMBER, route: 'ChangeOrderTypeConfirmPage' },
  ] as const;

  // Closing goes back in the parent navigator, which takes away the whole stack and not just this
  // page.
  return (
    <ModalLayout
      label={AppTexts.CHO_Title}
      onClose={() => navigation.getParent()?.goBack()}
      paddingTop={AppDimensions.NAVBAR_HEIGHT}
    >
      <ComponentLayout
        testID="change-order"
        title={AppTexts.CHO_Title}
        subtitle={AppTexts.CHO_Subtitle[simType]}
        footer={AppTexts.APTP_Footer}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        {changes.map(
          ({ key, isOffered, route }) =>
            isOffered && (
              <CardOption
                key={key}
                testID={`change-${key}`}
                title={AppTexts.CHO_Card_Title[key]}
                text={AppTexts.CHO_Card_Subtitle[key]}
                buttonLabel={AppTexts.CHO_ChooseButton}
                onPress={() => navigation.navigate(route)}
              />
            ),
        )}
      </ComponentLayout>
    </ModalLayout>
  );
}
