/*
 * Checks the two pure functions that feed the buy flow's header: the share of the way done and the
 * lines about promotions. The progress cases read the initial params of the screens in `BuyStack`,
 * so changing a page's `index` or `total` there can move the fractions expected here.
 */
import { BuyStack } from '../../../flows/buy/BuyStack';
import { flowProgress } from './flowProgress';
import { promotionLines } from './promotionLines';

const { screens } = BuyStack.config;
type Page = keyof typeof screens;
const paramsOf = (page: Page) => screens[page].initialParams;
const toEmail: Page[] = ['WelcomeCarouselPage', 'ChoosePlanPage', 'BuyPlanSummaryPage', 'BuyEmailPage'];

test.each<[Page[], number]>([
  [toEmail, 1 / 10],
  [[...toEmail, 'BuyPasswordPage', 'BuySwitchingPage', 'BuyCurrentNumberPage'], 4 / 11],
])('the way is measured by the pages that the customer has passed: %s', (pages, progress) => {
  expect(flowProgress(pages.map((page) => ({ params: paramsOf(page) })))).toBeCloseTo(progress);
});

test('a payment that takes a page less makes the way shorter', () => {
  // The spread keeps the page's own `index` and replaces only `total`. A negative total is legal:
  // it takes one step off the denominator.
  const params = { ...paramsOf('PaymentMethodPage'), total: -1 };
  expect(flowProgress([{ params: paramsOf('WelcomeCarouselPage') }, { params }])).toBeCloseTo(2 / 9);
});

// With three texts, the last two are joined by a line break and lose only the final full stop. The
// hint repeats the details until more than one text follows the first.
test.each([
  [[], ['', '', '']],
  [['$10 off.'], ['$10 off.', '', '']],
  [
    ['$10 off.', 'Then $40.'],
    ['$10 off.', 'Then $40', 'Then $40'],
  ],
  [
    ['$10 off.', 'For you.', 'Then $40.'],
    ['$10 off.', 'For you.\nThen $40', 'Expand for full details'],
  ],
])('promotions %j', (texts, lines) => {
  const { first, details, hint } = promotionLines(texts);
  expect([first, details, hint]).toEqual(lines);
});
