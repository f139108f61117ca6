/*
 * Shows the offer to refer a friend and, below it, the wallet's balance if there is one. Picture
 * and wording come from the dashboard store, amount and balance from the service store.
 */
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { fillText } from '../../../models/formatters/fillText';
import { formatPrice } from '../../../models/formatters/money';
import { useDashboardContext } from '../../../stores/dashboard/DashboardContext';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardTextItem } from '../../../ui/cards/CardTextItem';
import { CardTodoItem } from '../../../ui/cards/CardTodoItem';
import { CardWithImage } from '../../../ui/cards/CardWithImage';

/** What a friend brings, and what friends have brought so far. */
export function WalletCard() {
  const navigation = useAppNavigation();
  const imageURL = useDashboardContext((dashboard) => dashboard.walletCoverAsset?.url);
  // An empty or missing title falls back to the app's own text in the row below.
  const { CTATitle, CTAText } = useDashboardContext((dashboard) => dashboard.referAFriendPage);
  // Goes into the placeholder of CTAText. If it is missing or zero, the whole sentence is dropped.
  const price = useServiceContext((store) => store.referralCodeValue);
  // The flag, not the amount, decides on the footer, and also on the 10 points of space above it.
  const { hasWalletBalance, walletBalance } = useServiceContext((store) => store.service);
  return (
    <CardWithImage testID="card-wallet" imageURL={imageURL}>
      <CardTodoItem
        iconRef="wallet"
        label={CTATitle || AppTexts.RFP_NavbarTitle}
        isActive
        onPress={() => navigation.navigate('ReferFriendPage')}
      />
      <CardTextItem
        showSeparator
        text={price ? fillText(CTAText, { price }) : null} // never with a gap for the amount
        style={{ marginBottom: hasWalletBalance ? 10 : 0 }}
      />
      {hasWalletBalance && <CardFooter label={AppTexts.THP_WalletTitle} amount={formatPrice(walletBalance)} />}
    </CardWithImage>
  );
}
