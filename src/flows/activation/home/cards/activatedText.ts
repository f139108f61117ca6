/*
 * Fills the text for a working service with the number and the renewal date, or cuts the part
 * about the renewal out.
 */
import type { DateTime } from 'luxon';
import type { OrderTypeEnum } from '../../../../base/AppEnums';
import { AppTexts } from '../../../../base/AppTexts';
import { formatDate } from '../../../../models/formatters/dates';
import { FormatMobile } from '../../../../models/formatters/FormatMobile';
import { fillText } from '../../../../models/formatters/fillText';

/**
 * Matches the renewal as the tail of a sentence or as a sentence of its own, through to the end of
 * the text. It relies on this exact wording, so the texts and the pattern must change together.
 */
const renewal = /( and will|\s+Your subscription will) automatically renew on .*$/;

/** Greets a working service. While its renewal isn't known, nothing is said of that. */
export function activatedText(orderType: OrderTypeEnum, msisdn: string | null, nextRenewal: DateTime | null) {
  const text = AppTexts.THPPN_A_Text[orderType];
  const date = nextRenewal && formatDate(nextRenewal, 'dd/MM/yyyy');
  return fillText(date ? text : text.replace(renewal, ''), { msisdn: FormatMobile(msisdn), date });
}
