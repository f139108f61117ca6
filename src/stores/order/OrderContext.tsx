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
import { currentClient } from '../../client/currentClient';
import { detectIsEsimSupported } from '../../client/esim';
import { settled } from '../../client/fateOf';
import { ErrorResponse, Failure, Order, type Result, type SimCardDetails, Success } from '../../models/SDKModels';
import { accountPreferences } from '../account/accountStorageService';
import { ofSameCustomer } from '../ofSameCustomer';
import { ServiceContext } from '../service/ServiceContext';

type SimRecord = SimCardDetails['responseData'];

const noOrder = { isHydrated: false, order: Order.ConstructEmpty(), simOrderedTstamp: null as DateTime | null };
const customer = ofSameCustomer();
/** Reloads overlap: an older reply must not overwrite a newer one. */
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
      requests.drop(); // they may be answered from before the change
      const record = get().order.responseData;
      set({ order: Order.Construct({ ...record, sim: change(record.sim) }) });
    };

    const getOrder = () => {
      const isNewest = requests.start();
      return customer.load(currentClient().getOrder(), (order) => isNewest() && set({ order }));
    };

    /** After a lost answer the order tells: it then has an eSIM that is neither the one before nor the one in use. */
    async function allocateESIM(type: ESIMAllocateTypeEnum) {
      const known = [get().order.simCardDetails?.iccid, ServiceContext.getState().service.sim];
      const request = currentClient().allocateESIM(type);
      const result = await customer.load(request, ({ responseData }) => setSim(() => ({ ...responseData })));
      return settled(result, async () => {
        const sim = (await getOrder()).getSuccess()?.simCardDetails;
        return Boolean(sim?.esimActivationCode && !known.includes(sim.iccid ?? undefined));
      });
    }

    /** A swap that was interrupted may still lack its eSIM, and the number must not leave the SIM in use for nothing. */
    async function moveToESIM(): Promise<Result<true>> {
      if (!get().order.simCardDetails?.esimActivationCode) {
        const allocated = await allocateESIM(ESIMAllocateTypeEnum.SWAP);
        if (!allocated.isOk()) return Failure(allocated.getFailure());
      }
      return currentClient().performESIMSwap();
    }

    return {
      getOrder,
      allocateESIM,
      setOrder: (order: Order) => set({ order }),

      async hydrate() {
        const isSame = customer.begin();
        const result = await getOrder();
        if (!result.isOk()) return Failure();
        if (get().isEsimSupported === null) {
          set({ isEsimSupported: await detectIsEsimSupported().catch(() => false) });
        }
        const simOrderedTstamp = await accountPreferences.getSIMOrderedTstamp();
        if (isSame()) set({ simOrderedTstamp, isHydrated: true });
        return Success();
      },

      /** Reports how an installation ended; each one that is no success counts as an attempt. */
      async updateESIMStatus(status: ESIMStatusEnum): Promise<Result<unknown>> {
        const sim = get().order.simCardDetails;
        if (sim?.isESIM && sim.esimStatus === ESIMStatusEnum.SUCCESS) return Success();
        const attempts = status === ESIMStatusEnum.SUCCESS ? null : (sim?.esimAttempts ?? 0) + 1;
        return customer.load(currentClient().updateESIMStatus(status, attempts), (patch) =>
          setSim((held) => ({ ...held, ...patch.sim })),
        );
      },

      updateESIMReplacementStatus: (status: ESIMReplacementStatusEnum) =>
        customer.load(currentClient().updateESIMReplacementStatus(status), (patch) =>
          setSim((held) => ({ ...held, ...patch.sim })),
        ),

      /** Only a swap to an eSIM leaves something to cancel. */
      async cancelSIMSwap(swapType: SWAPTypeEnum | null = get().order.swapType): Promise<Result<unknown>> {
        return isSwapToESIM(swapType) ? currentClient().cancelESIMSwap() : Success();
      },

      /** With a number the service moves to that physical SIM, even while a swap to an eSIM is open. */
      async performSIMSwap(simNumber: string | null = null): Promise<Result<true>> {
        if (simNumber) return currentClient().performSIMSwap(simNumber);
        if (isSwapToESIM(get().order.swapType)) return moveToESIM();
        return Failure(new ErrorResponse(AppTexts.SSP_Subtitle[ProcessingPageStateEnum.FAILURE], 404));
      },

      resetState() {
        customer.reset();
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
