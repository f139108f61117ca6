import { Actioner, keyDefs } from '../../base/Actioner';
import { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { currentClient } from '../../client/currentClient';
import { isNotAboutInput } from '../../client/failureKinds';
import type { BuyContext } from './BuyContext';
import { deliveryFor, isChosen } from './derive';

type Store = typeof BuyContext;
type Value = ReturnType<Store['getState']>;
type Update = { inputs(value: Value): unknown[]; run(value: Value, store: Store): void };

/** A promotion may be valid online but not for a shop's SIM. If the check fails, the back end decides with the order. */
async function verifyPromoCode({ promoCode, simChannel }: Value, store: Store) {
  if (!promoCode) return;
  const result = await currentClient().verifyPromoCode(promoCode.code, 'BUY', simChannel);
  if (result.isOk() || isNotAboutInput(result.getFailure())) return;
  const now = store.getState();
  if (now.promoCode === promoCode && now.simChannel === simChannel) now.removePromoCode();
}

/** Phones that can take an eSIM get one, unless the customer picked something else or has a SIM from a shop. */
function setDefaultSIMType(value: Value) {
  const { isEsimSupported, simChannel, hasChosenSIMType, deliveryProducts, setOnboardingDetails } = value;
  const isOnline = simChannel === SIMChannelEnum.NON_RETAIL;
  if (isOnline && hasChosenSIMType) return;
  const simType = isOnline && isEsimSupported ? SIMTypeEnum.ESIM : SIMTypeEnum.PLASTIC;
  setOnboardingDetails({ simType, deliveryMethod: deliveryFor(simType, simChannel, deliveryProducts) });
  Actioner.trigger(keyDefs.BUY_SELECT_SIM, { value: simType });
}

const updates: Update[] = [
  {
    // A failed price may be the code's fault if its last check got no response.
    inputs: ({ simChannel, promoCode, planSummary }) => [simChannel, promoCode, planSummary.error],
    run: verifyPromoCode,
  },
  {
    inputs: ({ simChannel, simType, deliveryProducts }) => [simChannel, simType, deliveryProducts],
    run: ({ simChannel, simType, deliveryProducts, setOnboardingDetails }) =>
      setOnboardingDetails({ deliveryMethod: deliveryFor(simType, simChannel, deliveryProducts) }),
  },
  { inputs: ({ isEsimSupported, simChannel }) => [isEsimSupported, simChannel], run: setDefaultSIMType },
  {
    inputs: ({ promoCode, plan, selectedProducts, onboardingDetails, simType, simChannel, simProductId }) => [
      promoCode,
      plan,
      selectedProducts,
      onboardingDetails.deliveryMethod,
      simType,
      simChannel,
      simProductId,
    ],
    run({ plan, isHydrated, refreshPlanSummary }) {
      if (isHydrated && isChosen(plan)) void refreshPlanSummary();
    },
  },
];

/** Keeps the parts of an order that follow from others in step, after every change. */
export function keepUpToDate(store: Store) {
  const seen: unknown[][] = updates.map(() => []);
  let isRunning = false;
  function update() {
    if (isRunning) return; // an update made this change: the loop below handles it
    isRunning = true;
    const isDue = (update: Update, i: number) => {
      const inputs = update.inputs(store.getState());
      if (inputs.every((input, n) => n in seen[i] && input === seen[i][n])) return false;
      seen[i] = inputs;
      return true;
    };
    try {
      for (let next = updates.find(isDue); next; next = updates.find(isDue)) next.run(store.getState(), store);
    } finally {
      isRunning = false;
    }
  }
  store.subscribe(update);
  update(); // now, so that a later logout, say, doesn't choose a SIM anew
}
