import { AppTexts } from '../../base/AppTexts';
import { page } from '../../navigator/navigators';
import { BackgroundColorEnum } from '../../ui/background/positions';
import { DonateDataModalPage } from './donate/DonateDataModalPage';
import { DonateDataPage } from './donate/DonateDataPage';
import { ReferFriendPage } from './friends/ReferFriendPage';
import { WalletHistoryPage } from './friends/WalletHistoryPage';
import { PushNotificationPage } from './push/PushNotificationPage';
import { UsageHistoryFilterPage } from './usage/UsageHistoryFilterPage';
import { UsageHistoryGraphPage } from './usage/UsageHistoryGraphPage';

/** Where the pages of this flow lie. */
export const homeRoutes = {
  /** Under the header of the home. */
  home: {
    UsageHistoryGraphPage: page(() => UsageHistoryGraphPage, {
      initialParams: { navbarTitle: AppTexts.UHGP_NavbarTitle },
    }),
    ReferFriendPage: page(() => ReferFriendPage, { initialParams: { navbarTitle: AppTexts.RFP_NavbarTitle } }),
    WalletHistoryPage: page(() => WalletHistoryPage, { initialParams: { navbarTitle: AppTexts.WHP_NavbarTitle } }),
    DonateDataPage: page(() => DonateDataPage, { initialParams: { backgroundColor: BackgroundColorEnum.GREEN } }),
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    UsageHistoryFilterPage: page(() => UsageHistoryFilterPage),
  },
  /** Over everything. */
  overAll: {
    PushNotificationPage: page(() => PushNotificationPage),
    DonateDataModalPage: page(() => DonateDataModalPage),
  },
};
