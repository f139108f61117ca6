/*
 * Builds the products on sale once, when the module loads, and offers ways to pick from them by
 * event or id. Small builders turn a few facts into nested records; country lists and actions
 * stand before the products that use them, because constants are evaluated in order. Products here
 * carry total allowances only, and `held` makes a customer's own copy with what remains and an end
 * date. The originals are shared by every World in the process, so usage must be written to such a
 * copy. Even there only the top level and the wallets are new: `appUserData` stays shared.
 */
import type { ProductRecord } from '../../src/models/Product';
import type { InfoAction, ProductInfoRecord } from '../../src/models/ProductInfo';
import type { ProductItemRecord } from '../../src/models/ProductItem';

/**
 * Kilobytes in a gigabyte, 1024 * 1024. It has to match the unit in dataBank.ts, because what is
 * left of a plan is added to the bank without conversion.
 */
const GB = 1048576;

const inclusion = (order: number, iconRef: string, label: string, info?: ProductInfoRecord): ProductItemRecord => ({
  order,
  iconRef,
  label,
  info,
});

const fullSpeed = 'Your plan runs on the full 5G network, at up to 250Mbps.';
/**
 * Only a plan that can run out gets the sentence about 1.5Mbps. Order 4 places it after the three
 * other inclusions in `plan`.
 */
const speed = (isUnlimited: boolean) =>
  inclusion(4, 'speed', 'Speeds up to 250Mbps', {
    theme: 'pink',
    iconRef: 'speed',
    title: 'How fast is it?',
    text: isUnlimited ? fullSpeed : `${fullSpeed} If you run out of data, you stay online at up to 1.5Mbps.`,
    actions: [{ label: 'About our speeds', type: 'legal', value: { title: 'speed' } }],
    primaryButton: 'Got it',
  });

/**
 * `data` is either a number of gigabytes as text, such as '20', or exactly 'Unlimited'. It goes
 * into labels as it stands, so it must not carry a unit.
 */
type Plan = { id: number; code: string; grade: number; price: number; data: string; picture: string };

function plan({ id, code, grade, price, data, picture }: Plan): ProductRecord {
  // The comparison is exact. Any other word would get no flag and, not being a number, an
  // allowance of 0.
  const isUnlimited = data === 'Unlimited';
  const amount = isUnlimited ? 'Unlimited data' : `${data}GB`;
  // For '50' the wallet holds 50 * 1048576 = 52428800 kilobytes. For 'Unlimited', Number gives NaN
  // and `|| 0` makes the total 0, so `unlimited` must be checked before the total is read; the
  // counting in allowances.ts leaves such wallets out.
  return {
    id,
    name: `${amount} mobile plan`,
    description: `${amount}, unlimited calls and texts in Australia`,
    price,
    discountedPrice: price,
    type: 'PLAN',
    family: 'CORE',
    planCode: code,
    planGrade: grade,
    isAtu: true,
    validForDays: 30,
    productContinue: true,
    wallets: [{ walletType: 'DATA', allowanceTotal: (Number(data) || 0) * GB, unlimited: isUnlimited }],
    appUserData: {
      text: 'No lock-in contract. Cancel any time.',
      textOverseas: 'Use it at home. Add roaming when you travel.',
      iconRef: 'tarvel',
      imageRef: picture,
      productInclusions: [
        inclusion(1, 'cloud', isUnlimited ? 'Unlimited data' : `${data}GB data, bank what you don’t use`),
        inclusion(2, 'phone', 'Unlimited calls and texts'),
        inclusion(3, 'tree', 'One tree planted every month'),
        speed(isUnlimited),
      ],
      extraInclusions: [
        'More data from today',
        'Unlimited calls in Australia',
        'Unlimited texts in Australia',
        'Still one tree every month',
      ],
      productSummary: {
        dataInclusion: data,
        dataInclusionText: isUnlimited ? 'Unlimited' : `${data}GB`,
        usageText: [
          inclusion(1, 'unlimited', 'Unlimited standard calls and texts'),
          inclusion(2, 'tree', 'Plants a tree'),
        ],
        dataSpeedDescription: 'Speeds up to 250Mbps',
      },
    },
  };
}

/**
 * Runs from the smallest plan to the largest: price and grade rise together, while the ids (3, 1,
 * 2) say nothing about rank.
 */
export const plans = [
  plan({ id: 3, code: 'TARVELd', grade: 1, price: 25, data: '20', picture: 'planSmall000000000001' }),
  plan({ id: 1, code: 'TARVELe', grade: 2, price: 40, data: '50', picture: 'planMedium00000000001' }),
  plan({ id: 2, code: 'TARVELa', grade: 3, price: 64.9, data: 'Unlimited', picture: 'planLarge000000000001' }),
];

/** Where calls and texts from Australia are included. */
const countries = (
  'Argentina, Austria, Bangladesh, Belgium, Brazil, Canada, Chile, China, Croatia, Cyprus, Czechia, ' +
  'Denmark, Finland, France, Germany, Greece, Hong Kong, Hungary, India, Indonesia, Ireland, Israel, ' +
  'Italy, Japan, Malaysia, Malta, Mexico, Netherlands, New Zealand, Norway, Poland, Portugal, Romania, ' +
  'Singapore, South Africa, South Korea, Spain, Sweden, Switzerland, Taiwan, Thailand, United Kingdom, ' +
  'United States, Vietnam'
).split(', ');
/**
 * Adds to the list above and repeats none of its names, since the two are joined without removing
 * duplicates. Each piece of text but the last ends in a comma and a space; without them two names
 * would fuse in the split.
 */
const onlyRoaming = (
  'Albania, Bulgaria, Cambodia, Egypt, Estonia, Fiji, Iceland, Latvia, Lithuania, Luxembourg, Nepal, ' +
  'Pakistan, Peru, Philippines, Serbia, Slovakia, Slovenia, Sri Lanka, Turkey, United Arab Emirates'
).split(', ');
/**
 * The spread makes a new array, so sorting leaves `countries` in its own order. 44 and 20 names
 * give 64, which bears out the "over 60 countries" of the roaming texts.
 */
export const allCountries = [...countries, ...onlyRoaming].sort();

const seeCountries = (text: string, items: string[]): InfoAction => ({
  label: 'See the countries',
  type: 'list',
  value: { title: 'Countries and regions', text, items },
});
const callCountries = seeCountries('Unlimited calls and texts from Australia to:', countries);
const roamingCountries = seeCountries('Your data, minutes and texts work in:', allCountries);

/**
 * Has no wallets, so there is no allowance to count down, and `held` adds neither a remainder nor
 * an end date. The price is also written out in the texts below, which must change along with it.
 */
export const internationalCalls: ProductRecord = {
  id: 10,
  name: 'Unlimited Int’l calls & text',
  description: 'Calls and texts from Australia to over 40 countries',
  price: 5,
  type: 'ADDON',
  family: 'IDD',
  planCode: 'TARVELIDD',
  isAtu: true,
  validForDays: 30,
  productContinue: true,
  appUserData: {
    text: 'Calls and texts from Australia to over 40 countries',
    iconRef: 'sphere',
    productInclusions: [
      inclusion(1, 'phone', 'Unlimited calls to 40+ countries', { actions: [callCountries] }),
      inclusion(2, 'comment', 'Unlimited texts'),
    ],
    extraInclusions: [
      'Unlimited calls to over 40 selected countries',
      'Unlimited texts to the same countries',
      '$5 each month',
    ],
    info: {
      theme: 'pink',
      iconRef: 'sphere',
      title: 'International calls & text',
      text: 'Call and text over 40 countries from Australia as much as you like, for $5 each month.',
      actions: [callCountries],
      primaryButton: 'Add to my plan',
    },
  },
};

/** Sold to those who have a plan, with each renewal. */
export const endlessMusic: ProductRecord = {
  id: 12,
  name: 'Endless music',
  description: 'Stream music without using your data',
  price: 4.5,
  type: 'ADDON',
  family: 'DATA',
  planCode: 'TARVELMUSIC',
  isAtu: true,
  validForDays: 30,
  productContinue: true,
  appUserData: {
    text: 'Stream music without using your data',
    iconRef: 'phone',
    productInclusions: [inclusion(1, 'cloud', 'Stream music without using your data')],
    extraInclusions: ['Stream music without using your data', '$4.50 each month'],
  },
};

/** No longer sold: whoever has it keeps it until it is taken off the schedule. */
export const weekendCinema: ProductRecord = {
  id: 11,
  name: 'Weekend cinema',
  description: 'Movies on the weekend without using your data',
  price: 3,
  type: 'ADDON',
  family: 'DATA',
  planCode: 'TARVELCINEMA',
  isAtu: true,
  validForDays: 30,
  productContinue: true,
  appUserData: {
    text: 'Movies on the weekend without using your data',
    iconRef: 'rocket',
    productInclusions: [inclusion(1, 'cloud', 'Movies from Friday to Sunday')],
    extraInclusions: ['Movies from Friday to Sunday'],
  },
};

/**
 * Has neither wallets nor `validForDays`: its 10GB appear only in texts here, so holding it as a
 * product would give the customer no data to use.
 */
export const dataPack: ProductRecord = {
  id: 20,
  name: '10GB data pack',
  description: 'Goes into your data bank',
  price: 10,
  type: 'ADDON',
  family: 'DATA',
  planCode: 'TARVELDATA10',
  appUserData: {
    text: '10GB for your data bank',
    iconRef: 'databanking',
    extraInclusions: ['Add 10GB of data for $10', 'Stays in your data bank until you need it'],
    info: {
      theme: 'pink',
      iconRef: 'databanking',
      title: '10GB data pack',
      text: 'It goes into your data bank and stays there until you need it. For use in Australia.',
      primaryButton: 'Buy it now',
    },
  },
};

/**
 * `addBooster` needs `validForDays` for the end date, and `usedAbroad` subtracts it again to find
 * the start. Every wallet needs a total, because `usedAbroad` calculates with it unchecked. Calls
 * count in seconds: 6000 / 60 = the 100 minutes of the texts.
 */
export const roamingBooster: ProductRecord = {
  id: 30,
  name: 'International Roaming',
  description: 'Use your phone overseas for 14 days',
  price: 20,
  type: 'BOOSTER',
  family: 'ROAMING',
  planCode: 'TARVELROAM',
  validForDays: 14,
  wallets: [
    { walletType: 'DATA', allowanceTotal: 4 * GB },
    { walletType: 'CALLS', allowanceTotal: 6000 },
    { walletType: 'SMS', allowanceTotal: 100 },
  ],
  appUserData: {
    text: '4GB, 100 minutes and 100 texts in over 60 countries',
    textOverseas: 'You’re overseas: add 4GB, 100 minutes and 100 texts, and stay in touch for 14 days.',
    iconRef: 'sphere',
    productInclusions: [
      inclusion(1, 'cloud', '4GB data'),
      inclusion(2, 'phone', '100 minutes'),
      inclusion(3, 'comment', '100 texts'),
      inclusion(4, 'sphere', 'For 14 days in over 60 countries', { actions: [roamingCountries] }),
    ],
    extraInclusions: ['4GB data', '100 minutes', '100 texts', 'For 14 days in over 60 countries'],
    info: {
      theme: 'pink',
      iconRef: 'sphere',
      title: 'International Roaming',
      text: '4GB of data, 100 minutes and 100 texts: $20 for 14 days from today, in over 60 countries.',
      primaryButton: 'Get it now',
      secondaryButton: 'Maybe later',
    },
  },
};

/**
 * The type must go on ending in DELIVERY: `finishActivation` recognises it by that and keeps it
 * out of the customer's products and monthly schedule.
 */
export const delivery: ProductRecord = {
  id: 40,
  name: 'Express delivery',
  description: '1-3 business days',
  price: 0,
  type: 'EXPRESS_DELIVERY',
};

/**
 * Decides whose leftover data moves to the data bank when a month ends. A plan of another family
 * would lose its remainder.
 */
export const isPlan = ({ type, family }: ProductRecord) => type === 'PLAN' && family === 'CORE';

/**
 * Weekend cinema is left out on purpose of being unsold, so `findProduct` gives undefined for its
 * id.
 */
export const catalogue = [...plans, internationalCalls, endlessMusic, dataPack, roamingBooster, delivery];
/**
 * Any event but 'RECHARGE', even an unknown one, gets the choice for a new service: plans,
 * international calls and delivery. Delivery is recognised by identity, not by id.
 */
export const catalogueFor = (event: string) =>
  event === 'RECHARGE' ? catalogue.filter((product) => product !== delivery) : [...plans, internationalCalls, delivery];

/**
 * Compares as text, so 20 and '20' both find the data pack. An unknown or absent id gives
 * undefined, which callers have to handle.
 */
export const findProduct = (id: unknown) => catalogue.find((product) => String(product.id) === String(id));

/** The product as a customer holds it: its allowances full, and with a day on which they end. */
export const held = (product: ProductRecord, expiry: string): ProductRecord => ({
  ...product,
  wallets: product.wallets?.map((wallet) => ({ ...wallet, allowanceRemaining: wallet.allowanceTotal, expiry })),
});
