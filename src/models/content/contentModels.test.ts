/*
 * Checks the models of the content pages against small entries built in the shape of the content
 * service. The fixtures at the top are shared: raw modules first, then the items they should turn
 * into. The tests feed the same modules to different pages, because each page keeps and reshapes
 * the items in its own way. The last ones cover providers, file addresses, slides and tree ranges.
 */
import { PlanTypeEnum } from '../../base/AppEnums';
import { Asset } from './Asset';
import { contentFileURL } from './contentFileURL';
import { FAQPage } from './FAQPage';
import { ImpactPage } from './ImpactPage';
import { ImpactRange } from './ImpactRange';
import { PreviousProviderPage } from './PreviousProviderPage';
import { SIMPage } from './SIMPage';
import { WelcomeCarouselSlide } from './WelcomeCarouselSlide';

/**
 * The id of the content type is what tells the modules apart, so it sits where the service puts
 * it, under `sys`.
 */
const entry = (id: string, type: string, fields: object) => ({
  sys: { id, contentType: { sys: { id: type } } },
  fields,
});
const picture = (url: string) => ({ fields: { file: { url } } });
/**
 * A reference whose entry has no fields. It stands among the questions below and must not show up
 * in the result.
 */
const unpublished = { sys: { id: 'gone' } };

const title = entry('t1', 'moduleTitleRichText', { title: 'Your SIM', content: 'rich', iconRef: 'sim' });
const faq = entry('f1', 'moduleFaq', {
  title: 'Questions',
  items: [entry('q1', 'faqItem', { title: 'Why?', content: 'Because' }), unpublished],
});
const stack = entry('s1', 'appModuleImpactStack', {
  title: 'Stories',
  isStacked: true,
  items: [
    entry('c1', 'card', { headline: 'Trees', mainText: 'Many', mainImage: picture('//images.test/tree.png') }),
    entry('c2', 'card', { headline: 'No picture', mainText: 'None' }),
  ],
});
/**
 * Kept in a variable because the block holds this same array: pushing the block into it afterwards
 * makes the block contain itself.
 */
const items = [title, stack];
const block = entry('b1', 'appModuleImpactStack', { isBlock: true, backgroundColor: 'green', items });
items.push(block); // by an editor's mistake
/**
 * A type that the pages don't draw: it becomes an empty item, yet its picture still serves as the
 * cover of the FAQ page.
 */
const cover = entry('x1', 'moduleCover', { image: picture('//images.test/cover.png') });

const titleItem = { type: 'sectionTitle', title: 'Your SIM', content: 'rich', iconRef: 'sim', id: 't1' };
const faqItem = {
  type: 'faqList',
  title: 'Questions',
  items: [{ title: 'Why?', content: 'Because', id: 'q1' }],
  id: 'f1',
};
/**
 * A card without a picture gets an empty address, not the bare scheme.
 */
const stackItem = {
  type: 'stack',
  title: 'Stories',
  isStacked: true,
  cards: [
    { imageURL: contentFileURL('//images.test/tree.png'), title: 'Trees', content: 'Many', id: 'c1' },
    { imageURL: '', title: 'No picture', content: 'None', id: 'c2' },
  ],
  id: 's1',
};

test('turns the modules of the impact page into what it draws', () => {
  const page = ImpactPage.Construct({ fields: { extraData: '2m', modules: [block, cover, faq, stack] } });
  expect(page.totalTrees).toBe('2m');
  // The strict comparison also rejects keys that are undefined, so the empty item must really be
  // empty. The block's inner list leaves out the block itself, or the items would never end.
  expect(page.items).toStrictEqual([
    { type: 'block', backgroundColor: 'green', items: [titleItem, stackItem], id: 'b1' },
    {},
    faqItem,
    stackItem,
  ]);
});

test('takes the words of the SIM page from its first title and its questions', () => {
  // Comes after the first title, to show that a later one doesn't replace the headline.
  const second = entry('t2', 'moduleTitleRichText', { title: 'More' });
  const page = SIMPage.Construct({ fields: { modules: [stack, title, second, faq] } });
  expect(page).toMatchObject({ headline: 'Your SIM', copy: 'rich', FAQs: faqItem });
  // The stack comes first on this page but is not for it, so an empty item holds its place.
  expect(page.items[0]).toStrictEqual({});
});

test('finds the cover of the FAQ page', () => {
  const page = (modules: (typeof cover)[]) => FAQPage.Construct({ fields: { modules } });
  expect(page([cover, faq]).imageURL).toBe(contentFileURL('//images.test/cover.png'));
  // A first module without a picture gives an empty text. No modules, or no fields at all, give
  // null.
  expect([page([faq]).imageURL, page([]).imageURL, FAQPage.Construct({}).imageURL]).toEqual(['', null, null]);
  // The FAQ page drops the ids of the list and its questions, unlike the other two pages.
  expect(page([cover, title, faq]).items).toStrictEqual([
    {},
    {},
    { type: 'faqList', title: 'Questions', items: [{ title: 'Why?', content: 'Because' }] },
  ]);
});

test('shows nothing on empty pages', () => {
  expect(ImpactPage.ConstructEmpty()).toMatchObject({ items: [], totalTrees: null });
  expect(SIMPage.ConstructEmpty()).toMatchObject({ items: [], headline: null, copy: null, FAQs: null });
  expect(PreviousProviderPage.ConstructEmpty().providers).toEqual([]);
});

test('places the message of a previous provider', () => {
  const provider = (infoMessage: string, infoMessagePlacement?: string) => ({
    name: 'Other',
    value: 'other',
    infoMessage,
    infoMessagePlacement,
  });
  // "Top" is no known placement, so the message stays but its place is undefined. An empty message
  // becomes undefined too.
  const data = [provider('Hi', 'POSTPAID'), provider('Hi', 'PREPAID'), provider('Hi', 'Top'), provider('')];
  const { providers } = PreviousProviderPage.Construct({ fields: { data } });
  expect(providers.map(({ infoMessage, infoMessagePlacement }) => [infoMessage, infoMessagePlacement])).toEqual([
    ['Hi', PlanTypeEnum.POSTPAID],
    ['Hi', PlanTypeEnum.PREPAID],
    ['Hi', undefined],
    [undefined, undefined],
  ]);
});

test('adds the scheme to the address of a file', () => {
  // The scheme comes from the configuration, so both http and https are accepted.
  expect(Asset.Construct({ url: '//images.test/tree.png' }).url).toMatch(/^https?:\/\/images\.test\/tree\.png$/);
});

test('shows the slides in their order, and has four of its own', () => {
  // Given out of order, so that the test fails if the list is not sorted.
  const slides = [3, 1, 2].map((sortOrder) => ({ sortOrder, headline: '', text: '', iconRef: '' }));
  expect(WelcomeCarouselSlide.ConstructList(slides).map((slide) => slide.sortOrder)).toEqual([1, 2, 3]);
  expect(WelcomeCarouselSlide.Defaults.map((slide) => slide.iconRef)).toEqual(['doc', 'tree', 'rocket', 'tarvel']);
});

// Both ends belong to the range: 10 and 20 are in, 9 and 21 are not. An upper end that is null or
// missing leaves the range open, so 21 counts as well.
test.each([
  [{ from: 10, to: 20 }, [false, true, true, false]],
  [{ from: 10, to: null }, [false, true, true, true]],
  [{ from: 10 }, [false, true, true, true]],
])('counts the trees of the level %j', (range, inRange) => {
  const level = ImpactRange.Construct({ level: '', levelText: '', headline: '', text: '', ...range });
  expect([9, 10, 20, 21].map((count) => level.isInRange(count))).toEqual(inRange);
});
