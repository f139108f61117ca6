import { DateTime } from 'luxon';
import { AddonProduct } from './AddonProduct';
import { PlanProduct } from './PlanProduct';
import { Product, type ProductRecord } from './Product';
import { ProductGrouper } from './ProductGrouper';
import { ProductItem } from './ProductItem';
import { ProductTypeEnum } from './productKinds';
import { UsageWallet, type UsageWalletRecord } from './UsageWallet';

const GB = 1048576;
const tomorrow = DateTime.now().plus({ days: 1 }).toISO();
const yesterday = DateTime.now().minus({ days: 1 }).toISO();

test.each<[UsageWalletRecord, string | number, string | number, number]>([
  [{ walletType: 'DATA', allowanceRemaining: GB, allowanceTotal: 4 * GB }, '1.0', '4.0', 75],
  [{ walletType: 'DATA', allowanceRemaining: GB / 4, allowanceTotal: GB }, '0.3', '1.0', 75],
  [{ walletType: 'CALLS', allowanceRemaining: 5400, allowanceTotal: 5430 }, 90, '90.5', 0.55],
  [{ walletType: 'SMS', allowanceRemaining: 12, allowanceTotal: 12 }, 12, 12, 0],
  [{ walletType: 'MMS', allowanceRemaining: 0, allowanceTotal: 5 }, 0, 5, 100],
  [{ walletType: 'DATA', allowanceRemaining: 0, allowanceTotal: 0 }, '0.0', '0.0', 0],
  [{ walletType: 'DATA' }, '0.0', '0.0', 0],
])('measures the allowance %j', (record, left, total, progress) => {
  const wallet = UsageWallet.Construct(record);
  expect([wallet.data, wallet.total]).toEqual([left, total]);
  expect(wallet.progress).toBeCloseTo(progress, 2);
});

test('shows data first and banks only what has not expired', () => {
  const wallet = (walletType: string, allowanceRemaining: number, expiry?: string, unlimited = false) => ({
    walletType,
    allowanceRemaining,
    allowanceTotal: 10,
    expiry,
    unlimited,
  });
  const product = Product.Construct({
    wallets: [
      wallet('CALLS', 60, tomorrow),
      wallet('DATA', 1, tomorrow, true),
      wallet('DATA', 2, yesterday),
      wallet('DATA', 4),
      wallet('DATA', 8, tomorrow),
    ],
  });
  expect(product.usageData.map(({ allowanceRemaining }) => allowanceRemaining)).toEqual([1, 2, 4, 8, 60]);
  expect(product.expiry?.toISO()).toBe(tomorrow);
  expect(product.dataWallet?.allowanceRemaining).toBe(2);
  expect([product.dataBankBalance, product.dataBankBalanceTotal]).toEqual([9, 20]);
  expect([product.usageAllowanceRemaining('CALLS'), product.usageAllowanceRemaining('SMS')]).toEqual([1, 0]);
});

test('sorts a catalogue by kind and leaves unknown kinds out', () => {
  const catalogue: ProductRecord[] = [
    { id: 1, type: 'EXPRESS_DELIVERY', name: 'Fast' },
    { id: 2, type: 'PLAN', family: 'CORE' },
    { id: 3, type: 'GIFT' },
    { id: 4, type: 'BOOSTER', family: 'ROAMING' },
    { id: 5, type: 'ADDON', family: 'IDD' },
    { id: 6, type: 'REGISTERED_DELIVERY' },
  ];
  const groups = ProductGrouper.GroupByType(Product.ConstructList(catalogue));
  const ids = Object.entries(groups).map(([kind, products]) => [kind, products.map(({ id }) => id)]);
  expect(Object.fromEntries(ids)).toEqual({
    planProducts: [2],
    addonProducts: [5],
    boosterProducts: [4],
    deliveryProducts: [1, 6],
  });
  expect(groups.deliveryProducts[0]).toMatchObject({ type: ProductTypeEnum.DELIVERY, rawType: 'EXPRESS_DELIVERY' });
  expect(groups.boosterProducts[0].iconRef).toBe('tarvel');
});

test('tells the kinds of products apart', () => {
  const kinds = (record: ProductRecord) => {
    const product = Product.Construct(record);
    const { IsPlan, IsAddOn, IsIDDAddon, IsBooster, IsIntlRoamingBooster } = Product;
    return [IsPlan, IsAddOn, IsIDDAddon, IsBooster, IsIntlRoamingBooster].map((is) => Number(is(product))).join('');
  };
  expect(kinds({ type: 'PLAN', family: 'CORE' })).toBe('10000');
  expect(kinds({ type: 'PLAN' })).toBe('00000');
  expect(kinds({ type: 'ADDON', family: 'CORE' })).toBe('01000');
  expect(kinds({ type: 'ADDON', family: 'IDD' })).toBe('01100');
  expect(kinds({ type: 'BOOSTER', family: 'DATA' })).toBe('00010');
  expect(kinds({ type: 'BOOSTER', family: 'ROAMING' })).toBe('00011');

  const held = Product.Construct({ productId: 7 });
  expect(Product.IsGrandfathered([], held)).toBe(true);
  expect(Product.IsGrandfathered(Product.ConstructList([{ id: 7 }]), held)).toBe(false);
  expect(Product.IsGrandfathered(Product.ConstructList([{ id: '7' }]), held)).toBe(true);
});

test('reads a record without display data', () => {
  expect(PlanProduct.ConstructEmpty()).toMatchObject({ id: null, items: [], usageTexts: [], isUnlimited: false });
  const addon = AddonProduct.Construct({ name: 'Calls' });
  expect(addon).toMatchObject({
    iconRef: 'tarvel',
    info: null,
    extraInclusions: [],
    dataInclusion: 0,
    hasExpiry: false,
  });
  expect(ProductItem.ConstructFromAddon(addon)).toMatchObject({ label: 'Calls', order: Number.NaN, hasInfo: false });
});
