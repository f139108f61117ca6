/*
 * Runs the buy store against the sandbox back end and checks the order, its price and its
 * promotions. Prices and code checks follow a change by themselves, so the tests make a change and
 * then poll with priced() until the store calls its price current. The store is shared by all the
 * tests here and is reset before each one.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { AppConfig } from '../../base/AppConfig';
import { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { BuyContext } from './BuyContext';

const sandbox = sandboxForTests();
const buy = () => BuyContext.getState();
const { ESIM, PLASTIC } = SIMTypeEnum;
const { RETAIL, NON_RETAIL } = SIMChannelEnum;
const shopSim = { simProductId: 1, msisdn: '0491000001', iccid: '89610300000000000001' };

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
/**
 * Polls about a hundred times, 10 ms apart. The text it returns on giving up makes the failed
 * expectation readable.
 */
const priced = async () => {
  for (let i = 0; i < 100 && !buy().isPriceCurrent; i += 1) await pause(10);
  return buy().isPriceCurrent ? buy().planSummary.data.totalAmount : 'never priced';
};
const choose = (planId: number) =>
  buy().setOnboardingDetails({ plan: buy().onboardingDetails.plans.find(({ id }) => id === planId) });

beforeEach(() => buy().resetState());

it('starts with the plan and the code of a link', async () => {
  await buy().hydrate(1, 'WELCOME10');
  expect(buy()).toMatchObject({ plan: { price: 40 }, promoCode: { code: 'WELCOME10' }, simType: ESIM });
  // The plan costs 40 and the code takes off 10.
  expect(await priced()).toBe(30);
  await buy().hydrate(99, 'WELCOME10'); // not sold any more: the plan before it must not be bought in its place
  expect(buy()).toMatchObject({ plan: { id: null }, promoCode: { code: 'WELCOME10' }, isPriceCurrent: false });
});

it('sells once a price that failed at the start has been asked for again', async () => {
  sandbox.goWrong('GET payment/total');
  expect((await buy().hydrate(1)).isOk()).toBe(false);
  expect(buy().planSummary.error).not.toBeNull();
  sandbox.goRight();
  await buy().refreshPlanSummary();
  // The failed hydrate returned before it set isHydrated, which isPriceCurrent needs, so getting
  // 40 shows that the retry completes the start as well.
  expect(await priced()).toBe(40);
  choose(2);
  expect(await priced()).toBe(64.9);
});

it('shows the price of the plan chosen last, however late the others come', async () => {
  await buy().hydrate(1);
  sandbox.world.switches.delay = 200;
  choose(2);
  await pause(50); // the question about the first choice has left
  sandbox.world.switches.delay = 0;
  choose(3);
  expect(await priced()).toBe(25);
  // Outlasts the 200 ms delay, so the late answer about plan 2 has arrived by now and must not
  // have replaced 25.
  await pause(250);
  expect(await priced()).toBe(25);
});

it('takes the credit of a SIM from a shop, and drops a code that only holds online', async () => {
  await buy().hydrate(3, 'HALF');
  expect(await priced()).toBe(12.5);
  sandbox.goWrong('GET campaigns', 'refused', { times: 1 }); // and drops it late, once a check gets an answer
  buy().setRetailSim(shopSim);
  expect(buy()).toMatchObject({ simType: PLASTIC, simChannel: RETAIL, retailSimPrice: 40 });
  expect(buy().onboardingDetails.deliveryMethod).toBeNull();
  choose(2);
  await priced();
  expect(buy().promoCode).toBeNull();
  // Plan 2 costs 64.9 and the shop SIM is worth 40, which leaves 24.9.
  expect(await priced()).toBe(24.9);

  buy().resetRetailState();
  expect(buy()).toMatchObject({ plan: { id: null }, simType: ESIM, simChannel: NON_RETAIL, simProductId: null });
  expect(buy().onboardingDetails.plans).toHaveLength(3);
});

it('keeps a code whose second check gets no answer', async () => {
  await buy().hydrate(1, 'WELCOME10');
  await priced();
  const campaign = buy().promoCode!;
  // Taking the code off and putting it back changes promoCode, which sets off a new check, now
  // against a failing service.
  buy().removePromoCode();
  sandbox.goWrong('GET campaigns');
  buy().applyPromoCode(campaign);
  await pause(100);
  expect(await priced()).toBe(30);
});

it('keeps the kind of SIM that the customer picked, with its delivery', async () => {
  await buy().hydrate(1);
  buy().setSIMType(PLASTIC, RETAIL);
  // The change of channel runs the rule for the default SIM type, which would choose an eSIM if
  // the pick weren't remembered.
  buy().setSIMType(PLASTIC, NON_RETAIL);
  expect(buy().simType).toBe(PLASTIC);
  expect(buy().onboardingDetails.deliveryMethod?.name).toBe('Express delivery');
  buy().setSIMType(ESIM, NON_RETAIL);
  expect(buy().onboardingDetails.deliveryMethod).toBeNull();
});

it('has the promotions before the plans are shown, and drops those that have ended', async () => {
  const ids = { promoUnlimited: 'promoUnlimited0000001', promo20gb: 'promo20gb000000000001' };
  Object.assign(AppConfig.contentful, ids);
  await buy().hydrate();
  // hydrate doesn't wait for the promotions, so they may arrive after it has resolved.
  for (let i = 0; i < 100 && !buy().planPromos.TARVELa; i += 1) await pause(10);
  expect(buy().planPromos).toEqual({ TARVELa: 'Most data', TARVELd: 'Light use' });
  AppConfig.contentful.promo20gb = 'ended';
  await buy().loadPlanPromos();
  expect(buy().planPromos).toEqual({ TARVELa: 'Most data' });
});
