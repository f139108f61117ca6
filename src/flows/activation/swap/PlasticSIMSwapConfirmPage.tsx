/*
 * Shows the delivery method and the address for a plastic SIM, with a button to order it. The page
 * sends nothing itself: address and action both come with the route, and the button calls the
 * `onDone` that the page before has passed. From the order store it takes only the SIM channel,
 * which selects the wording.
 */
import { StyleSheet } from 'react-native';
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { useRouteParams } from '../../../base/routeParams';
import { useOrderContext } from '../../../stores/order/OrderContext';
import { ButtonRounded } from '../../../ui/buttons/ButtonRounded';
import { Card } from '../../../ui/cards/Card';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { ComponentLayout } from '../../../ui/frames/ComponentLayout';
import { FormPage } from '../../common/FormPage';

/**
 * Both sets need the same three keys, as the page takes `subtitle`, `info` and `button` from
 * whichever one applies. The title is shared and stands outside.
 */
const words = {
  replace: {
    subtitle: AppTexts.RSSCP_Subtitle,
    info: AppTexts.RSSCP_Info,
    button: AppTexts.RSSCP_PrimaryButton,
  },
  change: {
    subtitle: AppTexts.CSTCP_Subtitle,
    info: AppTexts.CSTCP_Info,
    button: AppTexts.CSTCP_PrimaryButton,
  },
};

/** The last look at the address before the card is ordered. */
export function PlasticSIMSwapConfirmPage() {
  // `onDone` is a function in the route params, so it works with what the page before knew when it
  // navigated here.
  const { address, onDone } = useRouteParams<'PlasticSIMSwapConfirmPage'>();
  // The selector returns a boolean, not the whole order. RETAIL leads to the 'replace' texts; any
  // other channel, or none, leads to 'change'.
  const isRetail = useOrderContext((store) => store.order.simChannel === SIMChannelEnum.RETAIL);
  const { subtitle, info, button } = words[isRetail ? 'replace' : 'change'];
  return (
    <FormPage showHelpButton>
      <ComponentLayout
        title={AppTexts.CSTCP_Title}
        subtitle={subtitle}
        showButton={false}
        enforceTitleMinimumHeight={false}
        marginTop={0}
      >
        <Card testID="card-delivery">
          <CardLineItem
            isBold
            iconRef={AppTexts.CSC_Icon[SIMTypeEnum.PLASTIC]}
            label={AppTexts.CSC_Title[SIMTypeEnum.PLASTIC]}
          />
          <CardLineItem title={AppTexts.CSTCP_DeliveryMethodLabel} label={AppTexts.CSTCP_Delivery} />
          <CardLineItem title={AppTexts.CSTCP_DeliveryLabel} label={address.formattedAddress} />
          <CardTextItem text={info} />
          <ButtonRounded testID="card-order" autoWidth disableBoundingBox onPress={onDone} style={styles.button}>
            {button}
          </ButtonRounded>
        </Card>
      </ComponentLayout>
    </FormPage>
  );
}

const styles = StyleSheet.create({ button: { alignSelf: 'flex-end', marginHorizontal: 22, marginVertical: 12 } });
