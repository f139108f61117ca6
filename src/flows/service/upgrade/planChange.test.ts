/*
 * Checks the closing text of a plan change and the icon chosen for an extra, with the clock held
 * still.
 */
import { DateTime } from 'luxon';
import { changedText, iconOfExtra } from './planChange';

const inDays = (days: number) => DateTime.local(2026, 3, 5).plus({ days });
// The clock stands at noon on the day inDays counts from, so 0 days means today. Luxon counts
// months from 1 and Date from 0, hence 3 there and 2 here for the same month.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 2, 5, 12) }));
afterEach(() => jest.useRealTimers());

test.each<[isDowngrade: boolean, days: number | null, text: string]>([
  [false, 3, 'your new subscription will renew in 3 days time on <b>08 March 2026.</b>'],
  [false, 0, 'your new subscription will renew today, <b>05 March 2026.</b>'],
  [false, null, 'Enjoy your new plan starting today.'],
  [true, 1, 'when your subscription renews in 1 day time on <b>06 March 2026.</b>'],
  [true, null, 'at the start of your next billing cycle'],
])('downgrade %s, renewal in %s days', (isDowngrade, days, text) => {
  expect(changedText(isDowngrade, days === null ? null : inDays(days))).toContain(text);
});

// The first text holds both "calls" and "data" and gets the phone, because calls is tried first.
// The last holds none of the words and falls back to the default.
test.each([
  ['Unlimited calls and data', 'phone'],
  ['More data from today', 'databanking'],
  ['Unlimited texts', 'comment'],
  ['One more tree', 'tarvel'],
])('"%s" has the glyph %s', (text, icon) => expect(iconOfExtra(text)).toBe(icon));
