/*
 * Lists the customer's active roaming boosters, and opens the page of the one that is pressed. A
 * footer offers another booster with its price if one is on sale. Everything is read from the
 * service store, so the card follows its changes and is gone while there are no active boosters.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { formatDate } from '../../../models/formatters/dates';
import { fillText } from '../../../models/formatters/fillText';
import { getFormattedAmount } from '../../../models/formatters/money';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';

/** The data and calls for overseas that the customer has. */
export function RoamingCard() {
  const navigation = useAppNavigation();
  const boosters = useServiceContext((store) => store.activeIntlRoamingBoosters);
  // Re-renders after each reload, since the phone may be in another time zone by then.
  useServiceContext((store) => store.service);
  // A record without an `id` means that nothing is on sale, and then the footer is left out.
  const onSale = useServiceContext((store) => store.availableIntlRoamingBooster);
  // This return has to stay below the store hooks: React needs the same hooks in the same order on
  // each render, whether or not there are boosters. It also means that the footer never appears by
  // itself.
  if (!boosters.length) return null;
  return (
    <Card testID="service-roaming">
      <CardLineItem isBold showSeparator label={AppTexts.IRPSP_NavbarTitle} />
      {boosters.map((booster) => (
        <CardTodoItem
          key={booster.id}
          iconRef="sphere"
          label={booster.expiry ? `Expires ${formatDate(booster.expiry.toLocal(), 'dd MMMM yyyy')}` : booster.name}
          isActive
          onPress={() => navigation.navigate('IntlRoamingProductPage', { intlRoamingBooster: booster })}
        />
      ))}
      {onSale.id && (
        <CardFooter
          label={fillText(AppTexts.TSeP_AddRoaming, { price: getFormattedAmount(onSale.price) })}
          onPress={() => navigation.navigate('IntlRoamingPurchaseSummaryPage')}
        />
      )}
    </Card>
  );
}
