import { AppTexts } from '../../base/AppTexts';
import { notBuilt } from '../../navigator/notBuilt';
import { BackgroundColorEnum } from '../../ui/background/positions';

/** Where the pages of this flow lie. */
export const homeRoutes = {
  /** Under the header of the home. */
  home: {
    UsageHistoryGraphPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.UHGP_NavbarTitle } },
    ReferFriendPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.RFP_NavbarTitle } },
    WalletHistoryPage: { ...notBuilt, initialParams: { navbarTitle: AppTexts.WHP_NavbarTitle } },
    DonateDataPage: { ...notBuilt, initialParams: { backgroundColor: BackgroundColorEnum.GREEN } },
  },
  /** Over that header, in the signed-in area. */
  overHome: {
    UsageHistoryFilterPage: notBuilt,
  },
  /** Over everything. */
  overAll: {
    PushNotificationPage: notBuilt,
    DonateDataModalPage: notBuilt,
  },
};
