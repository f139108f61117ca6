import type { DateTime } from 'luxon';
import {
  ESIMAllocateTypeEnum,
  type ESIMReplacementStatusEnum,
  ESIMStatusEnum,
  ProcessingPageStateEnum,
  SWAPTypeEnum,
} from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import { makeStore } from '../../base/makeStore';
import { newestOnly } from '../../base/newestOnly';
import type { Client } from '../../client/Client';
import { currentClient } from '../../client/currentClient';
import { detectIsEsimSupported } from '../../client/esim';
import { settled } from '../../client/fateOf';
import { ErrorResponse, Failure, Order, type Result, type SimCardDetails, Success } from '../../models/SDKModels';
import { accountPreferences } from '../account/accountStorageService';
import { ServiceContext } from '../service/ServiceContext';
import { untilAppReset } from '../untilAppReset';

type SimRecord = SimCardDetails['responseData'];
/** The client of a customer, and a check that they are still signed in. */
export type Session = { client: Client; isSame(): boolean };

const noOrder = {
  isHydrated: false,
  order: Order.ConstructEmpty(),
  simOrderedTstamp: null as DateTime | null,
  /** The SIM that the newest eSIM is to replace. While the order still names it, the swap only looks finished. */
  replacedSIM: undefined as string | undefined,
};
/** Reloads race: a stale response must not overwrite a newer one. */
const requests = newestOnly();

const isSwapToESIM = (swapType: SWAPTypeEnum | null) =>
  swapType === SWAPTypeEnum.ESIM2ESIM || swapType === SWAPTypeEnum.PLASTIC2ESIM;

const store = makeStore({
  name: 'OrderContext',
  property: 'orderContext',
  initial: {
    ...noOrder,
    /** Null until the phone has answered; asked once a run. */
    isEsimSupported: null as boolean | null,
  },
  operations(set, get) {
    /** Changes the SIM of the order that is held now, and nothing else of it. */
    const setSim = (change: (sim?: SimRecord | null) => SimRecord) => {
      requests.drop(); // their responses may be stale
      const record = get().order.responseData;
      set({ order: Order.Construct({ ...record, sim: change(record.sim) }) });
    };
    const mergeSim = (patch: { sim: SimRecord }) => setSim((held) => ({ ...held, ...patch.sim }));

    /**
     * For operations of several requests: if another customer signs in meanwhile, neither the later requests nor their
     * responses may reach that customer's order.
     */
    const currentSession = (): Session => ({ client: currentClient(), isSame: untilAppReset.begin() });

    const getOrder = ({ client, isSame } = currentSession()) => {
      const isNewest = isSame() ? requests.start() : () => false;
      return untilAppReset.load(client.getOrder(), (order) => isNewest() && set({ order }), isSame);
    };

    /** A lost response was a success if the order has an eSIM that is neither the last one nor the one in use. */
    async function allocateESIM(type: ESIMAllocateTypeEnum, session = currentSession()) {
      const { sim: inUse } = ServiceContext.getState().service;
      const known = [get().order.simCardDetails?.iccid, inUse];
      const request = session.client.allocateESIM(type);
      const keep = ({ responseData }: SimCardDetails) => setSim(() => ({ ...responseData }));
      const result = await untilAppReset.load(request, keep, session.isSame);
      const isNew = result.isOk() && result.getSuccess().iccid !== inUse;
      if (session.isSame()) set({ replacedSIM: isNew ? inUse : undefined });
      return settled(result, async () => {
        const sim = (await getOrder(session)).getSuccess()?.simCardDetails;
        return Boolean(sim?.esimActivationCode && !known.includes(sim.iccid ?? undefined));
      });
    }

    /** A swap that was interrupted may still lack its eSIM, and the number must not leave the SIM in use for nothing. */
    async function moveToESIM(session: Session, order: Order): Promise<Result<true>> {
      if (!order.simCardDetails?.esimActivationCode) {
        const allocated = await allocateESIM(ESIMAllocateTypeEnum.SWAP, session);
        if (!allocated.isOk()) return Failure(allocated.getFailure());
      }
      return session.client.performESIMSwap();
    }

    return {
      currentSession,
      getOrder,
      allocateESIM,
      setOrder: (order: Order) => set({ order }),

      async hydrate() {
        const isSame = untilAppReset.begin();
        const [result, simOrderedTstamp, isEsimSupported] = await Promise.all([
          getOrder(),
          accountPreferences.getSIMOrderedTstamp(),
          get().isEsimSupported ?? detectIsEsimSupported().catch(() => false),
        ]);
        if (!result.isOk()) return Failure();
        if (isSame()) set({ simOrderedTstamp, isEsimSupported, isHydrated: true });
        return Success();
      },

      /** Reports how an installation ended; each one that is no success counts as an attempt. */
      async updateESIMStatus(
        status: ESIMStatusEnum,
        { client, isSame } = currentSession(),
        sim = get().order.simCardDetails,
      ): Promise<Result<unknown>> {
        if (sim?.isESIM && sim.esimStatus === ESIMStatusEnum.SUCCESS) return Success();
        const attempts = status === ESIMStatusEnum.SUCCESS ? null : (sim?.esimAttempts ?? 0) + 1;
        return untilAppReset.load(client.updateESIMStatus(status, attempts), mergeSim, isSame);
      },

      updateESIMReplacementStatus: (status: ESIMReplacementStatusEnum, { client, isSame } = currentSession()) =>
        untilAppReset.load(client.updateESIMReplacementStatus(status), mergeSim, isSame),

      /** Only a swap to an eSIM leaves something to cancel. */
      async cancelSIMSwap(
        swapType: SWAPTypeEnum | null = get().order.swapType,
        { client } = currentSession(),
      ): Promise<Result<unknown>> {
        return isSwapToESIM(swapType) ? client.cancelESIMSwap() : Success();
      },

      /** With a number the service moves to that physical SIM, even while a swap to an eSIM is open. */
      async performSIMSwap(simNumber: string | null = null): Promise<Result<true>> {
        if (simNumber) return currentClient().performSIMSwap(simNumber);
        const session = currentSession();
        const { order: held } = get();
        const order = (await getOrder(session)).getSuccess() ?? held; // another phone may have ended the swap
        if (isSwapToESIM(order.swapType)) return moveToESIM(session, order);
        return Failure(new ErrorResponse(AppTexts.SSP_Subtitle[ProcessingPageStateEnum.FAILURE], 404));
      },

      resetState() {
        set(noOrder);
      },
    };
  },
});

export const OrderContext = store.context;
export const OrderContextProvider = store.Provider;
export const withOrderContextProvider = store.withProvider;
export const withOrderContextConsumer = store.withConsumer;
export const useOrderContext = store.useValue;
