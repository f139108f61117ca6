import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { legal } from './legal';
import { richText } from './richText';

export type Entry = { id: string; type: string; fields: Record<string, unknown> };

// The app asks for the entries by the ids of its settings.
const settings = readFileSync(join(__dirname, '../../.env'), 'utf8');
const ids = JSON.parse(/^EXPO_PUBLIC_CONTENT_IDS=(.+)$/m.exec(settings)?.[1] ?? '{}');

/** Which picture each media file shows. */
export const assets: Record<string, string> = {
  [ids.impactCoverAssetId]: 'impact',
  [ids.walletCoverAssetId]: 'wallet',
  [ids.welcomeCoverAssetId]: 'welcome',
  helpCover000000000001: 'grove',
  planSmall000000000001: 'seedling',
  planMedium00000000001: 'grove',
  planLarge000000000001: 'forest',
};

const entry = (id: string, type: string, fields: Entry['fields']): Entry => ({ id, type, fields });
const section = (id: string, title: string, text: string, iconRef?: string) =>
  entry(id, 'moduleTitleRichText', { title, content: richText(text), iconRef });
const questions = (id: string, title: string, list: [question: string, answer: string][], asset?: string) =>
  entry(id, 'moduleFaq', {
    title,
    image: asset && { asset },
    items: list.map(([question, answer], i) =>
      entry(`${id}-${i}`, 'faqItem', { title: question, content: richText(answer) }),
    ),
  });
const card = (id: string, headline: string, mainText: string, asset: string) =>
  entry(id, 'appModuleCard', { headline, mainText: richText(mainText), mainImage: { asset } });
const text = (id: string, copy: string) => entry(id, 'text', { bodyContent: richText(copy) });
const page = (id: string, name: string, modules: Entry[], extraData?: unknown) =>
  entry(id, 'page', { name, extraData, modules });

const legalTexts = Object.entries(legal).map(([key, [headline, copy]]) =>
  entry(`legal-${key}`, 'legalContent', { key, headline, copy: richText(copy) }),
);

const slides = [
  ['Just $40 per month', '50 GB and all the calls and texts you like. No contract.', 'doc'],
  ['We plant a tree', 'One for every month that you are with us.', 'tree'],
  ['Enjoy Endless', 'Never run out: after your fast data you stay online.', 'rocket'],
  ['Be part of a bigger plan', 'Together we bring forests back.', 'tarvel'],
].map(([headline, copy, iconRef], i) =>
  entry(`slide-${i + 1}`, 'welcomeScreen', { headline, text: copy, iconRef, sortOrder: i + 1 }),
);

const levels = [
  [
    0,
    0,
    'Seedling',
    'Your first tree is planted when your plan starts.',
    'Your forest starts here',
    'One tree a month.',
  ],
  [
    1,
    5,
    'Green Thumb',
    'Your trees take up as much CO₂ as a fridge causes.',
    'Look at you grow!',
    'Your trees are in the ground.',
  ],
  [
    6,
    11,
    'Planet Pioneer',
    'Half a year of trees: a flight from Sydney to Melbourne.',
    'Nice one!',
    'You have your own little grove.',
  ],
  [12, null, 'Forest Friend', 'A year of trees and more.', 'That is a forest!', 'Thank you for a whole year of trees.'],
].map(([from, to, level, levelText, headline, copy], i) =>
  entry(`level-${i}`, 'appModuleImpactRange', { from, to, level, levelText, headline, text: copy }),
);

const impactPage = page(
  ids.impactPageId,
  'Impact',
  [
    section(
      'impact-intro',
      'Our forest',
      'Together we plant where *land was cleared*, with people who live there.',
      'tree',
    ),
    entry('impact-stack', 'appModuleImpactStack', {
      title: 'Where your trees grow',
      isStacked: false,
      items: [
        card(
          'impact-river',
          'River red gums',
          'Along the Murray, where they hold the banks together.',
          'planMedium00000000001',
        ),
        card(
          'impact-koala',
          'A home for koalas',
          'Food trees between two reserves near Lismore.',
          'planLarge000000000001',
        ),
        card('impact-mallee', 'Mallee country', 'Salt-hardy trees on old wheat fields.', 'planSmall000000000001'),
      ],
    }),
    entry('impact-block', 'appModuleImpactStack', {
      isBlock: true,
      backgroundColor: '#EBFCF6',
      items: [
        section(
          'impact-how',
          'How it works',
          'Each month that you renew, one more tree is ordered in your name.',
          'tarvel',
        ),
      ],
    }),
    questions('impact-faq', 'Good to know', [
      ['Who plants the trees?', 'Local nurseries and land-care groups.'],
      ['What if a tree dies?', 'It is replaced in the next planting season.'],
    ]),
  ],
  1284300,
);

const helpQuestions: [string, string][] = [
  ['How do I activate my SIM?', 'Open the app and follow the steps on your home page. It takes a few minutes.'],
  ['Can I keep my number?', 'Yes. Tell us your number when you sign up, and have your last bill at hand.'],
  ['What happens to data that I don’t use?', 'It goes to your *data bank* and keeps for a year.'],
  ['How do I pause my plan?', 'Under *Service*, choose your plan and then *Pause*. Your number stays yours.'],
  ['Does my phone work with an eSIM?', 'Most phones since 2019 do. The app tells you before you choose.'],
];

const simPages = [
  page(ids.simInfoPage.PHYSICAL, 'SIM card', [
    section('sim-physical', 'SIM card', 'A card in three sizes that we send you by post. It fits every phone.', 'sim'),
    questions('sim-physical-faq', 'Good to know', [
      ['How long does it take?', 'Two to five working days.'],
      ['Can I change to an eSIM later?', 'Yes, in the app, and without a charge.'],
    ]),
  ]),
  page(ids.simInfoPage.ESIM, 'eSIM', [
    section('sim-esim', 'eSIM', 'A SIM that is already in your phone. Nothing to wait for, nothing to lose.', 'esim'),
    questions('sim-esim-faq', 'Good to know', [
      ['What do I need?', 'A phone that takes eSIMs, isn’t locked to a provider, and is on Wi-Fi.'],
      ['What if I change phones?', 'Get a new eSIM in the app: under *Settings*, choose *Replace or swap your SIM*.'],
    ]),
  ]),
];

const referAFriend = page(ids.referAFriendPageId, 'Refer a friend', [
  entry('refer-cta', 'moduleTextCallToAction', {
    buttonText: 'Grow your tarvel wallet',
    smallText: 'Get {{price}} for every friend who joins.',
  }),
  entry('refer-share', 'moduleHeader', {
    headline: 'Join me on tarvel with the code {{referralCode}} and we both get {{price}}.',
  }),
  ...[
    ['phone', 'Share your code with a friend.'],
    ['sim', 'Your friend signs up with it and activates a plan.'],
    ['wallet', 'You both get *{{price}}* towards your next renewal.'],
  ].map(([iconRef, copy], i) => entry(`refer-${i}`, 'moduleIconRichText', { iconRef, text: richText(copy) })),
]);

const providers = entry(ids.previousProviderPageId, 'page', {
  name: 'Previous providers',
  data: [
    { name: 'Banksia Mobile', value: 'banksia', infoMessage: '', infoMessagePlacement: '' },
    {
      name: 'Coastline',
      value: 'coastline',
      infoMessage: 'Coastline plans are postpaid, even those that you pay up front.',
      infoMessagePlacement: 'POSTPAID',
    },
    {
      name: 'Outback Telecom',
      value: 'outback',
      infoMessage: 'Plans with a recharge card are prepaid.',
      infoMessagePlacement: 'PREPAID',
    },
    { name: 'Other', value: 'other', infoMessage: '', infoMessagePlacement: '' },
  ],
});

const retailPromo = (id: string, copy: string) =>
  entry(id, 'retailPromo', { copy: richText(copy), ctaButtonLabel: 'No contract.' });

const all = [
  ...legalTexts,
  ...slides,
  ...levels,
  impactPage,
  page(ids.FAQPageId, 'Help', [questions('faq', 'Frequent questions', helpQuestions, ids.impactCoverAssetId)]),
  ...simPages,
  referAFriend,
  providers,
  text(ids.promoUnlimited, 'Most data'),
  text(ids.promo50gb, 'Most popular'),
  text(ids.promo20gb, 'Light use'),
  text(ids.promoGlobal, 'Start today | and bring your number with you'),
  retailPromo(ids.promoRetail20gb, 'Your first 20 GB are paid for.'),
  retailPromo(ids.promoRetail50gb, 'Your first 50 GB are paid for.'),
  retailPromo(ids.promoRetailUnlimited, 'Your first month of unlimited data is paid for.'),
  entry(ids.donateDataContentId, 'text', {
    title: 'Turn data into a tree',
    content: richText('Give 20 GB from your data bank and we plant *one more tree* in your name.'),
  }),
  text(ids.plantingProgramId, '[How the planting programme works](https://tarvel.example/planting)'),
  text(ids.plantingLocationsId, '[Where we plant](https://tarvel.example/planting/locations)'),
];

export const entries = () => all;
