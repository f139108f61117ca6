import { AppTexts } from '../../base/AppTexts';
import { page } from '../../navigator/navigators';
import { notBuilt } from '../../navigator/notBuilt';
import { BackgroundColorEnum } from '../../ui/background/positions';
import { ReferFriendPage } from './friends/ReferFriendPage';
import { WalletHistoryPage } from './friends/WalletHistoryPage';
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
    DonateDataPage: { ...notBuilt, initialParams: { backgroundColor: BackgroundColorEnum.GREEN } },
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    UsageHistoryFilterPage: page(() => UsageHistoryFilterPage),
  },
  /** Over everything. */
  overAll: {
    PushNotificationPage: notBuilt,
    DonateDataModalPage: notBuilt,
  },
};
