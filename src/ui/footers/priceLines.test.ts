/*
 * Checks the headline and the lines under it for combinations of promotions, forced price, extra
 * message and loading.
 */
import { type PriceOptions, priceLines } from './priceLines';

/**
 * The first text is expected nowhere in the results, and the second loses its full stop.
 */
const offer = { totalAmount: 25, promotionalText: ['An offer', '<b>Half price</b> for a year.', 'Then $25'] };
const plain = { totalAmount: 25 };

// The string "0" is truthy and gives $0, while the number 0 is falsy and falls back to the total,
// $25.
test.each<[PriceOptions, string, string[]]>([
  [{ data: plain }, '$25 / mth, renews each month.', []],
  [{ data: offer }, '$25 today', ['<b>Half price</b> for a year', 'Then $25']],
  [{ data: offer, hidePromotionalText: true }, '$25 / mth, renews each month.', []],
  [
    { data: offer, priceInfo: 'now', forcedMessage: 'One more thing' },
    '$25 now',
    ['<b>Half price</b> for a year', 'Then $25', 'One more thing'],
  ],
  [{ data: plain, forcedPrice: '0' }, '$0 / mth, renews each month.', []],
  [{ data: plain, forcedPrice: 0 }, '$25 / mth, renews each month.', []],
  [{ data: offer, isLoading: true, forcedMessage: 'One more thing' }, 'Updating...', []],
])('%j', (options, headline, lines) => {
  expect(priceLines(options)).toEqual({ headline, lines });
});
