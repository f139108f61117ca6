/*
 * Describes the Medicare card as data for the shared pages: number and expiry on one page, name
 * and reference number on the next, then review. The card type in the form decides how the expiry
 * is written, and the field's mask and its check both take that from `expiryOf`, so they can't
 * disagree. There is no page for a date of birth.
 */
import type { DateTime } from 'luxon';
import { GreenIdMedicareCardTypeEnum, GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { parseDate } from '../../../models/formatters/dates';
import type { DocumentForm } from '../form/DocumentForm';
import { guidePicture } from '../form/guidePicture';

/** Green cards show the month in which they expire, the others the day. */
const ofMonth = {
  mask: '%M%M/%Y%Y%Y%Y',
  placeholder: AppTexts.MCCDPCE_Green_Placeholder,
  format: 'MM/yyyy',
  unit: 'month',
} as const;
/**
 * The unit has to fit the format, since it says how far past the parsed date the card still holds.
 */
const ofDay = {
  mask: '%D%D/%M%M/%Y%Y',
  placeholder: AppTexts.MCCDPCE_Placeholder,
  format: 'dd/MM/yy',
  unit: 'day',
} as const;
/**
 * Any type other than green, even one not chosen yet, gets the full date.
 */
export const expiryOf = (cardType: string) => (cardType === GreenIdMedicareCardTypeEnum.Green ? ofMonth : ofDay);

/** A card holds through the last day that it shows. */
function isCurrent(cardExpiry: string, cardType: string, now: DateTime) {
  // At 23:30 on 28 February 2027 a green "02/2027" still passes, because the month ends half an
  // hour later, while "01/2027" is over. Text in the other card's format or a day that doesn't
  // exist, such as "31/02/28", doesn't parse and is refused.
  const { format, unit } = expiryOf(cardType);
  const date = parseDate(cardExpiry, format);
  return date.isValid && date.endOf(unit) >= now;
}

/** Lets the longest placeholder fit on a small phone. */
const textSize = 20;

export const medicare: DocumentForm<'medicareCard'> = {
  navTitle: AppTexts.MC_NavTitle,
  group: GreenIdSourceGroupEnum.MEDICARE,
  form: 'medicareCard',
  setter: 'setMedicareCard',
  pages: {
    CardNumberPage({ cardType }) {
      const { mask, placeholder } = expiryOf(cardType);
      return {
        title: AppTexts.MCCDP_Title,
        subtitle: AppTexts.MCCDP_Subtitle,
        buttonLabel: AppTexts.MCCDP_NextButton,
        picture: guidePicture(`Medicare_${cardType}_number`),
        fields: [
          {
            name: 'cardNumber',
            textSize,
            mask: '%d'.repeat(10),
            placeholder: AppTexts.MCCDPCN_Placeholder,
            emptyMessage: AppTexts.MCCDPCN_EmptyMessage,
            invalidMessage: AppTexts.MCCDPCN_InvalidMessage,
            // Nine digits are refused; the mask offers ten places.
            isGood: (text) => text.length >= 10,
          },
          {
            name: 'cardExpiry',
            textSize,
            mask,
            placeholder,
            emptyMessage: AppTexts.MCCDPCE_EmptyMessage,
            invalidMessage: AppTexts.MCCDPCE_InvalidMessage,
            // The time comes from the caller, which lets the tests fix it.
            isGood: (text, form, now) => isCurrent(text, form.cardType, now),
          },
        ],
        next: 'NamePage',
      };
    },
    NamePage: ({ cardType }) => ({
      title: AppTexts.MCN_Title,
      subtitle: AppTexts.MCN_Subtitle,
      buttonLabel: AppTexts.MCN_NextButton,
      picture: guidePicture(`Medicare_${cardType}_name`),
      fields: [
        {
          name: 'nameOnCard',
          textSize,
          mask: '%g'.repeat(27),
          placeholder: AppTexts.MCNN_Placeholder,
          emptyMessage: AppTexts.MCNN_EmptyMessage,
          invalidMessage: AppTexts.MCNN_InvalidMessage,
          // FieldsPage trims the text first, so blanks alone count as empty.
          isGood: (text) => text !== '',
        },
        {
          name: 'referenceNumber',
          textSize,
          mask: '%n',
          placeholder: AppTexts.MCNRN_Placeholder,
          emptyMessage: AppTexts.MCNRN_EmptyMessage,
          invalidMessage: AppTexts.MCNRN_InvalidMessage,
          // Exactly one digit: "1" passes, "-" and an empty text don't.
          isGood: (text) => /^\d$/.test(text),
        },
      ],
      next: 'ReviewPage',
    }),
  },
  review: {
    title: AppTexts.DLRP_Title,
    subtitle: AppTexts.DLRP_Subtitle,
    buttonLabel: AppTexts.DLRP_NextButton,
    // The expiry is shown as it was typed, so its look varies with the card type.
    rows: ({ cardType, cardNumber, cardExpiry, nameOnCard, referenceNumber }) => [
      ['ID type', `${cardType} Medicare Card`],
      ['Card number', cardNumber],
      ['Card expiry', cardExpiry],
      ['Your name', nameOnCard],
      ['Your reference number', referenceNumber],
    ],
    edit: 'ChooseCardPage',
  },
};
