/*
 * Puts together a restart: the ended plan from the store, add-ons chosen on the page and perhaps a
 * promo code. The ids of the plan and the chosen add-ons drive both the check of a code and the
 * price, so the two concern the same products. Paying reports the checkout and hands the products
 * and the code to `PlanRepurchaseProcessingPage`, which does the buying. The choice of add-ons
 * lives in this page's state alone.
 */
import { useState } from 'react';
import { Actioner, keyDefs } from '../../../base/Actioner';
import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import { LegalTypeEnum, Product, ProductTypeEnum } from '../../../models/SDKModels';
import { cartItem } from '../../../stores/buy/reports';
import { useServiceContext } from '../../../stores/service/ServiceContext';
import { useNavigationHelper } from '../../../ui/bars/useNavigationHelper';
import { Card } from '../../../ui/cards/Card';
import { CardFooter } from '../../../ui/cards/CardFooter';
import { CardLineItem } from '../../../ui/cards/CardLineItem';
import { CardAddOn } from '../../../ui/cards/plan/CardAddOn';
import { useOnOpen } from '../../../ui/hooks/useOnOpen';
import { SectionTitle } from '../../../ui/text/SectionTitle';
import { InclusionRows } from '../purchase/InclusionRows';
import { monthlyConsent } from '../purchase/monthlyConsent';
import { PurchaseClosing } from '../purchase/PurchaseClosing';
import { usePurchaseSummaryDataProvider } from '../purchase/prices';
import { openReference } from '../purchase/purchaseReference';
import { SummaryPage } from '../purchase/SummaryPage';
import { RestartPrice } from './RestartPrice';
import { canRestart } from './restartable';
import { useRestartPromoCode } from './useRestartPromoCode';

const MAIN = 'Main Product';

/** Sells a plan that has ended once more. */
export function PlanRepurchaseSummaryPage() {
  useOnOpen(openReference);
  return (
    <SummaryPage testID="restart" charge="restart" isForSale={canRestart}>
      <Restart />
    </SummaryPage>
  );
}

/**
 * A component of its own, so that its hooks for the price and the promo code run only where
 * `SummaryPage` renders its children.
 */
function Restart() {
  const navigation = useAppNavigation();
  const { navigateInfoModalPage, navigateWithSlideRightTransition } = useNavigationHelper(navigation);
  const plan = useServiceContext((service) => service.planToRestart);
  const mobile = useServiceContext(({ service }) => service.msisdn);
  const available = useServiceContext((service) => service.availableProducts);
  const [addOns, setAddOns] = useState<Product[]>([]);
  // The plan must stay in front: the processing page takes the first product for the plan.
  const products = [plan, ...addOns];
  const ids = products.map(({ id }) => id);
  const promo = useRestartPromoCode(ids);
  // Without a campaign the price is asked for with null. Since the ids are built from `addOns`, a
  // change there reaches the price in the same render.
  const price = usePurchaseSummaryDataProvider(ids, promo.campaign);
  // Compares ids and not objects, so an add-on still counts as chosen when the store brings a new
  // object for it.
  const isChosen = ({ id }: Product) => addOns.some((chosen) => chosen.id === id);

  // Taking the add-on out before it is appended keeps it from appearing twice, which would also
  // double its id in the request and its React key. With A and B chosen, selecting A again gives
  // B, A. The updater form matters because the info modal may call this later, from an older
  // render.
  function select(addOn: Product) {
    setAddOns((chosen) => [...chosen.filter(({ id }) => id !== addOn.id), addOn]);
    Actioner.trigger(keyDefs.ADD_TO_CART, cartItem(addOn));
  }
  function deselect(addOn: Product) {
    setAddOns((chosen) => chosen.filter(({ id }) => id !== addOn.id));
    Actioner.trigger(keyDefs.REMOVE_FROM_CART, cartItem(addOn));
  }

  // An add-on was reported as added to the cart when it was selected, so only the plan is added
  // here. With a plan P and an add-on A, A was reported on selection, P is reported now, and the
  // checkout lists both. The code is undefined when no campaign is applied.
  function pay() {
    const promoCode = promo.campaign?.code;
    Actioner.trigger(keyDefs.ADD_TO_CART, { items: [cartItem(plan, MAIN)] });
    Actioner.trigger(keyDefs.CHECKOUT, {
      coupon: promoCode,
      items: products.map((product) => cartItem(product, product.type === ProductTypeEnum.NONE ? MAIN : undefined)),
    });
    navigateWithSlideRightTransition('PlanRepurchaseProcessingPage', { productsToPurchase: products, promoCode });
  }

  // A chosen add-on moves from the offers below into the plan's card, and goes back when it is
  // removed. An offer with an info text opens the modal first and is selected only through the
  // callback given to it; one without is selected at once. The note on today's price appears only
  // if wallet credit is used.
  return (
    <>
      <Card>
        <CardLineItem title={AppTexts.PRSP_MobileNumber} label={mobile && FormatMobile(mobile)} />
      </Card>
      <SectionTitle>{AppTexts.PRSP_PlanSummary}</SectionTitle>
      <Card testID="restart-plan">
        <InclusionRows items={plan.items} />
        {addOns.map((addOn, i) => (
          <CardLineItem
            key={addOn.id}
            testID={`plan-repurchase-summary-product-${i}`}
            iconRef={addOn.iconRef}
            label={addOn.name}
            isRemovable
            onRemovePress={() => deselect(addOn)}
          />
        ))}
        <CardFooter
          label={AppTexts.BPSP_AboutTarvel}
          onPress={() => navigation.navigate('LegalPage', { key: LegalTypeEnum.ABOUTTARVEL })}
        />
      </Card>
      {available
        .filter((product) => Product.IsIDDAddon(product) && !isChosen(product))
        .map((addOn, i) => (
          <CardAddOn
            key={addOn.id}
            testID={`plan-repurchase-summary-addon-${i}`}
            iconRef={addOn.iconRef}
            name={addOn.name}
            inclusions={addOn.extraInclusions}
            onAddPress={() => (addOn.info ? navigateInfoModalPage(addOn.info, () => select(addOn)) : select(addOn))}
          />
        ))}
      <RestartPrice price={price} promo={promo} />
      <PurchaseClosing
        testID="restart-footer"
        consent={monthlyConsent}
        price={price}
        priceInfo={price.summary.walletCreditsApplied > 0 ? AppTexts.BSF_PriceToday : undefined}
        label={AppTexts.PRSP_ConfirmButton}
        onPay={pay}
      />
    </>
  );
}
