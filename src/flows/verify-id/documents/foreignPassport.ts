/*
 * Describes the foreign passport as data for the shared pages: number, then names, then date of
 * birth, then review. FieldsPage looks up the entry for the current route, checks each text with
 * its `isGood`, keeps the texts and follows `next`. The country isn't among the fields, since
 * DocumentDetailsPage adds it as a choice of its own. No entry reads the form, so the pages are
 * the same whatever was entered.
 */
import { AppConfig } from '../../../base/AppConfig';
import { GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { birthField } from '../form/birthField';
import type { DocumentForm } from '../form/DocumentForm';
import { nameFields } from '../form/nameFields';

/**
 * Used for both the mask and the check, so that the field can't offer more places than the check
 * accepts.
 */
const LENGTH = 14;
const testID = 'driverslicence-licencenumber-input';

/** The passport of another country. They all look different, so no page shows where to look. */
export const foreignPassport: DocumentForm<'foreignPassport'> = {
  navTitle: AppTexts.FP_NavTitle,
  group: GreenIdSourceGroupEnum.VISA,
  form: 'foreignPassport',
  setter: 'setForeignPassport',
  pages: {
    // The route must stay the one under which DocumentDetailsPage is shown, or the number would be
    // asked for without its country.
    DocumentDetailsPage: () => ({
      title: AppTexts.FPDD_Title,
      subtitle: AppTexts.FPDD_Subtitle,
      buttonLabel: AppTexts.FPDD_NextButton,
      fields: [
        {
          name: 'documentNumber',
          takesFocus: false, // the country comes first
          mask: '%c'.repeat(LENGTH),
          placeholder: AppTexts.FPDDDN_Placeholder,
          emptyMessage: AppTexts.FPDDDN_EmptyMessage,
          invalidMessage: AppTexts.FPDDDN_InvalidMessage,
          // Only the length is checked, as the form of the number differs by country:
          // "AB345678901234" has 14 characters and passes, an empty text doesn't.
          isGood: ({ length }) => length > 0 && length <= LENGTH,
        },
      ],
      next: 'NamePage',
    }),
    // The three groups of texts belong to the first, middle and last name, in this order.
    NamePage: () => ({
      testID: 'buy-firstname-page',
      title: AppTexts.DLNP_Title,
      subtitle: AppTexts.APNP_Subtitle,
      buttonLabel: AppTexts.DLNP_NextButton,
      fields: nameFields(
        '%s'.repeat(AppConfig.constants.nameInputMaxLength),
        {
          testID,
          placeholder: AppTexts.FPNPFN_Placeholder,
          emptyMessage: AppTexts.FPNPFN_EmptyMessage,
          invalidMessage: AppTexts.FPNPFN_InvalidMessage,
        },
        {
          testID,
          label: AppTexts.FPNPMN_Label,
          placeholder: AppTexts.FPNPMN_Placeholder,
          emptyMessage: AppTexts.FPNPMN_EmptyMessage,
          invalidMessage: AppTexts.FPNPMN_InvalidMessage,
        },
        {
          testID,
          placeholder: AppTexts.FPNPLN_Placeholder,
          emptyMessage: AppTexts.FPNPLN_EmptyMessage,
          invalidMessage: AppTexts.FPNPLN_InvalidMessage,
        },
      ),
      next: 'DOBPage',
    }),
    DOBPage: () => ({
      title: AppTexts.FPDOB_Title,
      subtitle: AppTexts.FPDOB_Subtitle,
      buttonLabel: AppTexts.DLDOBP_NextButton,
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
    title: AppTexts.APRP_Title,
    subtitle: AppTexts.APRP_Subtitle,
    buttonLabel: AppTexts.APRP_NextButton,
    // The country appears as the value that DocumentDetailsPage kept, which is the key of the list
    // entry and not the name shown there.
    rows: ({ countryOfIssue, documentNumber, firstName, middleName, lastName, dateOfBirth }) => [
      ['ID type', 'Foreign Passport'],
      ['Country of issue', countryOfIssue],
      ['Document number', documentNumber],
      ['First name', firstName],
      ['Middle name', middleName],
      ['Last name', lastName],
      ['Date of birth', dateOfBirth],
    ],
    edit: 'DocumentDetailsPage',
  },
};
