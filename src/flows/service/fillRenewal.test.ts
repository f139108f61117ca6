/*
 * Runs three texts through fillRenewal, once with 5 March 2026 and once with null, and looks for a
 * piece of each result that shows the day filled in or left out.
 */
import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { fillRenewal } from './fillRenewal';

test.each([
  [AppTexts.PPMP_Subtitle, 'payment cycle, <b>05 March 2026</b>\n', 'payment cycle\n'],
  [AppTexts.PRMP_Subtitle, 'renew on <b>05 March 2026</b>.', 'automatically renew.'],
  [AppTexts.SCMP_Subtitle, 'cycle on <b>05 March 2026</b>. Once', 'payment cycle. Once'],
])('a renewal day that isn’t known is left out: %s', (text, known, unknown) => {
  expect(fillRenewal(text, DateTime.local(2026, 3, 5))).toContain(known);
  expect(fillRenewal(text, null)).toContain(unknown);
});
