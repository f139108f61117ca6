import { Benefit } from './Benefit';
import { Campaign } from './Campaign';
import { PlanSummary } from './PlanSummary';

test.each([
  ['DOLLARS', '-10', '-$10'],
  ['DOLLARS', '10.50', '$10'],
  ['PERCENTAGE', '15', '-15%'],
  ['PERCENTAGE', '-15', '-15%'],
  ['MAIN-BALANCE-CREDIT', '5.50', '$5.50'],
  ['FREE-SIM', '1', '1'],
])('shows the benefit %s %s as %s', (key, value, shown) => {
  expect(Benefit.Construct({ key, value }).value).toBe(shown);
});

test('takes the amount of a campaign from its first known benefit', () => {
  const benefits = [
    { key: 'FREE-SIM', value: '1' },
    { key: 'DOLLARS', value: '20' },
  ];
  expect(Campaign.Construct({ campaignId: 1, benefits })).toMatchObject({ amount: '$20', code: '' });
  expect(Campaign.Construct({ campaignId: 1 })).toMatchObject({ amount: null, benefits: [] });
});

test('lists the campaigns of products before those of the whole', () => {
  const priced = { name: '', price: 10, discountedPrice: 5 };
  const summary = PlanSummary.Construct({
    purchasedProducts: [
      { ...priced, id: 1, type: 'PLAN', campaigns: [{ campaignId: 'a' }] },
      { ...priced, id: 2, type: 'EXPRESS_DELIVERY' },
      {
        ...priced,
        id: 3,
        type: 'EXPRESS_DELIVERY',
        appUserData: { iconRef: 'rocket' },
        campaigns: [{ campaignId: 'b' }],
      },
    ],
    finalPayment: {
      originalAmount: 30,
      discountedAmount: 15,
      totalAmount: 15,
      mainBalanceAmount: 0,
      campaigns: [{ campaignId: 'a' }],
    },
  });
  expect(summary.campaigns.map(({ id }) => id)).toEqual(['a', 'b', 'a']);
  expect(summary.products.map(({ iconRef }) => iconRef)).toEqual(['tarvel', 'mail', 'rocket']);
  expect(summary.promotionalText).toEqual([]);
});
