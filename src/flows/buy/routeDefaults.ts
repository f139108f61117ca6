/*
 * Holds the fixed bar, progress and background settings for the pages of the purchase flow, keyed
 * by route name. Nothing is computed here: shared pieces are spread first, and each entry adds its
 * own keys. `fromRetail` grows along the pages for a SIM from a shop, `fromChoose` stands on the
 * plan pages, and BuyPlanSummaryPage carries both. `satisfies` checks each entry against the
 * parameter type while keeping the exact route names as keys.
 */
import { BackgroundPositionEnum } from '../../ui/background/positions';
import type { BuyFlowRouteParams } from '../../ui/bars/buyFlow/BuyFlowRouteParams';
import { Colors } from '../../ui/theme/Colors';

const { INTRO, HOME, NORMAL_FIELD, LIST, DEEP_FIELD } = BackgroundPositionEnum;
/**
 * Spread before the other keys, so a key written after it wins. RetailChoosePlanPage doesn't use
 * it, since its bar has the same position but is pink.
 */
const clearBar = { navbarPosition: 1, navBarBackgroundColor: Colors.TRANSPARENT };
/**
 * Pages with this carry `index` 1 and leave `total` alone, unlike those with `extra`.
 * BuyPasswordPage, BuySwitchingPage and BuyCurrentNumberPage together carry `index` 1 three times
 * but `total` 1 only once.
 */
const done = { index: 1 };
/** A page that only some orders pass: it counts as done, and makes the way longer. */
const extra = { index: 1, total: 1 };

/** The fixed parameters of each route of the flow. */
export const routeDefaults = {
  WelcomeCarouselPage: { navbarPosition: 0, total: 9, navBarBackgroundColor: Colors.TRANSPARENT },

  BuyActivateNewSimPage: { ...clearBar, fromRetail: 1, backgroundPosition: INTRO, disableNavbarAnimation: true },
  BuyHowToActivatePage: { ...clearBar, fromRetail: 2, backgroundPosition: INTRO, disableNavbarAnimation: true },
  BuySimCardEnterPage: { ...clearBar, fromRetail: 3, backgroundPosition: INTRO },
  BuySimCardScanPage: { ...clearBar, fromRetail: 3, backgroundPosition: NORMAL_FIELD },
  BuySimCardInputPage: { ...clearBar, fromRetail: 4, backgroundPosition: NORMAL_FIELD },

  RetailChoosePlanPage: {
    navbarPosition: 1,
    fromRetail: 5,
    backgroundPosition: NORMAL_FIELD,
    navBarBackgroundColor: Colors.PINK,
  },
  ChoosePlanPage: { navbarPosition: 1, fromChoose: 1, backgroundPosition: DEEP_FIELD },
  BuyPlanSummaryPage: { navbarPosition: 1, fromRetail: 6, fromChoose: 0, backgroundPosition: HOME },

  BuyEmailPage: { backgroundPosition: DEEP_FIELD },
  BuyPasswordPage: { ...done, backgroundPosition: DEEP_FIELD },
  BuySwitchingPage: { ...done, backgroundPosition: HOME },
  BuyCurrentNumberPage: { ...extra, backgroundPosition: DEEP_FIELD },
  BuyFirstNamePage: { ...done, backgroundPosition: NORMAL_FIELD },
  BuyLastNamePage: { ...done, backgroundPosition: NORMAL_FIELD },
  BuyDOBPage: { ...done, backgroundPosition: NORMAL_FIELD },

  BuyResidentialAddressPage: { ...done, backgroundPosition: DEEP_FIELD },
  BuyConfirmResidentialAddressPage: { ...extra, backgroundPosition: HOME },
  BuyDeliveryAddressPage: { ...extra, backgroundPosition: HOME },
  BuyConfirmDeliveryAddressPage: { ...extra, backgroundPosition: HOME },
  BuyDeliveryMethodPage: { ...extra, backgroundPosition: HOME },

  PaymentMethodPage: { ...done, backgroundPosition: DEEP_FIELD },
  BuyPaymentMethodPage: { ...extra, backgroundPosition: HOME },
  BuyCreditCardDetailPage: { ...done, backgroundPosition: DEEP_FIELD },

  BuySummaryPage: {
    navbarPosition: 1,
    backgroundPosition: LIST,
    navBarBackgroundColor: Colors.SALMON,
    hideBackButton: true,
    disableNavbarAnimation: true,
  },
  BuyProcessingPage: { navbarPosition: 3 },
  BuyEmailUpdatePage: { navbarPosition: 4 },
  BuyEmailUpdatedConfirmationPage: { navbarPosition: 5 },
} satisfies Record<string, BuyFlowRouteParams>;
