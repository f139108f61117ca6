/*
 * Turns an account and its mobile number into captions with texts ready to show.
 */
import { AppTexts } from '../../../base/AppTexts';
import { formatDate, parseDate } from '../../../models/formatters/dates';
import { FormatMobile } from '../../../models/formatters/FormatMobile';
import type { Account } from '../../../models/SDKModels';

/** What nobody can change in the app, as captions with their values. */
export function personalDetails(account: Account, msisdn: string | null) {
  // '1990-05-17' becomes '17/05/1990'. A date that can't be parsed is shown as it came.
  const birthday = parseDate(account.dob ?? '');
  const details: [title: string, value: string | null][] = [
    [AppTexts.PP_AccountNumber, account.accountNumber],
    [AppTexts.PP_ServiceNumber, FormatMobile(msisdn)],
    [AppTexts.PP_FirstName, account.firstName],
    [AppTexts.PP_LastName, account.lastName],
    [AppTexts.PP_DOB, birthday.isValid ? formatDate(birthday, 'dd/MM/yyyy') : account.dob],
  ];
  // `||` instead of `??`, so that an empty text gives a dash, too.
  return details.map(([title, value]) => ({ title, value: value || '-' }));
}
