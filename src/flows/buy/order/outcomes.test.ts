/*
 * Checks the welcome text of a placed order against whole expected strings, line breaks and bold
 * tags included. One order has a delivery date and an email address, the other has neither, so
 * both the filled and the left-out parts of the text are covered.
 */
import { SIMChannelEnum, SIMTypeEnum } from '../../../base/AppEnums';
import { OnboardingDetails } from '../../../models/SDKModels';
import { placed } from './outcomes';

const { RETAIL, NON_RETAIL } = SIMChannelEnum;

test.each([
  [
    'a SIM in the post',
    { simType: SIMTypeEnum.PLASTIC, simChannel: NON_RETAIL, email: "o'brien@demo.example" },
    '24/12/2026',
    "Your tarvel SIM should be delivered by <b>24/12/2026</b>\n\nWe've sent a confirmation email to\n<b>o'brien@demo.example</b>\n\nCheck your account for next steps.",
  ],
  [
    'a SIM from a shop',
    { simType: SIMTypeEnum.PLASTIC, simChannel: RETAIL },
    null,
    "<b>You've set up your account and payment details.</b>\n\nThere's just a few more steps to go to activate your SIM.\n\n",
  ],
])('welcomes the buyer of %s', (_, order, deliveredBy, subtitle) => {
  expect(placed(OnboardingDetails.Construct(order), deliveredBy).subtitle).toBe(subtitle);
});
