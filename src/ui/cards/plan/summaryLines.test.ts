/*
 * Runs summaryLines on small orders and compares the lines, in order, as plain strings. Most cases
 * spread `usual` or `empty` and change only the options that they are about, so a line that turns
 * up can be traced to those options.
 */
import { Campaign, OnboardingDetails, PlanSummary } from '../../../models/SDKModels';
import { summaryLines } from './summaryLines';

/**
 * Stands on both products below, so it is listed twice until it is applied, and then once as the
 * promo line.
 */
const half = { campaignId: 101, title: 'Half price', benefits: [{ key: 'PERCENTAGE', value: '50' }] };
/**
 * Its benefit gives no amount to show, so its line ends after the title.
 */
const gift = { campaignId: 102, title: 'A gift', benefits: [{ key: 'TOY', value: '1' }] };
/**
 * Comes before the plan in `purchasedProducts`, which lets the first case prove that plans are
 * moved to the front.
 */
const calls = { id: 10, name: 'International', type: 'ADDON', price: 5, discountedPrice: 5, campaigns: [half] };
/**
 * The price and the discounted price differ on purpose: the expected line reads $40.50, not $20.
 */
const plan = {
  id: 1,
  name: '50GB',
  type: 'PLAN',
  price: 40.5,
  discountedPrice: 20,
  campaigns: [half, gift],
  appUserData: { productSummary: { dataSpeedDescription: 'Fast' }, textOverseas: 'Abroad' },
};
/**
 * A main balance of 0 gives no wallet line. The `wallet` summary raises it to 12.5, which is
 * listed as -$12.50.
 */
const payment = { originalAmount: 45.5, discountedAmount: 20, totalAmount: 20, mainBalanceAmount: 0 };
const summary = PlanSummary.Construct({ purchasedProducts: [calls, plan], finalPayment: payment });

const usual = {
  data: summary,
  order: OnboardingDetails.ConstructEmpty(),
  applied: null,
  testID: 'summary',
  eSIM: false,
  showSimType: false,
  showNumber: true,
  showPromoCode: true,
  showSubtext: true,
};
/**
 * Without products or campaigns, only the line under test can appear.
 */
const empty = { ...usual, data: PlanSummary.ConstructEmpty() };
const keeps = { ...empty, order: empty.order.update({ keepCurrentNumber: true, currentNumber: '0412345678' }) };
const applied = Campaign.Construct(half);
const wallet = PlanSummary.Construct({
  purchasedProducts: [],
  finalPayment: { ...payment, mainBalanceAmount: 12.5 },
});

const products = ['product: 50GB, Fast, $40.50', 'product: International, $5'];

test.each<[string, Parameters<typeof summaryLines>[0], string[]]>([
  [
    'the plan first, and each promotion where it stands',
    usual,
    [...products, 'campaign: Half price, -50%', 'campaign: Half price, -50%', 'campaign: A gift'],
  ],
  ['an applied promotion once', { ...usual, applied }, [...products, 'campaign: A gift', 'promo: Half price, -50%']],
  ['no promotion that is hidden', { ...usual, applied, showPromoCode: false }, [...products, 'campaign: A gift']],
  ['no promotion that brings nothing', { ...empty, applied }, []],
  [
    'no subtexts',
    { ...usual, applied, showSubtext: false },
    ['product: 50GB, $40.50', ...products.slice(1)].concat('campaign: A gift', 'promo: Half price, -50%'),
  ],
  ['an eSIM', { ...empty, eSIM: true, showSimType: true }, ['sim: eSIM, $0']],
  ['a SIM card', { ...empty, showSimType: true }, ['sim: Physical SIM, $0']],
  [
    'the number of a SIM from a shop, and what it paid',
    {
      ...empty,
      retailCredit: 25,
      order: empty.order.update({
        useNewNumber: true,
        retailSimDetails: { ...empty.order.retailSimDetails, msisdn: '0400000001' },
      }),
    },
    ['credit: $25 credit applied , Purchased with SIM card, -$25', 'number: New mobile number, 0400000001, $0'],
  ],
  ['a number that is kept', keeps, ['number: Switch number 0412\u00A0345\u00A0678, $0']],
  ['no number before there is one', { ...keeps, order: keeps.order.update({ currentNumber: '' }) }, []],
  ['wallet credit', { ...empty, data: wallet }, ['wallet: Your tarvel wallet (credits), -$12.50']],
])('a summary lists %s', (_, options, expected) => {
  // Parts that are null, undefined or empty drop out, so a hidden subtext leaves no stray comma.
  // Icons and test IDs are not compared.
  const lines = summaryLines(options).map(
    ({ kind, label, subtext, amount }) => `${kind}: ${[label, subtext, amount].filter(Boolean).join(', ')}`,
  );
  expect(lines).toEqual(expected);
});
