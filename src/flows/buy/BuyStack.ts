/*
 * Registers the pages of a purchase, from the welcome carousel through plan, personal details,
 * addresses and payment to summary and processing, and gives them starting params for a shared
 * header and the background. A page comes as a function plus its params; route hands both to page,
 * and withBuyFlowHeader is the layout around the whole stack. Params belong to the route name, not
 * the component, so ChoosePlanPage and BuyResidentialAddressPage are each registered twice with
 * different values. Pages choose the next step themselves by calling navigate with these keys, so
 * a renamed key must be changed in those calls too.
 */
import type { ComponentType } from 'react';
import { createStack, page } from '../../navigator/navigators';
import { homeStackTransitionConfig } from '../../navigator/transitions';
import { BackgroundPositionEnum } from '../../ui/background/positions';
import type { BuyFlowRouteParams } from '../../ui/bars/buyFlow/BuyFlowRouteParams';
import { withBuyFlowHeader } from '../../ui/bars/buyFlow/withBuyFlowHeader';
import { Colors } from '../../ui/theme/Colors';
import { EmailUpdatedConfirmationPage } from '../common/EmailUpdatedConfirmationPage';
import { SimCardInputPage } from '../common/sim/SimCardInputPage';
import { SimCardScanPage } from '../common/sim/SimCardScanPage';
import { BuyConfirmDeliveryAddressPage } from './address/BuyConfirmDeliveryAddressPage';
import { BuyDeliveryAddressPage } from './address/BuyDeliveryAddressPage';
import { BuyDeliveryMethodPage } from './address/BuyDeliveryMethodPage';
import { BuyResidentialAddressPage } from './address/BuyResidentialAddressPage';
import { BuyCurrentNumberPage } from './details/BuyCurrentNumberPage';
import { BuyDOBPage } from './details/BuyDOBPage';
import { BuyEmailPage } from './details/BuyEmailPage';
import { BuyEmailUpdatePage } from './details/BuyEmailUpdatePage';
import { BuyFirstNamePage } from './details/BuyFirstNamePage';
import { BuyLastNamePage } from './details/BuyLastNamePage';
import { BuyPasswordPage } from './details/BuyPasswordPage';
import { BuySwitchingPage } from './details/BuySwitchingPage';
import { BuyProcessingPage } from './order/BuyProcessingPage';
import { BuySummaryPage } from './order/BuySummaryPage';
import { BuyCreditCardDetailPage } from './payment/BuyCreditCardDetailPage';
import { BuyPaymentMethodPage } from './payment/BuyPaymentMethodPage';
import { PaymentMethodPage } from './payment/PaymentMethodPage';
import { BuyPlanSummaryPage } from './plan/BuyPlanSummaryPage';
import { ChoosePlanPage } from './plan/ChoosePlanPage';
import { BuyActivateNewSimPage } from './retail/BuyActivateNewSimPage';
import { BuyHowToActivatePage } from './retail/BuyHowToActivatePage';
import { SimCardEnterPage } from './retail/SimCardEnterPage';
import { WelcomeCarouselPage } from './welcome/WelcomeCarouselPage';

/**
 * Short names for the positions used in the params below. Four pages name none: the carousel,
 * processing and the two email update pages, so their backgroundPosition starts undefined. A
 * position given here is just a starting value: BuyResidentialAddressPage opens at DEEP_FIELD and
 * sets HOME itself once it has an address.
 */
const { INTRO, HOME, NORMAL_FIELD, LIST, DEEP_FIELD } = BackgroundPositionEnum;
/**
 * Spread into the params of the five pages with fromRetail 1 to 4, where entering and scanning the
 * SIM card share 3. The spread stands first, so a key written after it in the same params would
 * win. RetailChoosePlanPage, at fromRetail 5, repeats navbarPosition 1 instead of spreading this,
 * because its bar is pink and not transparent. Spreading copies both values, so no route holds
 * this object itself.
 */
const clearBar = { navbarPosition: 1, navBarBackgroundColor: Colors.TRANSPARENT };
/**
 * One step of progress with no total of its own. The carousel declares a total of 9; a page with
 * these params leaves that figure alone, while a page with the optional step's params brings 1
 * more. An order that passes BuyCurrentNumberPage and BuyDeliveryAddressPage therefore meets 9 + 1
 * + 1 = 11. BuyEmailPage takes neither set, so it carries no index. Moving a page from one set to
 * the other changes the declared length of the way as well.
 */
const done = { index: 1 };
/** A page that only some orders pass: it counts as done, and makes the way longer. */
const extra = { index: 1, total: 1 };

/** A page with what it tells the flow's header and the background. */
const route = <Page extends ComponentType<any>>(load: () => Page, initialParams: BuyFlowRouteParams) =>
  page(load, { initialParams });

/** From the welcome page to a placed order. */
export const BuyStack = createStack({
  screenOptions: homeStackTransitionConfig,
  layout: withBuyFlowHeader,
  screens: {
    WelcomeCarouselPage: route(() => WelcomeCarouselPage, {
      navbarPosition: 0,
      total: 9,
      navBarBackgroundColor: Colors.TRANSPARENT,
    }),
    BuyActivateNewSimPage: route(() => BuyActivateNewSimPage, {
      ...clearBar,
      fromRetail: 1,
      backgroundPosition: INTRO,
      disableNavbarAnimation: true,
    }),
    BuyHowToActivatePage: route(() => BuyHowToActivatePage, {
      ...clearBar,
      fromRetail: 2,
      backgroundPosition: INTRO,
      disableNavbarAnimation: true,
    }),
    BuySimCardEnterPage: route(() => SimCardEnterPage, { ...clearBar, fromRetail: 3, backgroundPosition: INTRO }),
    BuySimCardScanPage: route(() => SimCardScanPage, { ...clearBar, fromRetail: 3, backgroundPosition: NORMAL_FIELD }),
    BuySimCardInputPage: route(() => SimCardInputPage, {
      ...clearBar,
      fromRetail: 4,
      backgroundPosition: NORMAL_FIELD,
    }),
    RetailChoosePlanPage: route(() => ChoosePlanPage, {
      navbarPosition: 1,
      fromRetail: 5,
      backgroundPosition: NORMAL_FIELD,
      navBarBackgroundColor: Colors.PINK,
    }),
    ChoosePlanPage: route(() => ChoosePlanPage, { navbarPosition: 1, fromChoose: 1, backgroundPosition: DEEP_FIELD }),
    BuyPlanSummaryPage: route(() => BuyPlanSummaryPage, {
      navbarPosition: 1,
      fromRetail: 6,
      fromChoose: 0,
      backgroundPosition: HOME,
    }),
    BuyEmailPage: route(() => BuyEmailPage, { backgroundPosition: DEEP_FIELD }),
    BuyPasswordPage: route(() => BuyPasswordPage, { ...done, backgroundPosition: DEEP_FIELD }),
    BuySwitchingPage: route(() => BuySwitchingPage, { ...done, backgroundPosition: HOME }),
    BuyCurrentNumberPage: route(() => BuyCurrentNumberPage, { ...extra, backgroundPosition: DEEP_FIELD }),
    BuyFirstNamePage: route(() => BuyFirstNamePage, { ...done, backgroundPosition: NORMAL_FIELD }),
    BuyLastNamePage: route(() => BuyLastNamePage, { ...done, backgroundPosition: NORMAL_FIELD }),
    BuyDOBPage: route(() => BuyDOBPage, { ...done, backgroundPosition: NORMAL_FIELD }),
    BuyResidentialAddressPage: route(() => BuyResidentialAddressPage, { ...done, backgroundPosition: DEEP_FIELD }),
    BuyConfirmResidentialAddressPage: route(() => BuyResidentialAddressPage, { ...extra, backgroundPosition: HOME }),
    BuyDeliveryAddressPage: route(() => BuyDeliveryAddressPage, { ...extra, backgroundPosition: HOME }),
    PaymentMethodPage: route(() => PaymentMethodPage, { ...done, backgroundPosition: DEEP_FIELD }),
    BuyConfirmDeliveryAddressPage: route(() => BuyConfirmDeliveryAddressPage, { ...extra, backgroundPosition: HOME }),
    BuyDeliveryMethodPage: route(() => BuyDeliveryMethodPage, { ...extra, backgroundPosition: HOME }),
    BuyPaymentMethodPage: route(() => BuyPaymentMethodPage, { ...extra, backgroundPosition: HOME }),
    BuyCreditCardDetailPage: route(() => BuyCreditCardDetailPage, { ...done, backgroundPosition: DEEP_FIELD }),
    BuySummaryPage: route(() => BuySummaryPage, {
      navbarPosition: 1,
      backgroundPosition: LIST,
      navBarBackgroundColor: Colors.SALMON,
      hideBackButton: true,
      disableNavbarAnimation: true,
    }),
    BuyProcessingPage: route(() => BuyProcessingPage, { navbarPosition: 3 }),
    BuyEmailUpdatePage: route(() => BuyEmailUpdatePage, { navbarPosition: 4 }),
    BuyEmailUpdatedConfirmationPage: route(() => EmailUpdatedConfirmationPage, { navbarPosition: 5 }),
  },
});
