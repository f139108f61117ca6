/*
 * Shows the delivery address a last time and waits for the customer's word. The page orders
 * nothing itself: the address and `onDone` arrive as route params, and the order button just calls
 * `onDone`. `SIMComingPage` passes the account's postal address and a callback that leads on to
 * the processing page.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation, useRouteParams } from '../../../base/routeParams';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { FormPage } from '../../common/FormPage';

/** Shows once more where the card goes, before it is ordered. */
export function ReplacementSIMConfirmPage() {
  const navigation = useAppNavigation();
  // `onDone` is a function among the params, so it lives in memory only and can't be restored from
  // a saved navigation state.
  const { address, onDone } = useRouteParams<'ReplacementSIMConfirmPage'>();
  // Closing acts on the parent navigator and never calls `onDone`, so nothing is ordered that way.
  return (
    <FormPage showBackButton={false} showCloseButton onClose={() => navigation.getParent()?.goBack()}>
      <ComponentLayout
        title={AppTexts.RSCP_Title}
        subtitle={AppTexts.RSCP_Subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <Card testID="replacement-delivery">
          <CardLineItem title={AppTexts.RSCP_DeliveryMethodLabel} label={AppTexts.RSCP_Delivery} />
          <CardLineItem title={AppTexts.RSCP_DeliveryLabel} label={address?.formattedAddress} />
          <CardTextItem text={AppTexts.RSCP_Info} />
          <ButtonRounded testID="replacement-order" autoWidth disableBoundingBox onPress={onDone} style={styles.button}>
            {AppTexts.RSCP_PrimaryButton}
          </ButtonRounded>
        </Card>
      </ComponentLayout>
    </FormPage>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', marginHorizontal: 22, marginVertical: 12 } });
