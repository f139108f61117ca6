/*
 * Holds the order in progress and joins the catalogue, the price and the placing of the order into
 * one store. An order begins with hydrate or hydrateRetailFlow, which load the catalogue, fill in
 * the SIM, check the code, settle the plan and ask for a price before they set isHydrated. Later
 * changes go through updateOrder. The rules in automaticUpdates watch the store and adjust
 * delivery, SIM type, code and price after a change. What pages read is worked out in derive.
 */
import { Actioner, keyDefs } from '../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { makeStore } from '../../base/makeStore';
import { currentClient } from '../../client/currentClient';
import {
  type Campaign,
  DeliveryProduct,
  type ErrorResponse,
  Failure,
  OnboardingDetails,
  type Product,
  type Result,
  Success,
  WelcomeCarouselSlide,
} from '../../models/SDKModels';
import { untilAppReset } from '../untilAppReset';
import { keepUpToDate } from './automaticUpdates';
import { createCatalogue, lasting, noCatalogue } from './catalogue';
import { deliveryFor, deriveFromOrder, isChosen } from './derive';
import { createOrderPlacing, noOnboarding } from './placeOrder';
import { createPrice, noPrice } from './price';
import { convertProduct, type ProductLine } from './reports';

type OrderPatch = Parameters<OnboardingDetails['update']>[0];
type RetailSim = { simProductId: Product['id']; msisdn: string; iccid: string };

const { PLASTIC, ESIM } = SIMTypeEnum;
const { RETAIL, NON_RETAIL } = SIMChannelEnum;
const emptyOrder = OnboardingDetails.ConstructEmpty();

/**
 * The state that resetState returns to. The lasting part is left out on purpose: the phone's eSIM
 * answer and the promotions outlive an order, while the products have to be loaded again.
 */
const noOrder = {
  isHydrated: false,
  ...noCatalogue,
  ...noPrice,
  ...noOnboarding,
  selectedDeliveryProduct: DeliveryProduct.ConstructEmpty() as Product,
  onboardingDetails: emptyOrder,
  welcomeCarouselSlides: WelcomeCarouselSlide.Defaults,
};

const store = makeStore({
  name: 'BuyContext',
  property: 'buyContext',
  initial: { ...noOrder, ...lasting },
  operations(set, get) {
    // Reads the order at the moment of the call, so a patch made after an await builds on changes
    // made in the meantime.
    const updateOrder = (patch: OrderPatch) => set({ onboardingDetails: get().onboardingDetails.update(patch) });
    const { loadCatalogue, loadPlanPromos, loadRetailPromos } = createCatalogue(set, get);
    const { fetchPlanSummary, refreshPlanSummary, dropPrice } = createPrice(set, get);
    const { onboard, checkOrder, forgetOrder } = createOrderPlacing(set, get);

    /** A code that can't be verified is simply not applied. */
    async function verifyCode(code: string | null, simChannel: SIMChannelEnum) {
      if (!code) return null;
      const result = await currentClient().verifyPromoCode(code, 'BUY', simChannel);
      return result.isOk() ? result.getSuccess() : null;
    }

    const isCampaignApplied = ({ id }: Campaign) => get().onboardingDetails.promoCode?.id === id;
    const applyPromoCode = (promoCode: Campaign) => updateOrder({ promoCode });
    // Null leaves a code applied earlier in place. The same campaign isn't applied again, because
    // a new object for it would count as a change and bring another check and another price.
    const applyOnce = (campaign: Campaign | null) => {
      if (campaign && !isCampaignApplied(campaign)) applyPromoCode(campaign);
    };

    function setRetailSim({ simProductId, msisdn, iccid }: RetailSim) {
      // A shop's SIM is not a pick by the customer, so on a return to the online channel the
      // default SIM type applies again.
      set({ hasChosenSIMType: false });
      updateOrder({
        simType: PLASTIC,
        simChannel: RETAIL,
        deliveryMethod: null,
        retailSimDetails: { simProductId, simType: PLASTIC, msisdn, iccid },
      });
      Actioner.trigger(keyDefs.BUY_SET_RETAIL_SIM_NUMBER, { value: iccid });
      Actioner.trigger(keyDefs.BUY_SELECT_SIM, { value: PLASTIC });
      Actioner.trigger(keyDefs.BUY_SET_SIM_CHANNEL, { value: RETAIL });
    }

    /** Starts an order for a SIM that we send, or an eSIM. */
    async function hydrate(
      planId: Product['id'] = null,
      promoCode: string | null = null,
    ): Promise<Result<void, ErrorResponse | undefined>> {
      // Taken before the first await and asked again after later ones. Once it answers no, this
      // start ends in Failure and doesn't mark the order as hydrated.
      const isSame = untilAppReset.begin();
      const catalogue = await loadCatalogue();
      if (!catalogue) return Failure();
      void loadPlanPromos(); // loaded already now, so that they are there when the plans are shown
      const { planProducts, deliveryProducts } = catalogue;
      const hasEsim = get().isEsimSupported === true;
      // Clears the details of a shop SIM from an earlier attempt, whose price would otherwise
      // still show as retailSimPrice. Without eSIM support the first delivery product is the
      // default, or null if there is none.
      updateOrder({
        plans: [...planProducts],
        simChannel: NON_RETAIL,
        retailSimDetails: emptyOrder.retailSimDetails,
        simType: hasEsim ? ESIM : PLASTIC,
        deliveryMethod: hasEsim ? null : (deliveryProducts[0] ?? null),
      });
      const campaign = await verifyCode(promoCode, NON_RETAIL);
      if (!isSame()) return Failure();
      applyOnce(campaign);
      // A plan that is no longer sold must not leave another one in its place.
      if (planId !== null) updateOrder({ plan: planProducts.find(({ id }) => id === planId) ?? emptyOrder.plan });
      // Without a chosen plan, the first one on sale is priced as a preview, with the default
      // delivery if the phone takes no eSIM. isPriceCurrent stays false then, since the order's
      // plan has no id. A planId of null keeps a plan chosen earlier, and that one is priced.
      const result = isChosen(get().onboardingDetails.plan)
        ? await refreshPlanSummary()
        : await fetchPlanSummary({
            plan: planProducts[0],
            products: get().isEsimSupported ? [] : [deliveryProducts[0] ?? null],
            campaign,
          });
      if (!result.isOk() || !isSame()) return Failure();
      void loadRetailPromos(); // not awaited: they show once they have loaded
      // Set last: until then the automatic price update does nothing, so a first start isn't
      // priced half-built. The flag is no input of that update, so setting it brings no second
      // request.
      set({ isHydrated: true });
      return Success();
    }

    /** Starts an order for a SIM that was bought in a shop. */
    async function hydrateRetailFlow(
      iccid: string,
      msisdn: string,
      simProductId: Product['id'],
      promoCode: string | null = null,
    ): Promise<Result<void, ErrorResponse | undefined>> {
      const isSame = untilAppReset.begin();
      const catalogue = await loadCatalogue();
      if (!catalogue) return Failure();
      void loadPlanPromos();
      const { planProducts } = catalogue;
      setRetailSim({ simProductId, msisdn, iccid });
      updateOrder({ plans: [...planProducts] });
      const campaign = await verifyCode(promoCode, RETAIL);
      if (!isSame()) return Failure();
      // The order begins with the plan that the SIM was sold with. If that plan has left the
      // catalogue, no code is applied and no price is asked for, yet the start still succeeds.
      const plan = planProducts.find(({ id }) => id === simProductId);
      if (plan) {
        updateOrder({ plan });
        applyOnce(campaign);
        // The result is not looked at: a failed price shows in planSummary.error and keeps
        // isPriceCurrent false, but the flow still opens.
        await refreshPlanSummary();
      }
      if (!isSame()) return Failure();
      void loadRetailPromos();
      set({ isHydrated: true });
      return Success();
    }

    return {
      hydrate,
      hydrateRetailFlow,
      loadPlanPromos,
      onboard,
      checkOrder,
      refreshPlanSummary,
      isCampaignApplied,
      applyPromoCode,
      setRetailSim,

      /** The marketing id belongs to one e-mail address and goes with it. */
      setOnboardingDetails(patch: OrderPatch) {
        const isOtherEmail = 'email' in patch && patch.email !== get().onboardingDetails.email;
        // The null stands before the patch, so an externalId that comes along with the new e-mail
        // address wins.
        updateOrder(isOtherEmail ? { externalId: null, ...patch } : patch);
      },

      selectProduct(product: Product) {
        updateOrder({ selectedProducts: [...get().onboardingDetails.selectedProducts, product] });
        Actioner.trigger(keyDefs.BUY_SELECT_PRODUCT, convertProduct(product));
      },
      deselectProduct(product: ProductLine) {
        const { selectedProducts } = get().onboardingDetails;
        // Removes every entry with this id, so a product that was selected twice goes completely.
        updateOrder({ selectedProducts: selectedProducts.filter(({ id }) => id !== product.id) });
        Actioner.trigger(keyDefs.BUY_DESELECT_PRODUCT, convertProduct(product));
      },

      removePromoCode() {
        updateOrder({ promoCode: null });
        Actioner.trigger(keyDefs.BUY_PROMO_CODE, { promoCode: 'null' });
      },

      selectSIMType(simType: SIMTypeEnum) {
        set({ hasChosenSIMType: true });
        updateOrder({ simType, deliveryMethod: simType === PLASTIC ? (get().deliveryProducts[0] ?? null) : null });
        Actioner.trigger(keyDefs.BUY_SELECT_SIM, { value: simType });
      },
      setSimChannel: (simChannel: SIMChannelEnum) => updateOrder({ simChannel }),
      setSIMType(simType: SIMTypeEnum, simChannel: SIMChannelEnum) {
        // Set before the order changes, because a new channel sets off the default SIM type, which
        // respects this flag online.
        set({ hasChosenSIMType: true });
        updateOrder({
          simType,
          simChannel,
          deliveryMethod: deliveryFor(simType, simChannel, get().deliveryProducts),
        });
        Actioner.trigger(keyDefs.BUY_SELECT_SIM, { value: simType });
        Actioner.trigger(keyDefs.BUY_SET_SIM_CHANNEL, { value: simChannel });
      },

      selectDeliveryProduct: (selectedDeliveryProduct: Product) => set({ selectedDeliveryProduct }),

      /** Back from the shop-SIM path to an order without a customer. The catalogue stays. */
      resetRetailState() {
        // The empty order's plans are taken out of the patch, so the loaded ones stay while plan,
        // code and customer details are emptied.
        const { plans, ...rest } = emptyOrder;
        const { isEsimSupported, deliveryProducts } = get();
        set({ hasChosenSIMType: false });
        updateOrder({
          ...rest,
          simType: isEsimSupported ? ESIM : PLASTIC,
          deliveryMethod: isEsimSupported ? null : (deliveryProducts[0] ?? null),
        });
      },

      resetState() {
        dropPrice();
        forgetOrder();
        set(noOrder);
      },
    };
  },
  derive({ onboardingDetails, products, retailPromoText, planSummary, isHydrated }) {
    // Remembered for its last arguments, so a change of the price alone doesn't rebuild these
    // values.
    const order = deriveFromOrder(onboardingDetails, products, retailPromoText);
    return {
      ...order,
      /** Whether the price shown is that of the order as it stands; nothing may be sold before. */
      isPriceCurrent: isHydrated && isChosen(order.plan) && !planSummary.isLoading && !planSummary.error,
    };
  },
});

export const BuyContext = store.context;
export const BuyContextProvider = store.Provider;
export const withBuyContextProvider = store.withProvider;
export const withBuyContextConsumer = store.withConsumer;
export const useBuyContext = store.useValue;

// Runs once, when this module loads and the store exists. automaticUpdates imports just the type
// of BuyContext, so the two modules don't need each other at load time.
keepUpToDate(BuyContext);
