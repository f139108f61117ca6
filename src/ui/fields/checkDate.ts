import { DateTime } from 'luxon';
import { AppTexts } from '../../base/AppTexts';
import { parseDate } from '../../models/formatters/dates';

export type DateLimits = {
  minimumDate?: DateTime | null;
  maximumDate?: DateTime | null;
  emptyMessage?: string | null;
  /** For a date that the calendar doesn't have. */
  invalidMessage?: string | null;
};

const FULL_LENGTH = 10;

/** Checks a typed date, "DD/MM/YYYY", and gives the message of the first check that it fails. */
export function checkDate(text: string, { minimumDate, maximumDate, emptyMessage, invalidMessage }: DateLimits) {
  const date = parseDate(text, 'dd/MM/yyyy');
  const checks = [
    { fails: !text, message: emptyMessage },
    { fails: text.length < FULL_LENGTH, message: AppTexts.ID_InvalidFormat },
    { fails: !date.isValid, message: invalidMessage },
    { fails: date > DateTime.now(), message: AppTexts.ID_FutureMessage },
    { fails: minimumDate && date < minimumDate, message: AppTexts.ID_MinMessage },
    { fails: maximumDate && date > maximumDate, message: AppTexts.ID_MaxMessage },
  ];
  const failed = checks.find(({ fails }) => fails);
  return { isValid: !failed, message: failed ? failed.message : invalidMessage };
}
