import { AppConfig } from '../../../base/AppConfig';
import { RouteNames } from '../../../base/RouteNames';
import { fillText } from '../../../models/formatters/fillText';
import * as attribution from '../../../native/attribution';

/** A link to the plan summary that brings the friend's code along. Without the app it leads to the website. */
export async function makeReferralLink(referralCode?: string) {
  const website = `${AppConfig.constants.tarvelWebsite}/purpose/join-tarvel`;
  const content = await attribution.createContent('branchBuo');
  const link = await content.createShortLink(
    {},
    {
      tarvel_app_screen_name: RouteNames.BuyPlanSummaryPage,
      tarvel_app_custom_data: JSON.stringify({ planId: 1, code: referralCode || undefined }),
      $desktop_url: website,
      $android_url: website,
      $ios_url: website,
    },
  );
  content.release();
  return link;
}

type Values = { price: string | null; referralCode?: string };

/** Share sheets take one text, so the link stands at its end. It is sent alone when the text would have a gap. */
export function shareMessage(template: string, values: Values, link: string) {
  if (!values.price || !values.referralCode) return link;
  const message = fillText(template, values);
  return /(^|\s)$/.test(message) ? message + link : `${message} ${link}`;
}
