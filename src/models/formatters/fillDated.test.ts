/*
 * Runs the app's real texts through `fillDated`, with a date and without one. A change to the
 * wording around a date in `AppTexts` can therefore fail here, when `datePhrase` no longer cuts it
 * out cleanly.
 */
import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { fillDated } from './fillDated';

test.each([
  [
    AppTexts.IDDSP_LaterOption,
    'added on 7 Mar, when your subscription renews.',
    'added when your subscription renews.',
  ],
  [AppTexts.IDDPSP_TotalSection_later, 'Your monthly total from 7 Mar', 'Your monthly total'],
  [AppTexts.IDDPSP_NowNote, 'Therefore, from 7 Mar, your subscription', '<b>Therefore your subscription'],
  [AppTexts.IDDPSP_SubmitButton_promo_later, '$5/mth from 7 Mar', '$5/mth'],
  [AppTexts.IDDPPP_Subtitle_schedule, 'to your subscription on <b>7 Mar</b>', 'to your subscription'],
  [AppTexts.IDDRMP_Subtitle, 'selected countries from <b>7 Mar</b>', 'selected countries'],
  [AppTexts.CPCP_Note, 'renewal on 7 Mar.</b> Contact', 'renewal.</b> Contact'],
  [AppTexts.CPLSP_SummaryFooter, 'your next renewal on 7 Mar', 'your next renewal'],
  [AppTexts.THPPN_A_Text.PORT_NUMBER, 'automatically renew on <b>7 Mar</b>', 'automatically renew'],
  [AppTexts.THPPN_A_Text.NEW_NUMBER, 'automatically renew on <b>7 Mar</b>.', 'automatically renew.'],
  [AppTexts.CCSPP_Subtitle, 'automatically renew on <b>7 Mar</b>.', 'automatically renew.'],
])('"%s" is a sentence with and without the date', (text, withDate, without) => {
  // Shows up in the "$5/mth" row; Mustache ignores values that a text has no place for.
  const price = 5;
  expect(fillDated(text, DateTime.local(2025, 3, 7), 'd MMM', { price })).toContain(withDate);
  const undated = fillDated(text, null, 'd MMM', { price });
  expect(undated).toContain(without);
  // Catches a leading word left behind, as in "your next renewal on." where the check above would
  // still pass.
  expect(undated).not.toMatch(/ (on|from)\b ?(<|\.|,|$)/);
});
