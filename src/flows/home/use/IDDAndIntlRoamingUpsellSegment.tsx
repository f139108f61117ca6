/*
 * Puts up to two offers, the IDD add-on and the roaming booster, into one card with one picture.
 * Each offer is judged separately from the service store, and its row leads to its own page. With
 * neither on offer nothing is drawn.
 */
import { StyleSheet } from 'react-native';
import { useAppNavigation } from '../../../base/routeParams';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { CardSeparator } from '../../../ui/cards/CardSeparator';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardWithImage } from '../../../ui/cards/CardWithImage';

/** Offers calls to other countries and data in them, as long as the customer has neither. */
export function IDDAndIntlRoamingUpsellSegment() {
  const navigation = useAppNavigation();
  // Only picks the wording of the roaming offer; it doesn't decide whether that offer is made.
  const isRoaming = useServiceContext((store) => store.service.isRoaming);
  const calls = useServiceContext((store) => store.availableIDDAddon);
  const roaming = useServiceContext((store) => store.availableIntlRoamingBooster);
  // The hook stands before the && so that it runs on every render, as React demands. The result is
  // the add-on's id or something falsy: with a purchase allowed but an id of null, there is no
  // offer.
  const offersCalls = useServiceContext((store) => !store.hasActiveIDDAddon && store.canPurchaseIDDAddon) && calls.id;
  const offersRoaming =
    useServiceContext((store) => !store.hasActiveIntlRoamingBooster && store.canPurchaseIntlRoamingBooster) &&
    roaming.id;
  // Without this the picture card would still be drawn, with nothing in it.
  if (!offersCalls && !offersRoaming) return null;
  // With both on offer, the picture is the one for calls.
  return (
    <CardWithImage testID="card-offers" imageURL={(offersCalls ? calls : roaming).imageURL}>
      {offersCalls && (
        <>
          <CardTodoItem
            iconRef="sphere"
            label={calls.name}
            isActive
            onPress={() => navigation.navigate('IDDPurchaseSummaryPage', { navbarTitle: calls.name })}
          />
          <CardTextItem showSeparator text={calls.info?.text} />
        </>
      )}
      {offersCalls && offersRoaming && <CardSeparator style={styles.divider} />}
      {offersRoaming && (
        <>
          <CardTodoItem
            iconRef="sphere"
            label={roaming.name}
            isActive
            onPress={() => navigation.navigate('IntlRoamingInfoModalPage')}
          />
          <CardTextItem showSeparator text={isRoaming ? roaming.textOverseas : roaming.text} />
        </>
      )}
    </CardWithImage>
  );
}

const styles = StyleSheet.create({ divider: { width: '100%', marginTop: 10 } });
