import { makeStore } from '../../base/makeStore';
import { notOvertaken } from '../../base/notOvertaken';
import type { MarketingPreferences } from '../../client/adapters/account';
import { currentClient } from '../../client/currentClient';
import { settled } from '../../client/fateOf';
import { Account, type ErrorResponse, Failure, type Result } from '../../models/SDKModels';
import { ServiceContext } from '../service/ServiceContext';
import { untilAppReset } from '../untilAppReset';

const off = { isEnabled: false };
const initial = {
  account: Account.ConstructEmpty(),
  marketingPreferences: { email: off, push: off, sms: off } as MarketingPreferences,
  isHydrated: false,
};
/** Reloads race: a stale response must not overwrite a newer one, but it counts if the newer request fails. */
const accountReads = notOvertaken();
const SHOWN_WITHIN = 60_000;
type Channel = keyof MarketingPreferences;
type Consent = MarketingPreferences[Channel];
type ConsentOutcome = Promise<Result<true, ErrorResponse | undefined>>;

const store = makeStore({
  name: 'AccountContext',
  property: 'accountContext',
  initial,
  operations(set, get) {
    /** The addresses of a SIM order; everything else of the held account stays. */
    const getAccountAddress = (orderToken: string) =>
      untilAppReset.load(currentClient().getAccountAddress(orderToken), ({ responseData }) => {
        const { postalAddress, billingAddress } = responseData;
        set({ account: Account.Construct({ ...get().account.responseData, postalAddress, billingAddress }) });
      });

    /** The whole account while the service is being activated, unless told otherwise; else the limited one. */
    function getAccount(full: boolean | null = null, orderToken: string | null = null) {
      if (orderToken) return getAccountAddress(orderToken);
      const isFull = full ?? ServiceContext.getState().service.isActivationInProgress;
      const isCurrent = accountReads.start();
      const request = isFull ? currentClient().getAccount() : currentClient().getAccountLimited();
      return untilAppReset.load(request, (account) => isCurrent() && set({ account }));
    }

    /**
     * Consents that were written, but that reads don't show yet: the back end needs some seconds. Until then they override
     * what is read, and go along with each write. A consent that doesn't show in time was changed again elsewhere.
     */
    let unconfirmed: Partial<MarketingPreferences> = {};
    let lastTaken = 0;
    let lastWrite: Promise<unknown> = Promise.resolve();
    const reads = notOvertaken();

    async function getMarketingPreferences() {
      const isSame = untilAppReset.begin();
      const isCurrent = reads.start();
      if (Date.now() - lastTaken > SHOWN_WITHIN) unconfirmed = {};
      const awaited = Object.entries(unconfirmed) as [Channel, Consent][];
      const result = await currentClient().getMarketingPreferences();
      if (!isSame() || !result.isOk()) return result;
      const read = result.getSuccess();
      for (const [channel, consent] of awaited) {
        const isShown = read[channel]?.isEnabled === consent.isEnabled;
        if (isShown && unconfirmed[channel] === consent) delete unconfirmed[channel];
      }
      if (isCurrent()) set({ marketingPreferences: { ...read, ...unconfirmed } });
      return result;
    }

    /** The back end takes all channels at once, so each change is merged into a fresh read. */
    async function postMarketingChannel(channel: Channel, isEnabled: boolean): ConsentOutcome {
      const isSame = untilAppReset.begin();
      const fresh = await getMarketingPreferences();
      // Another customer who has signed in meanwhile must not get these consents.
      if (!fresh.isOk()) return fresh;
      if (!isSame()) return Failure();
      const consent = { isEnabled };
      const marketingPreferences = { ...fresh.getSuccess(), ...unconfirmed, [channel]: consent };
      const result = await settled(
        await currentClient().setMarketingPreferences(marketingPreferences),
        async () => (await getMarketingPreferences()).getSuccess()?.[channel].isEnabled === isEnabled,
      );
      if (!isSame() || !result.isOk()) return result;
      unconfirmed[channel] = consent;
      lastTaken = Date.now();
      set({ marketingPreferences });
      return result;
    }

    return {
      getAccount,
      getAccountAddress,
      getMarketingPreferences,
      setAccount: (account: Account) => set({ account }),
      setMarketingPreferences: (next: MarketingPreferences | ((held: MarketingPreferences) => MarketingPreferences)) =>
        set({ marketingPreferences: typeof next === 'function' ? next(get().marketingPreferences) : next }),

      /** Gives or withdraws the consent for one channel. Concurrent changes are queued. */
      changeMarketingChannel(channel: Channel, isEnabled: boolean): ConsentOutcome {
        const isSame = untilAppReset.begin();
        const write = lastWrite.then(() => (isSame() ? postMarketingChannel(channel, isEnabled) : Failure()));
        lastWrite = write;
        return write;
      },

      async hydrate(activationCompleted?: boolean) {
        const isSame = untilAppReset.begin();
        const [result] = await Promise.all([
          getAccount(activationCompleted === undefined ? null : !activationCompleted),
          getMarketingPreferences(),
        ]);
        if (isSame()) set({ isHydrated: true });
        return result;
      },

      resetState() {
        unconfirmed = {};
        lastWrite = Promise.resolve(); // don't queue behind the last customer
        set(initial);
      },
    };
  },
});

export const AccountContext = store.context;
export const AccountContextProvider = store.Provider;
export const withAccountContextProvider = store.withProvider;
export const withAccountContextConsumer = store.withConsumer;
export const useAccountContext = store.useValue;
