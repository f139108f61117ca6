/*
 * Shows a card for each active roaming booster in the service store, and nothing if there is none.
 * A single booster gives a plain card, several give a carousel. Each card leads to the details of
 * its booster and to the usage history, opened on roaming, and its footer to the purchase summary.
 */
import { StyleSheet } from 'react-native';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { getFormattedAmount } from '../../../models/formatters/money';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Carousel } from '../../../ui/cards/Carousel';
import { CardUsage } from '../../../ui/cards/plan/CardUsage';
import { AppDimensions } from '../../../ui/theme/AppDimensions';

/** What is left of the customer's data and calls for overseas. */
export function BoosterUsageSegment() {
  const navigation = useAppNavigation();
  const boosters = useServiceContext((store) => store.activeIntlRoamingBoosters);
  const onSale = useServiceContext((store) => store.availableIntlRoamingBooster);
  const canBuy = useServiceContext((store) => store.canPurchaseIntlRoamingBooster);
  // This return has to stay below the hooks, as React needs them to be called in the same order at
  // every render, also when the last booster goes away.
  if (!boosters.length) return null;
  // The offer is the same on all cards, since it is about the booster on sale and not the one on
  // the card. It takes both the permission to buy and a booster with an id; otherwise the label is
  // null.
  const offer =
    canBuy && onSale.id ? fillText(AppTexts.TSeP_AddRoaming, { price: getFormattedAmount(onSale.price) }) : null;
  const cards = boosters.map((booster) => (
    <CardUsage
      key={booster.id}
      testID="card-usage"
      title={AppTexts.IRPSP_NavbarTitle}
      iconRef="sphere"
      expiry={booster.expiry}
      data={booster.usageData}
      label={offer}
      onPress={() => navigation.navigate('IntlRoamingProductPage', { intlRoamingBooster: booster })}
      onFooterPress={() => navigation.navigate('IntlRoamingPurchaseSummaryPage')}
      showUsageGraph
      onPressUsageGraphIcon={() => navigation.navigate('UsageHistoryGraphPage', { showRoaming: true })}
    />
  ));
  if (cards.length === 1) return cards[0];
  return (
    <Carousel
      testID="carousel"
      itemWidth={AppDimensions.FULL_WIDTH - 44}
      disableSwipeHint
      inactiveSlideScale={1}
      style={styles.strip}
      slideStyles={styles.slide}
    >
      {cards}
    </Carousel>
  );
}

const styles = StyleSheet.create({
  /** Its shadows need room that other cards share with their neighbours. */
  strip: { marginVertical: -30 },
  slide: { paddingHorizontal: 5 },
});
