import { Actioner, keyDefs } from '../../base/Actioner';
import { AppConfig } from '../../base/AppConfig';
import { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { makeStore } from '../../base/makeStore';
import { newestOnly } from '../../base/newestOnly';
import { untilReset } from '../../base/untilReset';
import { currentClient } from '../../client/currentClient';
import { productsDataProvider } from '../../client/dataProviders/productsDataProvider';
import { detectIsEsimSupported } from '../../client/esim';
import { localStorageService as storage } from '../../client/localStorageService';
import { SDKContext } from '../../client/SDKContext';
import {
  type Campaign,
  DeliveryProduct,
  type ErrorResponse,
  Failure,
  OnboardingDetails,
  type PlanProduct,
  PlanSummary,
  type Product,
  ProductGrouper,
  type Result,
  Success,
  WelcomeCarouselSlide,
} from '../../models/SDKModels';
import * as errorReporter from '../../native/errorReporter';
import { keepUpToDate } from './automaticUpdates';
import { deliveryFor, deriveFromOrder, isChosen, type RetailPromo, type RetailPromoText } from './derive';
import { convertProduct, type ProductLine, reportOrder } from './reports';

type OrderPatch = Parameters<OnboardingDetails['update']>[0];
type RetailSim = { simProductId: Product['id']; msisdn: string; iccid: string };
type Priced = {
  plan?: PlanProduct;
  products: (Product | null)[];
  campaign: Campaign | null;
  simType?: SIMTypeEnum;
  simChannel?: SIMChannelEnum;
  simProductId?: Product['id'];
};

const { PLASTIC, ESIM } = SIMTypeEnum;
const { RETAIL, NON_RETAIL } = SIMChannelEnum;
const noSummary = { isLoading: false, error: null as ErrorResponse | null, data: PlanSummary.ConstructEmpty() };
const emptyOrder = OnboardingDetails.ConstructEmpty();

const noOrder = {
  isHydrated: false,
  /** Add-ons and boosters of the catalogue. */
  products: [] as Product[],
  deliveryProducts: [] as DeliveryProduct[],
  planSummary: noSummary,
  selectedDeliveryProduct: DeliveryProduct.ConstructEmpty() as Product,
  isOnboarding: false,
  errorOnboarding: null as ErrorResponse | null,
  onboardingDetails: emptyOrder,
  /** Whether the customer picked the SIM type; then no default replaces it. */
  hasChosenSIMType: false,
  welcomeCarouselSlides: WelcomeCarouselSlide.Defaults,
};

const customer = untilReset();
const summaries = newestOnly();

const store = makeStore({
  name: 'BuyContext',
  property: 'buyContext',
  initial: {
    ...noOrder,
    /** Null until the phone has answered; asked once a run. */
    isEsimSupported: null as boolean | null,
    retailPromoText: { retailPromo20gb: null, retailPromo50gb: null, retailPromoUnlimited: null } as RetailPromoText,
  },
  operations(set, get) {
    const updateOrder = (patch: OrderPatch) => set({ onboardingDetails: get().onboardingDetails.update(patch) });

    /** Asks for the price. Only the newest question counts, so that a late reply never shows an old price. */
    async function fetchPlanSummary(priced: Priced): Promise<Result<PlanSummary, ErrorResponse | undefined>> {
      const { plan, products, campaign, simType, simChannel, simProductId } = priced;
      if (!plan) return Failure();
      const isNewest = summaries.start();
      set({ planSummary: { ...get().planSummary, isLoading: true, error: null } });
      const ids = [plan, ...products].flatMap((product) => product?.id ?? []);
      const isUpgrade = simChannel === RETAIL && simProductId !== plan.id;
      const result = await currentClient().getPlanSummary(
        ids,
        campaign,
        'BUY',
        simType,
        simChannel,
        simProductId,
        isUpgrade,
      );
      if (isNewest()) {
        const { data } = get().planSummary;
        // A price that had failed at the start is all that the store was still missing.
        if (result.isOk()) {
          set({ planSummary: { isLoading: false, error: null, data: result.getSuccess() }, isHydrated: true });
        } else set({ planSummary: { isLoading: false, error: result.getFailure(), data } });
      }
      return result;
    }

    /** Prices the order as it stands; also the retry of a failed price. */
    function refreshPlanSummary() {
      const order = get().onboardingDetails;
      const { plan, selectedProducts, deliveryMethod, promoCode, simType, simChannel, retailSimDetails } = order;
      return fetchPlanSummary({
        plan: isChosen(plan) ? plan : undefined,
        products: [...selectedProducts, deliveryMethod],
        campaign: promoCode,
        simType,
        simChannel,
        simProductId: retailSimDetails.simProductId,
      });
    }

    /** Loads what is on sale. Null, with nothing changed, when that can't be had. */
    async function loadCatalogue() {
      const isSame = customer.begin();
      errorReporter.breadcrumb({ category: 'hydrate', message: 'User is hydrating BuyContext', level: 'info' });
      const [result, isEsimSupported] = await Promise.all([
        productsDataProvider.getProducts('BUY'),
        get().isEsimSupported ?? detectIsEsimSupported().catch(() => false),
      ]);
      const catalogue = result.isOk() ? result.getSuccess() : [];
      if (!catalogue.length || !isSame()) return null;
      const { planProducts, addonProducts, boosterProducts, deliveryProducts } = ProductGrouper.GroupByType(catalogue);
      const products = [...addonProducts, ...boosterProducts];
      set({ isEsimSupported, deliveryProducts, products, hasChosenSIMType: false });
      return { planProducts, deliveryProducts };
    }

    async function loadRetailPromos() {
      const { promoRetail20gb, promoRetail50gb, promoRetailUnlimited } = AppConfig.contentful;
      const entries = {
        retailPromo20gb: promoRetail20gb,
        retailPromo50gb: promoRetail50gb,
        retailPromoUnlimited: promoRetailUnlimited,
      };
      for (const [name, id] of Object.entries(entries)) {
        const result = await currentClient().getRetailPromo(id);
        const promo = result.isOk() ? retailPromoOf(result.getSuccess()) : null;
        set({ retailPromoText: { ...get().retailPromoText, [name]: promo } });
      }
    }

    /** A code that can't be verified is simply not applied. */
    async function verifyCode(code: string | null, simChannel: SIMChannelEnum) {
      if (!code) return null;
      const result = await currentClient().verifyPromoCode(code, 'BUY', simChannel);
      return result.isOk() ? result.getSuccess() : null;
    }

    const isCampaignApplied = ({ id }: Campaign) => get().onboardingDetails.promoCode?.id === id;
    const applyPromoCode = (promoCode: Campaign) => updateOrder({ promoCode });
    const applyOnce = (campaign: Campaign | null) => {
      if (campaign && !isCampaignApplied(campaign)) applyPromoCode(campaign);
    };

    function setRetailSim({ simProductId, msisdn, iccid }: RetailSim) {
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
      const isSame = customer.begin();
      const catalogue = await loadCatalogue();
      if (!catalogue) return Failure();
      const { planProducts, deliveryProducts } = catalogue;
      void loadRetailPromos(); // nobody waits for them: they show wherever they are wanted, once they are there
      const hasEsim = get().isEsimSupported === true;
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
      const result = isChosen(get().onboardingDetails.plan)
        ? await refreshPlanSummary()
        : await fetchPlanSummary({
            plan: planProducts[0],
            products: get().isEsimSupported ? [] : [deliveryProducts[0] ?? null],
            campaign,
          });
      if (!result.isOk() || !isSame()) return Failure();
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
      const isSame = customer.begin();
      const catalogue = await loadCatalogue();
      if (!catalogue) return Failure();
      const { planProducts } = catalogue;
      const promos = loadRetailPromos();
      setRetailSim({ simProductId, msisdn, iccid });
      updateOrder({ plans: [...planProducts] });
      const campaign = await verifyCode(promoCode, RETAIL);
      if (!isSame()) return Failure();
      const plan = planProducts.find(({ id }) => id === simProductId);
      if (plan) {
        updateOrder({ plan });
        applyOnce(campaign);
        await refreshPlanSummary();
      }
      await promos;
      if (!isSame()) return Failure();
      set({ isHydrated: true });
      return Success();
    }

    /** Signs the new customer in on this phone. */
    async function keepSignIn(credentials: { token: string; refreshToken: string }) {
      SDKContext.getState().authenticateHALMAdapter(credentials);
      await Promise.all([
        storage.setHALMAuthToken(credentials.token),
        storage.setHALMRefreshToken(credentials.refreshToken),
      ]);
      await storage.setHasLoggedIn(true);
    }

    /** Places the order. Once the back end has accepted it, nothing that follows can turn it into a failure. */
    async function onboard(order: OnboardingDetails) {
      set({ isOnboarding: true, errorOnboarding: null });
      Actioner.trigger(keyDefs.PERFORMANCE_TRACE_START, { value: 'ONBOARDING_TIMER' });
      const result = await currentClient().onboard(order);
      Actioner.trigger(keyDefs.PERFORMANCE_TRACE_END);
      if (!result.isOk()) {
        const error = result.getFailure();
        set({ isOnboarding: false, errorOnboarding: error });
        Actioner.trigger(keyDefs.ERROR, error);
        Actioner.trigger(keyDefs.FORM_ERROR, { form_name: 'app_buy', error_message: error.message });
        return Failure(error);
      }
      const { accountId, ...credentials } = result.getSuccess();
      const summary = get().planSummary.data;
      await keepSignIn(credentials).catch(errorReporter.captureException);
      try {
        reportOrder(order, summary, accountId);
      } catch (error) {
        errorReporter.captureException(error);
      }
      const eta = await currentClient().getDeliveryETA();
      set({ isOnboarding: false, hasChosenSIMType: false });
      updateOrder({ ...emptyOrder });
      return Success(eta.isOk() ? eta.getSuccess() : null);
    }

    return {
      hydrate,
      hydrateRetailFlow,
      onboard,
      refreshPlanSummary,
      isCampaignApplied,
      applyPromoCode,
      setRetailSim,

      /** The marketing id belongs to one e-mail address and goes with it. */
      setOnboardingDetails(patch: OrderPatch) {
        const isOtherEmail = 'email' in patch && patch.email !== get().onboardingDetails.email;
        updateOrder(isOtherEmail ? { externalId: null, ...patch } : patch);
      },

      selectProduct(product: Product) {
        updateOrder({ selectedProducts: [...get().onboardingDetails.selectedProducts, product] });
        Actioner.trigger(keyDefs.BUY_SELECT_PRODUCT, convertProduct(product));
      },
      deselectProduct(product: ProductLine) {
        const { selectedProducts } = get().onboardingDetails;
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
        customer.reset();
        summaries.drop();
        set(noOrder);
      },
    };
  },
  derive({ onboardingDetails, products, retailPromoText, planSummary, isHydrated }) {
    const order = deriveFromOrder(onboardingDetails, products, retailPromoText);
    return {
      ...order,
      /** Whether the price shown is that of the order as it stands; nothing may be sold before. */
      isPriceCurrent: isHydrated && isChosen(order.plan) && !planSummary.isLoading && !planSummary.error,
    };
  },
});

/** Texts of a promotion: the first words of its rich text, and the label of its button. */
function retailPromoOf(fields: any): RetailPromo {
  const detail = fields?.copy?.content?.[0]?.content?.find(({ nodeType }: any) => nodeType === 'text')?.value;
  return { detail, message: fields?.ctaButtonLabel };
}

export const BuyContext = store.context;
export const BuyContextProvider = store.Provider;
export const withBuyContextProvider = store.withProvider;
export const withBuyContextConsumer = store.withConsumer;
export const useBuyContext = store.useValue;

keepUpToDate(BuyContext);
