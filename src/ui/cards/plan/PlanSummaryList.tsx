/*
 * Lists the costs of an order or a plan change. summaryLines turns the summary, the order in
 * progress and the display options into lines; this component draws them, adds the ways to remove
 * a product or a promo code, and puts the delivery details under the SIM. If no promo line came
 * out, it may offer to add a code. Handlers from the props take precedence over the store and the
 * navigation.
 */
import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import type { Address, Campaign, PlanSummary, PlanSummaryProduct } from '../../../models/SDKModels';
import { useBuyContext } from '../../../stores/buy/BuyContext';
import { CardFooter } from '../CardFooter';
import { CardLineItem } from '../CardLineItem';
import { CardTextItem } from '../CardTextItem';
import { CardTodoItem } from '../CardTodoItem';
import { summaryLines } from './summaryLines';

export type PlanSummaryListProps = {
  data: PlanSummary;
  testID?: string;
  /** The applied promotion; else that of the order in progress. */
  campaign?: Campaign | null;
  /**
   * Chooses the note under the SIM when showDetails is set: a description for an eSIM, the
   * delivery address for a card that is sent.
   */
  eSIM?: boolean;
  /** What a SIM from a shop has already paid, in dollars. */
  retailCredit?: number | null;
  style?: StyleProp<ViewStyle>;
  itemStyle?: StyleProp<ViewStyle>;
  /**
   * Counts only without a total; with showTotal the row for a promo code doesn't ask for it.
   */
  showAddPromoCode?: boolean;
  showNumber?: boolean;
  showPromoCode?: boolean;
  /** A total follows the list, so that the row for a promo code can't close the card. */
  showTotal?: boolean;
  /** Says under the SIM how it comes to the customer. */
  showDetails?: boolean;
  showSimType?: boolean;
  showSubtext?: boolean;
  /**
   * Concerns add-ons and boosters only; the promo line can be removed regardless.
   */
  productRemovable?: boolean;
  onPressAddPromoCode?: (() => void) | null;
  onPressRemovePromoCode?: (() => void) | null;
  onPressRemoveProduct?: ((product: PlanSummaryProduct) => void) | null;
};

/** What an order or a change of plan costs, line by line. */
export function PlanSummaryList({
  data,
  testID = 'planSummaryItem',
  campaign,
  eSIM = false,
  retailCredit,
  style,
  itemStyle,
  showAddPromoCode = true,
  showNumber = true,
  showPromoCode = true,
  showTotal = false,
  showDetails = false,
  showSimType = false,
  showSubtext = true,
  productRemovable = false,
  onPressAddPromoCode,
  onPressRemovePromoCode,
  onPressRemoveProduct,
}: PlanSummaryListProps) {
  const navigation = useAppNavigation();
  const order = useBuyContext((buy) => buy.onboardingDetails);
  const removePromoCode = useBuyContext((buy) => buy.removePromoCode);
  // A campaign that is null or missing gives way to the promo code stored with the order.
  const applied = campaign ?? order.promoCode;
  const shown = { eSIM, retailCredit, showSimType, showNumber, showPromoCode, showSubtext };
  const lines = summaryLines({ data, order, applied, testID, ...shown });

  // Lines without a product, or with one of another type, can't be removed. Each handler is bound
  // to its own product, and is left out when the caller gave none.
  const removal = (product?: PlanSummaryProduct) => ({
    isRemovable: productRemovable && ['ADDON', 'BOOSTER'].includes(product?.type ?? ''),
    onRemovePress: product && onPressRemoveProduct && (() => onPressRemoveProduct(product)),
  });
  // Without a handler from the caller, the code is removed from the order in the store.
  const promoRemoval = { isRemovable: true, onRemovePress: onPressRemovePromoCode ?? removePromoCode };
  const addPromoCode = {
    label: AppTexts.PS_AddPromoButton,
    onPress: onPressAddPromoCode ?? (() => navigation.navigate('PromoCodeStack')),
  };
  // One code at a time: a promo line among the lines withdraws the offer to add another. Otherwise
  // the offer is a row when a total follows, and the card's footer when none does.
  const canAddPromoCode = showPromoCode && !lines.some(({ kind }) => kind === 'promo');
  return (
    <View style={[styles.list, style]}>
      {lines.map(({ kind, product, ...line }, i) => (
        <Fragment key={i}>
          <CardLineItem {...line} {...(kind === 'promo' ? promoRemoval : removal(product))} style={itemStyle} />
          {kind === 'sim' && showDetails && (eSIM ? <ESIMNote /> : <DeliveryAddress />)}
        </Fragment>
      ))}
      {canAddPromoCode && showTotal && <CardTodoItem isActive {...addPromoCode} />}
      {canAddPromoCode && !showTotal && showAddPromoCode && <CardFooter {...addPromoCode} />}
    </View>
  );
}

const ESIMNote = () => <CardTextItem text={AppTexts.BSuP_ESIM_Description} />;

/** Where the SIM is sent, with the way to change it. */
function DeliveryAddress() {
  // Takes its own navigation and order from the hooks, so the list needs to pass nothing on.
  const navigation = useAppNavigation();
  const address = useBuyContext((buy) => buy.onboardingDetails.deliveryAddress);
  const setOnboardingDetails = useBuyContext((buy) => buy.setOnboardingDetails);
  // Runs when the lookup page hands back an address. It is stored before the navigation, so that
  // the summary page already finds the new one; the event carries only the address's responseData.
  const keep = (deliveryAddress: Address) => {
    setOnboardingDetails({ deliveryAddress });
    Actioner.trigger(keyDefs.BUY_SET_DELIVERY_ADDRESS, { deliveryAddress: deliveryAddress.responseData });
    navigation.navigate('BuySummaryPage');
  };
  return (
    <CardLineItem
      testID="buy-summary-deliveryLabel"
      title={AppTexts.BSuP_DeliveryLabel}
      label={address.formattedAddress}
      onPress={() => navigation.navigate('AddressLookupPage', { onDone: keep, showBusinessName: true })}
    />
  );
}

/**
 * Full width by default; the caller's style comes later in the array and can override it.
 */
const styles = StyleSheet.create({ list: { width: '100%' } });
