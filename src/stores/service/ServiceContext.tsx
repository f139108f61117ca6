import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { isStillOn } from '../../base/isStillOn';
import { makeStore } from '../../base/makeStore';
import { notOvertaken } from '../../base/notOvertaken';
import type { AppNavigation } from '../../base/routeParams';
import { sameList } from '../../base/sameList';
import { wait } from '../../base/wait';
import { currentClient } from '../../client/currentClient';
import { productsDataProvider } from '../../client/dataProviders/productsDataProvider';
import { isOutage } from '../../client/failureKinds';
import { LocalStorageKeys, localStorageService as storage } from '../../client/localStorageService';
import { untilConnected } from '../../client/untilConnected';
import {
  ATUSchedule,
  ErrorResponse,
  Failure,
  PaymentMethod,
  PlanProduct,
  Product,
  type Result,
  Service,
  Success,
} from '../../models/SDKModels';
import { onAppStateChange } from '../../native/appState';
import { repliesUntilReset } from '../repliesUntilReset';
import { deriveFromRecords } from './derive';
import { createNetworkState, deriveFromNetworkState, noNetworkState } from './networkState';

/** Whether a record has loaded. A failed reload keeps the last one. */
type Load = 'not asked' | 'loading' | 'loaded' | 'failed';

/** What the SIM scan and SIM number pages pass on with the number. */
export type SimCardPageCallbacks = {
  setForcedMessage(message: string | null): void;
  setIsLoading(isLoading: boolean): void;
  navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>;
  navigateToHome(): void;
};

const unknownDate = DateTime.now();
/** Drops responses of another customer, and those requested before a change. */
const answers = repliesUntilReset();
/** Reloads race: a stale response must not overwrite a newer one. */
const reads = {
  service: notOvertaken(),
  planLoad: notOvertaken(),
  paymentMethodLoad: notOvertaken(),
  nextDate: notOvertaken(),
  nextAmount: notOvertaken(),
};

export type Charge = {
  /** Its idempotency key. */
  reference: string;
  /** If customers can have several: how much they had before. */
  countBefore?: number;
  serviceId: Service['id'];
  time: number;
  /** An earlier run of the app knew of the success, and reported it. */
  isPaid?: boolean;
};

/** Everything that belongs to the customer. */
const noRecords = {
  service: Service.ConstructEmpty(),
  serviceProducts: [] as Product[],
  atuSchedule: ATUSchedule.ConstructEmpty(),
  /** Of the products and the schedule, which make the plan together. */
  planLoad: 'not asked' as Load,
  nextRechargeDate: unknownDate as DateTime,
  hasNextRechargeDate: false,
  nextRechargeAmount: 0,
  hasNextRechargeAmount: false,
  paymentMethod: PaymentMethod.ConstructEmpty(),
  paymentMethodLoad: 'not asked' as Load,
  /** When the last renewal failed, and what was to pay for it. */
  failedPayment: null as { date: string; mask: string | null } | null,
  loyaltyPoints: null as number | null,
  donatedPoints: null as number | null,
  hasCompletedActivationFlow: false,
  /** Whether that could be read. Null before the first request. */
  isActivationFlowKnown: null as boolean | null,
  /** What a friend's referral code is worth. */
  referralCodeValue: '' as string | null,
  isHydrated: false,
  /** The plan picked on the plan list, for the pages that sell it. */
  rechargeProduct: PlanProduct.ConstructEmpty() as Product,
  upgradeNotification: null as string | null,
  addonNotification: null as string | null,
  donateNotification: null as string | null,
  /** The idempotency key of a purchase. */
  dupeRefId: null as string | null,
  /** The purchase that last used that key; null until one does. */
  lastConfirmed: null as { purchase: string; isPaid?: boolean } | null,
  /** When each kind of purchase, such as "roaming", was last paid, by `performance.now()`. */
  lastPaid: {} as Partial<Record<string, number>>,
  /** Charges whose outcome is unknown, by purchase. Undefined once it is known. */
  chargesInDoubt: {} as Partial<Record<string, Charge>>,
};

const hasSameRecord = (a: any, b: any) => JSON.stringify(a) === JSON.stringify(b);

const store = makeStore({
  name: 'ServiceContext',
  property: 'serviceContext',
  initial: {
    ...noRecords,
    ...noNetworkState,
    /** What the customer can buy. */
    availableProducts: [] as Product[],
  },
  operations(set, get) {
    type Held = ReturnType<typeof get>;

    /** Keeps a successful response unless it is stale. */
    const load = <Value,>(
      request: Promise<Result<Value>>,
      keep: (value: Value) => Partial<Held>,
      isCurrent = () => true,
    ) =>
      answers.load(request, (value) => {
        if (isCurrent()) set(keep(value));
      });

    /** Records that may be absent: loading or failed must not look like "none". */
    type Lackable = 'planLoad' | 'paymentMethodLoad';
    function markMissing(state: Load, ...names: Lackable[]) {
      for (const name of names) if (get()[name] !== 'loaded') set({ [name]: state });
    }

    async function loadRecord<Value>(
      name: Lackable,
      request: Promise<Result<Value>>,
      keep: (value: Value) => Partial<Held>,
      isCurrent = reads[name].start(),
    ) {
      const isSame = answers.begin();
      markMissing('loading', name);
      const result = await load(request, (value) => ({ ...keep(value), [name]: 'loaded' }), isCurrent);
      if (isSame() && !result.isOk()) markMissing('failed', name);
      return result;
    }

    /** Kept together or not at all: half of an old plan and half of a new one would be wrong. */
    async function readPlan(): Promise<Result<Pick<Held, 'atuSchedule' | 'serviceProducts'>>> {
      const [schedule, products] = await Promise.all([
        currentClient().getATUSchedule(),
        productsDataProvider.getServiceProducts(),
      ]);
      if (!schedule.isOk()) return schedule;
      if (!products.isOk()) return products;
      const { atuSchedule, serviceProducts } = get();
      const next = schedule.getSuccess();
      // The plan that renews is of a kind that the app doesn't know. It would seem to cost nothing, and to hold no data.
      const hasPlan = products.getSuccess().some(Product.IsPlan);
      if (next.isEnabled && !hasPlan) return Failure(new ErrorResponse('Unknown plan', 0));
      return Success({
        atuSchedule: hasSameRecord(atuSchedule.responseData, next.responseData) ? atuSchedule : next,
        serviceProducts: sameList(serviceProducts, products.getSuccess(), hasSameRecord),
      });
    }

    /** The picked plan is sold at the price of the latest catalogue. */
    function keepProducts(products: Product[]): Partial<Held> {
      const { availableProducts: last, rechargeProduct } = get();
      const availableProducts = sameList(last, products, hasSameRecord);
      const isPicked = ({ id }: Product) => id === rechargeProduct.id;
      return { availableProducts, rechargeProduct: availableProducts.find(isPicked) ?? rechargeProduct };
    }

    /** A plan starts with the activation: one read before must be loaded again. */
    const keepService = (service: Service): Partial<Held> =>
      service.isActivationCompleted && !get().service.isActivationCompleted
        ? { service, planLoad: 'not asked' }
        : { service };

    /** No record says what a renewal failed with: the phone keeps what was there when the failure was first seen. */
    async function readPaymentMethod(service: Service): Promise<Result<Pick<Held, 'paymentMethod' | 'failedPayment'>>> {
      const { mask } = get().paymentMethod;
      const key = LocalStorageKeys.failedPayment;
      const [result, kept] = await Promise.all([
        currentClient().getPaymentMethod(),
        storage.get<Held['failedPayment']>(key),
      ]);
      if (!result.isOk()) return result;
      const paymentMethod = result.getSuccess();
      const date = service.responseData.lastScheduledPaymentFailure;
      if (!date || kept?.date === date) return Success({ paymentMethod, failedPayment: kept });
      const failedPayment = { date, mask: mask ?? paymentMethod.mask };
      void storage.set(key, failedPayment);
      return Success({ paymentMethod, failedPayment });
    }

    async function getService() {
      const request = currentClient().getService();
      const result = await load(request, keepService, reads.service.start());
      if (get().service.isActivationCompleted && get().planLoad === 'not asked') void hydrate(request);
      return result;
    }
    const getNextRechargeDate = async () => {
      await load(
        currentClient().getNextRechargeDate(),
        (nextRechargeDate) => ({ nextRechargeDate, hasNextRechargeDate: true }),
        reads.nextDate.start(),
      );
    };
    /** A stale response must not bring back the "your service is active" card once it was seen. */
    const getHasCompletedActivationFlow = async () => {
      const isSame = answers.begin();
      const result = await load(currentClient().getHasCompletedActivationFlow(), (hasCompleted) => ({
        isActivationFlowKnown: true,
        ...(hasCompleted && { hasCompletedActivationFlow: true }),
      }));
      if (isSame() && !result.isOk() && !get().isActivationFlowKnown) set({ isActivationFlowKnown: false });
    };

    async function getReferralValue({ referralCode, simChannel }: Service) {
      if (!referralCode) return set({ referralCodeValue: '' });
      const isSame = answers.begin();
      const result = await currentClient().verifyPromoCode(referralCode, 'BUY', simChannel);
      if (!isSame()) return;
      if (result.isOk()) set({ referralCodeValue: result.getSuccess().amount });
      else if (!isOutage(result.getFailure())) set({ referralCodeValue: '' });
    }

    const network = createNetworkState(set, get);

    /** Loads the service's record first, then all else. Returns the record, or its failure, and the plan. */
    async function readAll(request = currentClient().getService()) {
      const isSame = answers.begin();
      // Number both reads now: the plan is requested later, but belongs to this service.
      const [isCurrentService, isCurrentPlan] = [reads.service.start(), reads.planLoad.start()];
      markMissing('loading', 'planLoad', 'paymentMethodLoad');
      const result = await request;
      if (!isSame()) return { result: Failure(), plan: Failure() };
      if (!result.isOk()) {
        markMissing('failed', 'planLoad', 'paymentMethodLoad'); // nothing else was requested
        return { result, plan: result };
      }
      const service = result.getSuccess();
      const withService = () => (isCurrentService() ? keepService(service) : {});
      // The service holds the plan's status: set alone, it would not match the plan that is there.
      const comesWithPlan = get().planLoad === 'loaded' && get().service.isActivationCompleted;
      if (!comesWithPlan && isCurrentPlan()) set(withService()); // makes plans requested earlier stale
      const client = currentClient();
      const [plan] = await Promise.all([
        loadRecord('planLoad', readPlan(), (plan) => ({ ...plan, ...withService() }), isCurrentPlan),
        load(productsDataProvider.getProducts('RECHARGE'), keepProducts),
        getNextRechargeDate(),
        load(
          client.getNextRechargeAmount(),
          (nextRechargeAmount) => ({ nextRechargeAmount, hasNextRechargeAmount: true }),
          reads.nextAmount.start(),
        ),
        loadRecord('paymentMethodLoad', readPaymentMethod(service), (read) => read),
        load(client.getLoyaltyPointsTotal(), (loyaltyPoints) => ({ loyaltyPoints })),
        load(client.getDonatedPoints(), (donatedPoints) => ({ donatedPoints })),
        getHasCompletedActivationFlow(),
        getReferralValue(service),
        network.getNetworkState(),
      ]);
      if (isSame()) set({ isHydrated: true });
      return { result, plan };
    }

    /** Resolves whether the service's activation is complete; false also when the service can't be read. */
    const hydrate = async (request?: Promise<Result<Service>>) =>
      (await readAll(request)).result.getSuccess()?.isActivationCompleted === true;

    return {
      ...network,

      getService,
      /** The products and the schedule make the plan together, and belong to the service's record. */
      async getServiceProducts() {
        const { plan } = await readAll();
        return plan.isOk() ? Success(plan.getSuccess().serviceProducts) : plan;
      },
      getATUSchedule: async () => void (await readAll()),
      getNextRechargeDate,
      getHasCompletedActivationFlow,
      hydrate,

      /** Reloads after a purchase or another write. Until then the plan counts as unknown, and nothing is for sale. */
      async hydrateAfterChange() {
        answers.reset();
        const isSame = answers.begin();
        set({ planLoad: 'loading', hasNextRechargeDate: false, hasNextRechargeAmount: false });
        await untilConnected(); // may have been lost since the write
        return isSame() && hydrate();
      },

      /**
       * A back end may show a purchase some seconds late. Until then every plan that is read, by any page, counts as loading:
       * it would offer again what was just paid. `reload`: the first read after the purchase.
       */
      async readUntil(isShown: () => boolean, reload?: Promise<unknown>): Promise<void> {
        const isSame = answers.begin();
        const hide = () => {
          if (isSame() && get().planLoad === 'loaded' && !isShown()) set({ planLoad: 'loading' });
        };
        const stop = store.context.subscribe(hide);
        hide();
        await reload;
        for (const seconds of [2, 4, 8, 16, 32]) {
          if (!isSame() || get().planLoad === 'loaded') break; // `hide` lets no plan load before the purchase shows
          await wait(seconds * 1000);
          if (seconds === 32) stop(); // the last read counts, whatever it brings
          if (isSame()) await hydrate();
        }
        stop();
      },

      /** The catalogue is the same for everybody and stays. */
      resetState() {
        answers.reset();
        network.resetNetworkState();
        set(noRecords);
      },

      setRechargeProduct: (rechargeProduct: Product) => set({ rechargeProduct }),
      setUpgradeNotification: (upgradeNotification: string | null) => set({ upgradeNotification }),
      setAddonNotification: (addonNotification: string | null) => set({ addonNotification }),
      setDonateNotification: (donateNotification: string | null) => set({ donateNotification }),
      setHasCompletedActivationFlow: (hasCompletedActivationFlow: boolean) => set({ hasCompletedActivationFlow }),
      setDupeRefId: (next: string | null | ((held: string | null) => string | null)) =>
        set({ dupeRefId: typeof next === 'function' ? next(get().dupeRefId) : next }),

      /** Checks the number of a replacement SIM and goes on to the switch. */
      async onSubmitSwapSIMCard(simCardNumber: string, page: Omit<SimCardPageCallbacks, 'navigateToHome'>) {
        page.setIsLoading(true);
        const result = await currentClient().validateSIMCard(simCardNumber);
        if (!(await isStillOn(page.navigation))) return page.setIsLoading(false); // the customer has gone back
        result.when({
          success() {
            page.navigation.navigate('HomeBottomTabNavigator');
            page.navigation.navigate('SIMSwitchPage', { simCardNumber });
          },
          failure({ message }) {
            page.setForcedMessage(message);
            page.setIsLoading(false);
          },
        });
      },
    };
  },

  derive: (state) => ({
    ...deriveFromRecords(
      state.service,
      state.serviceProducts,
      state.availableProducts,
      state.atuSchedule,
      state.planLoad === 'loaded',
    ),
    ...deriveFromNetworkState(state),
    /** The day of the next renewal; null while it isn't known. */
    nextRenewal: state.hasNextRechargeDate ? state.nextRechargeDate : null,
    /** Whether the last renewal failed with another one, or may have: the service may arrive later. */
    hasNewPaymentMethod:
      state.failedPayment !== null &&
      (state.failedPayment.mask !== state.paymentMethod.mask ||
        state.failedPayment.date !== state.service.responseData.lastScheduledPaymentFailure),
  }),

  useLife: () =>
    useEffect(() => {
      // On a return to the app, the service may have changed.
      let wasActive = true;
      const subscription = onAppStateChange((appState) => {
        const isBack = !wasActive && appState === 'active';
        wasActive = appState === 'active';
        if (isBack && ServiceContext.getState().service.isActivationCompleted) void ServiceContext.getState().hydrate();
      });
      return () => subscription.remove();
    }, []),
});

export const ServiceContext = store.context;
export const ServiceContextProvider = store.Provider;
export const withServiceContextProvider = store.withProvider;
export const useServiceContext = store.useValue;

/** For code outside the pages, which finds them through the navigation service. */
export const serviceRef = {
  get current() {
    return ServiceContext.getState().service;
  },
};
export const serviceContextStateRef = {
  get current() {
    return ServiceContext.getState();
  },
};
