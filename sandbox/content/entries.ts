/*
 * Builds the content that the sandbox serves to the app: pages, their modules, legal texts and
 * promotions. Small builders wrap `entry`, and the results are nested, so a page holds its modules
 * as whole entries in its `fields`. Pictures are named by their id in `assets`. All of this is put
 * together once, when the module loads, and `entries` hands out the finished list.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { legal } from './legal';
import { richText } from './richText';

export type Entry = { id: string; type: string; fields: Record<string, unknown> };

// The app asks for the entries by the ids of its settings.
const settings = readFileSync(join(__dirname, '../../.env'), 'utf8');
/**
 * Takes the JSON from its line in the settings; with the `m` flag, `^` and `$` stand for the ends
 * of a line. The value must be on a single line with no quotes around it. If the setting is
 * absent, `ids` is empty, and reading `ids.simInfoPage.PHYSICAL` below stops the module from
 * loading.
 */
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
/**
 * `title` stays plain text while `text` becomes rich text. Without an icon the field is there but
 * undefined.
 */
const section = (id: string, title: string, text: string, iconRef?: string) =>
  entry(id, 'moduleTitleRichText', { title, content: richText(text), iconRef });
/**
 * The items get their ids from the list's id and their position: 'sim-esim-faq' yields
 * 'sim-esim-faq-0' and 'sim-esim-faq-1'. The list's id must therefore be unique, and moving a
 * question changes its id. Without an `asset` there is no image either.
 */
const questions = (id: string, title: string, list: [question: string, answer: string][], asset?: string) =>
  entry(id, 'moduleFaq', {
    title,
    image: asset && { asset },
    items: list.map(([question, answer], i) =>
      entry(`${id}-${i}`, 'faqItem', { title: question, content: richText(answer) }),
    ),
  });
/**
 * `asset` must be a key of `assets`, or the card has no picture to show.
 */
const card = (id: string, headline: string, mainText: string, asset: string) =>
  entry(id, 'appModuleCard', { headline, mainText: richText(mainText), mainImage: { asset } });
const text = (id: string, copy: string) => entry(id, 'text', { bodyContent: richText(copy) });
/**
 * `extraData` comes last because only the impact page passes it.
 */
const page = (id: string, name: string, modules: Entry[], extraData?: unknown) =>
  entry(id, 'page', { name, extraData, modules });

/**
 * The key of each legal text is used twice: as a field, and behind 'legal-' in the id.
 */
const legalTexts = Object.entries(legal).map(([key, [headline, copy]]) =>
  entry(`legal-${key}`, 'legalContent', { key, headline, copy: richText(copy) }),
);

/**
 * The ranges include both ends and must neither overlap nor leave a gap: 0, 1 to 5, 6 to 11, and
 * 12 upwards, where null means no upper end. A count of 7 thus belongs to 'Planet Pioneer', which
 * gets the id 'level-2'. The columns are matched by position, so a new one must go into every row
 * and into the destructuring below.
 */
const levels = [
  [
    0,
    0,
    'Seedling',
    'Your first tree is planted when your plan starts.',
    'Your forest starts here',
    'One tree a month.',
  ],
  [1, 5, 'Green Thumb', 'Your first trees.', 'Look at you grow!', 'Each month of your plan adds a tree.'],
  [6, 11, 'Planet Pioneer', 'Half a dozen trees and more.', 'Nice one!', 'You have your own little grove.'],
  [12, null, 'Forest Friend', 'A dozen trees and more.', 'That’s a forest!', 'Thank you for all your trees.'],
].map(([from, to, level, levelText, headline, copy], i) =>
  entry(`level-${i}`, 'appModuleImpactRange', { from, to, level, levelText, headline, text: copy }),
);

/** What grows where: title, text and picture. */
export const stories = [
  [
    'River red gums',
    'River red gums hold the banks of the Murray together. We plant them where the river washes the soil away.',
    'planMedium00000000001',
  ],
  [
    'A home for koalas',
    'Koalas near Lismore live in two reserves with farmland in between. We plant the gum trees that they eat, so that they can cross from one to the other.',
    'planLarge000000000001',
  ],
  [
    'Mallee country',
    'Mallee trees grow where the soil has become too salty for wheat. We plant them in old paddocks, where their deep roots keep the salt down.',
    'planSmall000000000001',
  ],
];

/**
 * Both stacks have the same type. The first holds cards made from `stories`, with ids 'story-0' to
 * 'story-2'; the second is marked as a block and holds a text section. The number at the end
 * becomes the page's `extraData`.
 */
const impactPage = page(
  ids.impactPageId,
  'Impact',
  [
    section(
      'impact-intro',
      'Our forest',
      'Together we bring forests back where *land was cleared*, with the people who live there.',
      'tree',
    ),
    entry('impact-stack', 'appModuleImpactStack', {
      title: 'Where your trees grow',
      isStacked: false,
      items: stories.map(([title, copy, picture], i) => card(`story-${i}`, title, copy, picture)),
    }),
    entry('impact-block', 'appModuleImpactStack', {
      isBlock: true,
      backgroundColor: '#EBFCF6',
      items: [
        section(
          'impact-how',
          'How it works',
          'Each time your plan renews, we plant one more tree in your name.',
          'tarvel',
        ),
      ],
    }),
    questions('impact-faq', 'Good to know', [
      ['Who plants the trees?', 'Local nurseries and landcare groups do.'],
      ['What if a tree dies?', 'We replace it in the next planting season.'],
    ]),
  ],
  1284300,
);

/**
 * The answers name buttons and pages of the app between asterisks, which are left for `richText`
 * to read. Their wording has to follow the app's labels. The list also fills the help page below.
 */
export const helpQuestions: [question: string, answer: string][] = [
  [
    'How do I activate my SIM?',
    'Open the app and follow the steps in *Home*. It takes a few minutes, or usually up to 2 hours if you bring your number.',
  ],
  [
    'Can I keep my number?',
    'Yes. Choose *Keep my current number* when you sign up. To activate your SIM, you need the account ID on a recent phone bill or, for a prepaid plan, your date of birth.',
  ],
  ['What happens to data that I don’t use?', 'It goes to your *data bank* and stays there until you need it.'],
  [
    'Why is my data slow?',
    'If you run out of data, you stay online at up to 1.5Mbps. To speed up again, go to *Service* and tap *Add 10GB of data for $10*.',
  ],
  [
    'Can I call other countries?',
    'Yes, over 40 of them for $5 each month. Go to *Service* and tap *Add International Calls and Text*. To use your phone overseas, tap *Get International Roaming*.',
  ],
  [
    'What is this charge on my card?',
    'Once your SIM is active, go to *Settings*, *Billing info* and then *Billing history* to see what each payment was for. A $1 pre-authorisation only verifies your card, and your bank releases it.',
  ],
  ['How do I pause my plan?', 'Go to *Service* and tap *Pause my subscription*. You keep your number.'],
  ['Does my phone work with an eSIM?', 'Most phones sold since 2019 do. The app tells you before you choose.'],
];

/**
 * The ids for these pages sit one level deeper in the settings, by kind of SIM.
 */
const simPages = [
  page(ids.simInfoPage.PHYSICAL, 'SIM card', [
    section(
      'sim-physical',
      'SIM card',
      'A card in three sizes that we send you by post. It fits every phone with a SIM slot.',
      'sim',
    ),
    questions('sim-physical-faq', 'Good to know', [
      ['How long does it take?', '1-3 business days.'],
      [
        'Can I change to an eSIM later?',
        'Yes, free of charge. Once your SIM is active, go to *Settings* and tap *Replace or swap your SIM*.',
      ],
    ]),
  ]),
  page(ids.simInfoPage.ESIM, 'eSIM', [
    section('sim-esim', 'eSIM', 'A SIM that is already in your phone. Nothing to wait for, nothing to lose.', 'esim'),
    questions('sim-esim-faq', 'Good to know', [
      ['What do I need?', 'A phone that takes eSIMs, isn’t locked to a provider, and is on Wi-Fi.'],
      ['What if I change phones?', 'Get a new eSIM in the app: in *Settings*, tap *Replace or swap your SIM*.'],
    ]),
  ]),
];

/**
 * The placeholders in double braces stay in the text as they are; nothing here fills them in. The
 * steps get the ids 'refer-0' to 'refer-2', next to the two that are named by hand.
 */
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

/**
 * Made with `entry` and not `page`, although its type is 'page', because it carries a list in
 * `data` instead of modules. `infoMessagePlacement` says for which kind of plan the message is
 * meant, and both are empty where there is nothing to say.
 */
const providers = entry(ids.previousProviderPageId, 'page', {
  name: 'Previous providers',
  data: [
    { name: 'Banksia Mobile', value: 'banksia', infoMessage: '', infoMessagePlacement: '' },
    {
      name: 'Coastline',
      value: 'coastline',
      infoMessage: 'Coastline plans are post-paid, even if you pay up front.',
      infoMessagePlacement: 'POSTPAID',
    },
    {
      name: 'Outback Telecom',
      value: 'outback',
      infoMessage: 'Plans with a recharge card are pre-paid.',
      infoMessagePlacement: 'PREPAID',
    },
    { name: 'Other', value: 'other', infoMessage: '', infoMessagePlacement: '' },
  ],
});

/**
 * The label is the same for each of these promotions; only the copy differs.
 */
const retailPromo = (id: string, copy: string) =>
  entry(id, 'retailPromo', { copy: richText(copy), ctaButtonLabel: 'No contract.' });

/**
 * Lists the outermost entries only. Questions, cards and sections are found inside the `fields` of
 * their parents, so a search by id has to go down into them. An entry that is built above but
 * neither listed here nor nested in one of these isn't served.
 */
const all = [
  ...legalTexts,
  ...levels,
  impactPage,
  page(ids.FAQPageId, 'Help', [questions('faq', 'Frequently asked questions', helpQuestions, ids.impactCoverAssetId)]),
  ...simPages,
  referAFriend,
  providers,
  text(ids.promoUnlimited, 'Most data'),
  text(ids.promo50gb, 'Most popular'),
  text(ids.promo20gb, 'Light use'),
  text(ids.promoGlobal, 'Start today | and bring your number with you'),
  retailPromo(ids.promoRetail20gb, 'Your first 20GB is paid for.'),
  retailPromo(ids.promoRetail50gb, 'Your first 50GB is paid for.'),
  retailPromo(ids.promoRetailUnlimited, 'Your first month of unlimited data is paid for.'),
  entry(ids.donateDataContentId, 'text', {
    title: 'Turn data into a tree',
    content: richText(
      'Once you have 30GB in your data bank, you can donate 20GB of it. We then plant *one more tree* in your name.',
    ),
  }),
  text(ids.plantingProgramId, '[How the planting program works](/sandbox/website/planting)'),
  text(ids.plantingLocationsId, '[Where we plant](/sandbox/website/planting/locations)'),
];

/**
 * Returns the same array on each call, so a change that a caller makes to it would still be there
 * for the next.
 */
export const entries = () => all;
