import { DateTime } from 'luxon';
import { useEffect } from 'react';
import { isStillOn } from '../../base/isStillOn';
import { makeStore } from '../../base/makeStore';
import { newestOnly } from '../../base/newestOnly';
import { notOvertaken } from '../../base/notOvertaken';
import type { AppNavigation } from '../../base/routeParams';
import { sameList } from '../../base/sameList';
import { currentClient } from '../../client/currentClient';
import { productsDataProvider } from '../../client/dataProviders/productsDataProvider';
import { isUnanswered } from '../../client/failureKinds';
import { ATUSchedule, PaymentMethod, PlanProduct, type Product, type Result, Service } from '../../models/SDKModels';
import { onAppStateChange } from '../../native/appState';
import { ofSameCustomer } from '../ofSameCustomer';
import { deriveFromRecords } from './derive';
import { createNetworkState, deriveFromNetworkState, noNetworkState } from './networkState';

/** Whether a record has arrived since the last reset. A failed reload leaves the one that is there. */
type Load = 'not asked' | 'loading' | 'loaded' | 'failed';

/** What the SIM scan and SIM number pages hand to whoever takes the number. */
export type SimCardPageCallbacks = {
  setForcedMessage(message: string | null): void;
  setIsLoading(isLoading: boolean): void;
  navigation: Pick<AppNavigation, 'navigate' | 'isFocused'>;
  navigateToHome(): void;
};

const appStart = DateTime.now();
const customer = ofSameCustomer();
/** Reloads overlap: an older reply must not overwrite a newer one. */
const serviceRequests = newestOnly();
const recordReads = { scheduleLoad: notOvertaken(), productsLoad: notOvertaken(), paymentMethodLoad: notOvertaken() };

/** Everything that belongs to the customer. */
const noRecords = {
  service: Service.ConstructEmpty(),
  serviceProducts: [] as Product[],
  atuSchedule: ATUSchedule.ConstructEmpty(),
  scheduleLoad: 'not asked' as Load,
  productsLoad: 'not asked' as Load,
  nextRechargeDate: appStart as DateTime,
  hasNextRechargeDate: false,
  nextRechargeAmount: 0,
  paymentMethod: PaymentMethod.ConstructEmpty(),
  paymentMethodLoad: 'not asked' as Load,
  loyaltyPoints: null as number | null,
  donatedPoints: null as number | null,
  hasCompletedActivationFlow: false,
  /** Whether the back end could say so. Null until it was asked. */
  isActivationFlowKnown: null as boolean | null,
  /** What a friend's referral code is worth. */
  referralCodeValue: '' as string | null,
  isHydrated: false,
  /** The plan picked on the plan list, for the pages that sell it. */
  rechargeProduct: PlanProduct.ConstructEmpty() as Product,
  upgradeNotification: null as string | null,
  addonNotification: null as string | null,
  donateNotification: null as string | null,
  /** Lets the back end recognise a purchase that it is sent twice. */
  dupeRefId: null as string | null,
  /** What that reference was last confirmed for; null while a summary has only opened it. */
  confirmedPurchase: null as string | null,
  /** References of charges that got no clear answer, by what they pay for. */
  chargesInDoubt: {} as Partial<Record<string, string>>,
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

    /** Keeps a successful reply, unless the customer has gone meanwhile. */
    const load = <Value,>(request: Promise<Result<Value>>, keep: (value: Value) => Partial<Held>) =>
      customer.load(request, (value) => set(keep(value)));

    /** The same for records that customers may lack: one that could not be read must not look like none. */
    async function loadRecord<Value>(
      name: keyof typeof recordReads,
      request: Promise<Result<Value>>,
      keep: (value: Value) => Partial<Held>,
    ) {
      const isSame = customer.begin();
      if (get()[name] !== 'loaded') set({ [name]: 'loading' });
      const isCurrent = recordReads[name].start();
      const result = await load(request, (value) => (isCurrent() ? { ...keep(value), [name]: 'loaded' } : {}));
      if (isSame() && get()[name] === 'loading') set({ [name]: 'failed' });
      return result;
    }

    /** Nothing more was asked for: what hasn't come yet must not look as if it were on its way. */
    function giveUp() {
      const missing = (['scheduleLoad', 'productsLoad', 'paymentMethodLoad'] as const).filter(
        (name) => get()[name] !== 'loaded',
      );
      for (const name of missing) set({ [name]: 'failed' });
    }

    const getService = () => {
      const isNewest = serviceRequests.start();
      return load(currentClient().getService(), (service) => (isNewest() ? { service } : {}));
    };
    const getServiceProducts = () =>
      loadRecord('productsLoad', productsDataProvider.getServiceProducts(), (serviceProducts) => ({
        serviceProducts: sameList(get().serviceProducts, serviceProducts, hasSameRecord),
      }));
    const getATUSchedule = async () => {
      await loadRecord('scheduleLoad', currentClient().getATUSchedule(), (atuSchedule) => ({ atuSchedule }));
    };
    const getNextRechargeDate = async () => {
      await load(currentClient().getNextRechargeDate(), (nextRechargeDate) => ({
        nextRechargeDate,
        hasNextRechargeDate: true,
      }));
    };
    /** An old reply must not bring the "your service is active" card back after the customer has seen it. */
    const getHasCompletedActivationFlow = async () => {
      const isSame = customer.begin();
      const result = await load(currentClient().getHasCompletedActivationFlow(), (hasCompleted) => ({
        isActivationFlowKnown: true,
        ...(hasCompleted && { hasCompletedActivationFlow: true }),
      }));
      if (isSame() && !result.isOk() && !get().isActivationFlowKnown) set({ isActivationFlowKnown: false });
    };

    async function getReferralValue({ referralCode, simChannel }: Service) {
      if (!referralCode) return set({ referralCodeValue: '' });
      const isSame = customer.begin();
      const result = await currentClient().verifyPromoCode(referralCode, 'BUY', simChannel);
      if (!isSame()) return;
      if (result.isOk()) set({ referralCodeValue: result.getSuccess().amount });
      else if (!isUnanswered(result.getFailure())) set({ referralCodeValue: '' });
    }

    const network = createNetworkState(set, get);

    return {
      ...network,

      getService,
      getServiceProducts,
      getATUSchedule,
      getNextRechargeDate,
      getHasCompletedActivationFlow,

      /** Resolves whether the service's activation is complete; false also when the service can't be read. */
      async hydrate() {
        const isSame = customer.begin();
        const result = await getService();
        if (!isSame()) return false;
        if (!result.isOk()) {
          giveUp();
          return false;
        }
        const service = result.getSuccess();
        const client = currentClient();
        await Promise.all([
          getATUSchedule(),
          getServiceProducts(),
          load(productsDataProvider.getProducts('RECHARGE'), (availableProducts) => ({
            availableProducts: sameList(get().availableProducts, availableProducts, hasSameRecord),
          })),
          getNextRechargeDate(),
          load(client.getNextRechargeAmount(), (nextRechargeAmount) => ({ nextRechargeAmount })),
          loadRecord('paymentMethodLoad', client.getPaymentMethod(), (paymentMethod) => ({ paymentMethod })),
          load(client.getLoyaltyPointsTotal(), (loyaltyPoints) => ({ loyaltyPoints })),
          load(client.getDonatedPoints(), (donatedPoints) => ({ donatedPoints })),
          getHasCompletedActivationFlow(),
          getReferralValue(service),
          network.getNetworkState(),
        ]);
        if (isSame()) set({ isHydrated: true });
        return service.isActivationCompleted;
      },

      /** The catalogue is the same for everybody and stays. */
      resetState() {
        customer.reset();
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

  derive(state) {
    const { planState, canPurchaseDataPackAddon, ...derived } = deriveFromRecords(
      state.service,
      state.serviceProducts,
      state.availableProducts,
      state.atuSchedule,
    );
    const loads = [state.scheduleLoad, state.productsLoad];
    // Half the records would read like a plan that has ended, and offer a paying customer to buy it again.
    const isPlanKnown = loads.every((load) => load === 'loaded');
    return {
      ...derived,
      ...deriveFromNetworkState(state),
      planLoad: loads.includes('failed')
        ? ('failed' as const)
        : isPlanKnown
          ? ('loaded' as const)
          : ('loading' as const),
      planState: isPlanKnown ? planState : undefined,
      canPurchaseDataPackAddon: isPlanKnown && canPurchaseDataPackAddon,
    };
  },

  useLife: () =>
    useEffect(() => {
      // Whoever comes back to an active service sees what has happened meanwhile.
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
