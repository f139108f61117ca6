/*
 * Describes the driver licence as data for the shared pages: licence number, card number, names,
 * date of birth and review. Each page is built from the form, whose state selects the guide
 * picture and, for the card number, also the side and length. The state therefore has to be chosen
 * before these pages open, which ChooseStatePage sees to. FieldsPage runs the checks and follows
 * `next` from page to page.
 */
import { GreenIdLicenceNumberSizeEnum, GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';
import { birthField } from '../form/birthField';
import type { DocumentForm } from '../form/DocumentForm';
import { guidePicture } from '../form/guidePicture';
import { nameFields } from '../form/nameFields';

/**
 * Bounds of the licence number, the same for every state, unlike those of the card number.
 */
const { MIN, MAX } = GreenIdLicenceNumberSizeEnum;
const testID = 'driverslicence-licencenumber-input';

/** By state: on which side the card number is, and how many characters it has. */
const cardNumbers: Record<string, { side: 'front' | 'back'; min: number; max: number }> = {
  ACT: { side: 'front', min: 10, max: 10 },
  NSW: { side: 'front', min: 10, max: 10 },
  NT: { side: 'back', min: 6, max: 8 },
  QLD: { side: 'front', min: 10, max: 10 },
  SA: { side: 'back', min: 9, max: 9 },
  TAS: { side: 'front', min: 9, max: 9 },
  VIC: { side: 'back', min: 8, max: 8 },
  WA: { side: 'back', min: 8, max: 10 },
};
/**
 * Stands in for a state that the table lacks. It spans the whole table, from the 6 characters of
 * NT to the 10 of several others, so that no length valid somewhere is refused.
 */
const ofAnyState = { side: 'front', min: 6, max: 10 };

/** The driver licence of a state or territory. */
export const licence: DocumentForm<'driversLicence'> = {
  navTitle: AppTexts.DL_NavTitle,
  group: GreenIdSourceGroupEnum.LICENCE,
  form: 'driversLicence',
  setter: 'setDriversLicence',
  pages: {
    // Mask, placeholder and check share MAX, so the field shows as many places as it accepts. The
    // picture goes by state: NSW asks for "NSW_licence_number".
    LicenceNumberPage: ({ state }) => ({
      title: AppTexts.DLLDP_Title,
      subtitle: AppTexts.DLLDP_Subtitle,
      buttonLabel: AppTexts.DLLDP_NextButton,
      picture: guidePicture(`${state}_licence_number`),
      fields: [
        {
          name: 'licenceNumber',
          testID,
          mask: '%c'.repeat(MAX),
          label: AppTexts.DLLDP_Placeholder,
          placeholder: 'X'.repeat(MAX),
          showPlaceholder: true,
          emptyMessage: AppTexts.DLLDP_EmptyMessage,
          invalidMessage: AppTexts.DLLDP_InvalidMessage,
          // Counts characters and doesn't look at what they are.
          isGood: ({ length }) => length >= MIN && length <= MAX,
        },
      ],
      next: 'CardNumberPage',
    }),
    // For NT the subtitle is filled with "back", mask and placeholder get 8 places, and 6 to 8
    // characters pass: "123456" is accepted, "12345" refused. For VIC the length must be exactly
    // 8.
    CardNumberPage({ state }) {
      const { side, min, max } = cardNumbers[state] ?? ofAnyState;
      return {
        title: AppTexts.DLCNP_Title,
        subtitle: fillText(AppTexts.DLCNP_Subtitle, { side }),
        buttonLabel: AppTexts.DLCNP_NextButton,
        picture: guidePicture(`${state}_card_number`),
        fields: [
          {
            name: 'cardNumber',
            testID,
            mask: '%c'.repeat(max),
            label: AppTexts.DLCNP_Placeholder,
            placeholder: 'X'.repeat(max),
            emptyMessage: AppTexts.DLCNP_EmptyMessage,
            invalidMessage: AppTexts.DLCNP_InvalidMessage,
            // Letters count like digits, which lets "P2045678" through for VIC.
            isGood: ({ length }) => length >= min && length <= max,
          },
        ],
        next: 'NamePage',
      };
    },
    // The 20 places apply to all three names. Their texts follow in the order first, middle, last;
    // a middle name may stay empty, as the tests expect.
    NamePage: ({ state }) => ({
      title: AppTexts.DLNP_Title,
      subtitle: AppTexts.DLNP_Subtitle,
      buttonLabel: AppTexts.DLNP_NextButton,
      picture: guidePicture(`${state}_name`),
      fields: nameFields(
        '%s'.repeat(20),
        {
          testID,
          label: AppTexts.DLFNP_Label,
          placeholder: AppTexts.DLFNP_Placeholder,
          emptyMessage: AppTexts.DLFNP_EmptyMessage,
          invalidMessage: AppTexts.DLFNP_InvalidMessage,
        },
        {
          testID,
          label: AppTexts.DLMNP_Label,
          placeholder: AppTexts.DLMNP_Placeholder,
          emptyMessage: AppTexts.DLMNP_EmptyMessage,
          invalidMessage: AppTexts.DLMNP_InvalidMessage,
        },
        {
          testID,
          placeholder: AppTexts.DLLNP_Placeholder,
          emptyMessage: AppTexts.DLLNP_EmptyMessage,
          invalidMessage: AppTexts.DLLNP_InvalidMessage,
        },
      ),
      next: 'DOBPage',
    }),
    // Only the picture depends on the state here; the rule for the date comes from birthField.
    DOBPage: ({ state }) => ({
      title: AppTexts.DLDOBP_Title,
      subtitle: AppTexts.DLDOBP_Subtitle,
      buttonLabel: AppTexts.DLDOBP_NextButton,
      picture: guidePicture(`${state}_dob`),
      fields: [
        birthField({
          label: AppTexts.BDP_Label,
          placeholder: AppTexts.BDP_Placeholder,
          validMessage: AppTexts.BDP_ValidMessage,
          invalidMessage: AppTexts.BDP_InvalidMessage,
          emptyMessage: AppTexts.ID_EmptyMessage,
        }),
      ],
      next: 'ReviewPage',
    }),
  },
  review: {
    title: AppTexts.DLRP_Title,
    subtitle: AppTexts.DLRP_Subtitle,
    buttonLabel: AppTexts.DLRP_NextButton,
    // The state becomes part of the first value, as in "VIC Driver's Licence". "Edit" goes back to
    // the choice of state, because the pictures and the card number's length hang on it.
    rows: ({ state, licenceNumber, cardNumber, firstName, middleName, lastName, dateOfBirth }) => [
      ['ID type', `${state} Driver's Licence`],
      ['Licence number', licenceNumber],
      ['Card number', cardNumber],
      ['First name', firstName],
      ['Middle name', middleName],
      ['Last name', lastName],
      ['Date of birth', dateOfBirth],
    ],
    edit: 'ChooseStatePage',
  },
};
