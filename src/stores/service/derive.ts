/*
 * Turns the service, its products, the products on offer and the renewal schedule into one flat
 * object that tells what the customer has, may do and will get next. deriveFromRecords first
 * selects products, then works out the plan's state from them, and finally the permissions from
 * both. While the plan isn't known, its state stays undefined, which closes the actions that need
 * an active plan.
 */
import { memoizeLast } from '../../base/memoizeLast';
import { addPrices } from '../../models/formatters/money';
import {
  type ATUSchedule,
  hasPlanEnded,
  PlanStateEnum,
  PlanStateMachine,
  Product,
  type Service,
  willPlanPause,
} from '../../models/SDKModels';
import { IDDAddonStateMachine } from './IDDAddonStateMachine';

/**
 * Returned by several lookups that find nothing, so callers can read fields such as price without
 * a null check. It is shared, so it must not be changed in place.
 */
const empty = Product.ConstructEmpty();
const hasId = ({ id }: Product) => id !== null && id !== '';
const byPrice = (a: Product, b: Product) => a.price - b.price;

function boostersByUse(products: Product[]) {
  // A missing allowance becomes NaN or 0 here, neither of which is above 0, so it counts as no
  // data.
  const hasData = (booster: Product) => Number(booster.usageAllowanceRemaining('DATA')) > 0;
  const expiry = (booster: Product) => booster.expiry?.valueOf() ?? 0;
  // Boosters with data come first; when both or neither have some, the first difference is 0 and
  // || goes on to the earlier expiry. One without an expiry counts as 0 and leads its group.
  // filter makes a new array, so sort leaves the caller's list alone.
  return products
    .filter(Product.IsIntlRoamingBooster)
    .sort((a, b) => Number(hasData(b)) - Number(hasData(a)) || expiry(a) - expiry(b));
}

/** What the customer has, can have and will have. */
function selectProducts(serviceProducts: Product[], availableProducts: Product[], atuSchedule: ATUSchedule) {
  const scheduledProducts = atuSchedule.items.map(({ product }) => product);
  const myPlan = serviceProducts.find(Product.IsPlan) ?? empty;
  const activeIDDAddon = serviceProducts.find(Product.IsIDDAddon) ?? empty;
  const scheduledIDDAddon = scheduledProducts.find(Product.IsIDDAddon) ?? empty;
  // Null rather than the empty product, so that nextPlan is null when the schedule holds no plan.
  const myScheduledPlan = scheduledProducts.find(Product.IsPlan) ?? null;
  const availablePlan = availableProducts.find(Product.IsPlan) ?? empty;
  const activeIntlRoamingBoosters = boostersByUse(serviceProducts);
  // Sorted by rising price, because nextAvailablePlan takes the first one that costs more: with
  // plans at 10, 20 and 30 and the customer on 20, the others are 10 and 30 and the next is 30.
  // Without a plan of the customer's own the list is empty.
  const otherPlanProducts = hasId(myPlan)
    ? availableProducts.filter((product) => Product.IsPlan(product) && product.id !== myPlan.id).sort(byPrice)
    : [];
  return {
    myPlan,
    myDataBank: serviceProducts.find(Product.IsDataBank) ?? null,
    /** With the data bank, which is one of them. */
    myAddons: serviceProducts.filter(Product.IsAddOn),
    activeIDDAddon,
    hasActiveIDDAddon: hasId(activeIDDAddon),
    activeIntlRoamingBoosters,
    hasActiveIntlRoamingBooster: activeIntlRoamingBoosters.length > 0,
    totalUndiscountedPrice: addPrices(myPlan.price, activeIDDAddon.price),
    availablePlan,
    availableIDDAddon: availableProducts.find(Product.IsIDDAddon) ?? empty,
    availableDataPackAddon: availableProducts.find((p) => p.responseData.planCode === 'TARVELDATA10') ?? empty,
    availableIntlRoamingBooster: availableProducts.find(Product.IsIntlRoamingBooster) ?? empty,
    scheduledProducts,
    scheduledIDDAddon,
    hasScheduledIDDAddon: hasId(scheduledIDDAddon),
    atuScheduleIDDAddon: atuSchedule.items.find(({ product }) => Product.IsIDDAddon(product)) ?? {
      id: null,
      product: empty,
    },
    myScheduledPlan,
    /** The plan that starts again after it has ended: the customer's own, else the one on offer. */
    planToRestart: scheduledProducts.find(({ rawType }) => rawType === 'PLAN') ?? availablePlan,
    otherPlanProducts,
    nextAvailablePlan: otherPlanProducts.find(({ price }) => price > myPlan.price) ?? null,
    hasScheduledPlan: hasId(myPlan) && myScheduledPlan?.id !== myPlan.id,
  };
}

/** The plan's state; undefined when the schedule doesn't say whether it is paused and enabled. */
const planStateOf = (service: Service, atuSchedule: ATUSchedule, myPlan: Product) =>
  PlanStateMachine.getState({
    isPaused: atuSchedule.isPaused,
    isEnabled: atuSchedule.isEnabled,
    hasCorePlan: myPlan.id !== null,
    hasPaymentRetries: atuSchedule.paymentRetries > 0,
    hasDebtOutstanding: service.debtOutstanding > 0,
  });

/** What the customer may do. While the plan isn't known, nothing is for sale. */
function permissionsOf(
  service: Service,
  products: ReturnType<typeof selectProducts>,
  planState: PlanStateEnum | undefined,
  isPlanKnown: boolean,
) {
  // Removing the add-on depends on the schedule, not on what is active: one that runs out at the
  // renewal has nothing left to remove.
  const { hasActiveIDDAddon, hasScheduledIDDAddon, otherPlanProducts, myPlan } = products;
  // False for an undefined state too, so pausing, cancelling, changing plan and buying the add-on
  // stay closed until the plan is known.
  const isActive = planState === PlanStateEnum.ACTIVE;
  return {
    canPausePlan: isActive,
    canResumePlan: willPlanPause(planState),
    canCancelService: isActive,
    canChangePlan: isActive && otherPlanProducts.length > 0,
    canPurchaseIDDAddon: isActive && !hasActiveIDDAddon && !hasScheduledIDDAddon,
    canRemoveIDDAddon: hasScheduledIDDAddon && (isActive || planState === PlanStateEnum.PAYMENT_HOLIDAY),
    canPurchaseDataPackAddon: isPlanKnown && !hasPlanEnded(planState),
    canPurchaseIntlRoamingBooster: isPlanKnown && !service.isSIMSuspended,
    canDonateData: !myPlan.isUnlimited,
  };
}

type Records = [
  service: Service,
  serviceProducts: Product[],
  availableProducts: Product[],
  atuSchedule: ATUSchedule,
  /** Until they have loaded, the empty records would look like an ended plan, and offer it again. */
  isPlanKnown: boolean,
];

export const deriveFromRecords = memoizeLast((...records: Records) => {
  const [service, serviceProducts, availableProducts, schedule, isPlanKnown] = records;
  const products = selectProducts(serviceProducts, availableProducts, schedule);
  const { hasActiveIDDAddon, hasScheduledIDDAddon, activeIDDAddon } = products;
  const planState = isPlanKnown ? planStateOf(service, schedule, products.myPlan) : undefined;
  // Replaces the value of the same name from products, so an unknown plan isn't reported as a
  // change of plan. It has to stay after the spread below.
  const hasScheduledPlan = isPlanKnown && products.hasScheduledPlan;
  return {
    ...products,
    hasScheduledPlan,
    /** The plan that the next renewal brings, if it is another one. */
    nextPlan: service.isScheduled && hasScheduledPlan && !willPlanPause(planState) ? products.myScheduledPlan : null,
    planState,
    iddAddonState: IDDAddonStateMachine.getState({
      hasActiveIDDAddon,
      hasScheduledIDDAddon,
      activeIDDAddonProductContinue: activeIDDAddon.productContinue,
    }),
    ...permissionsOf(service, products, planState, isPlanKnown),
  };
});
