/*
 * Plays the events that an activation normally waits for, by posting them to the helper API or by
 * driving the order store. The number and order type are read from the activation store at call
 * time, so that store must be filled first.
 */
import { ESIMAllocateTypeEnum, ESIMStatusEnum, OrderTypeEnum } from '../../base/AppEnums';
import { getHelperAPIClient } from '../../client/getHelperAPIClient';
import * as errorReporter from '../../native/errorReporter';
import { ActivateContext } from '../../stores/activate/ActivateContext';
import { OrderContext } from '../../stores/order/OrderContext';

/** Asks for something to happen to the number that is being activated. A failure is reported, and ends there. */
async function ask(path: string, details?: object) {
  // Null instead of undefined keeps the msisdn key in the JSON body when there is no number.
  const msisdn = ActivateContext.getState().service.msisdn ?? null;
  await getHelperAPIClient()
    .post(path, { msisdn, ...details })
    .catch(errorReporter.captureException);
}
const updatePortStatus = (event: string) => () => ask('/update-port-status', { event });

/**
 * Order types without an entry here make triggerActivationSuccess finish without sending anything.
 */
const successes: Partial<Record<string, () => Promise<void>>> = {
  [OrderTypeEnum.NEW_NUMBER]: () => ask('/complete-activation'),
  [OrderTypeEnum.PORT_NUMBER]: updatePortStatus('PORT_SUCCESS'),
};

/** What a tester does in place of the customer and the network. */
export const activationTriggers = {
  replyCorrectSMS: updatePortStatus('SMS_SUCCESS'),
  replyIncorrectSMS: updatePortStatus('SMS_FAIL'),
  triggerActivationSuccess: async () => successes[ActivateContext.getState().order.orderType ?? '']?.(),
  triggerActivationFail: updatePortStatus('PORT_FAIL'),
  triggerPortFailProviderError: updatePortStatus('PORT_FAIL_FIX'),
  // Allocation precedes the status update, and hydrating last loads the result. Nothing is caught
  // here, so a rejection skips the remaining steps and reaches the caller.
  async triggerSuccessfulESIMSetup() {
    const { allocateESIM, updateESIMStatus, hydrate } = OrderContext.getState();
    await allocateESIM(ESIMAllocateTypeEnum.PRE_ACTIVATION);
    await updateESIMStatus(ESIMStatusEnum.SUCCESS);
    await hydrate();
  },
  async cancelESIMSwap() {
    const { cancelSIMSwap, hydrate } = OrderContext.getState();
    await cancelSIMSwap();
    await hydrate();
  },
};
