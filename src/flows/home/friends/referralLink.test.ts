/*
 * Checks both halves of a referral: the message, which ends with the link or is nothing but the
 * link when a value is missing, and the link's parameters.
 */
import { AppTexts } from '../../../base/AppTexts';
import { makeReferralLink, shareMessage } from './referralLink';

// The first template ends with a line break, so the link follows directly; the second ends with a
// word, so one space is put between.
test.each([
  [
    AppTexts.RFP_ShareMessage,
    'receive $10 when you sign up using my unique code: \nADA-1. Simply go to\nhttps://t.example/1',
  ],
  ['Join with {{referralCode}}', 'Join with ADA-1 https://t.example/1'],
])('a message ends with the link', (template, expected) => {
  const message = shareMessage(template, { price: '$10', referralCode: 'ADA-1' }, 'https://t.example/1');
  expect(message.endsWith(expected)).toBe(true);
});

const known = { price: '$10', referralCode: 'ADA-1' };
test.each([
  ['an amount', AppTexts.RFP_ShareMessage, { ...known, price: '' }],
  ['a code', AppTexts.RFP_ShareMessage, { ...known, referralCode: '' }],
  ['a text', '', known],
])('a message is the link alone without %s', (_, template, values) => {
  expect(shareMessage(template, values, 'https://t.example/1')).toBe('https://t.example/1');
});

// JSON.stringify drops keys whose value is undefined, which is how an empty code disappears from
// the data.
test.each([
  ['ADA-1', '{"planId":1,"code":"ADA-1"}'],
  ['', '{"planId":1}'], // as an empty service has it
])('a link for the code %s opens the plan summary', async (code, data) => {
  // The base lets a relative link be parsed too; an absolute one ignores it.
  const { searchParams } = new URL(await makeReferralLink(code), 'https://app.example');
  expect(searchParams.get('tarvel_app_screen_name')).toBe('BuyPlanSummaryPage');
  expect(searchParams.get('tarvel_app_custom_data')).toBe(data);
  expect(searchParams.get('$ios_url')).toMatch(/\/purpose\/join-tarvel$/);
});
