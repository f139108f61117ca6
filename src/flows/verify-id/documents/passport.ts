/*
 * Describes the Australian passport as data for the shared pages: document number, names, date of
 * birth and review. Nothing here depends on earlier entries, so the builders ignore the form and
 * name fixed pictures. FieldsPage shows the picture above the fields, applies each `isGood` to the
 * trimmed text and moves on by `next` once all fields pass.
 */
import { AppConfig } from '../../../base/AppConfig';
import { GreenIdSourceGroupEnum } from '../../../base/AppEnums';
import { AppTexts } from '../../../base/AppTexts';
import { BackgroundPositionEnum } from '../../../ui/background/positions';
import { birthField } from '../form/birthField';
import type { DocumentForm } from '../form/DocumentForm';
import { nameFields } from '../form/nameFields';

/** The Australian passport. */
export const passport: DocumentForm<'australianPassport'> = {
  navTitle: AppTexts.AP_NavTitle,
  group: GreenIdSourceGroupEnum.PASSPORT,
  form: 'australianPassport',
  setter: 'setAustralianPassport',
  pages: {
    // The mask has nine places, two ahead of the seven digits. The check is needed besides it,
    // because the number may also have just one character in front.
    DocumentNumberPage: () => ({
      title: AppTexts.APDN_Title,
      subtitle: AppTexts.APDN_Subtitle,
      buttonLabel: AppTexts.APDN_NextButton,
      picture: 'passport_document_number',
      backgroundPosition: BackgroundPositionEnum.LIST,
      fields: [
        {
          name: 'documentNumber',
          mask: `%o%c${'%d'.repeat(7)}`,
          label: AppTexts.APDN_Placeholder,
          emptyMessage: AppTexts.APDN_EmptyMessage,
          invalidMessage: AppTexts.APDN_InvalidMessage,
          // One or two characters that aren't digits, then exactly seven digits: "P1234567" and
          // "PA1234567" pass. "P12345678" is as long as the second but has eight digits, and
          // "PA123456" has six, so length alone wouldn't tell them apart.
          isGood: (text) => /^\D{1,2}\d{7}$/.test(text),
        },
      ],
      next: 'NamePage',
    }),
    // One mask, as long as the app's limit for names, serves all three fields; the texts follow in
    // the order first, middle, last.
    NamePage: () => ({
      testID: 'buy-firstname-page',
      title: AppTexts.APNP_Title,
      subtitle: AppTexts.APNP_Subtitle,
      buttonLabel: AppTexts.APNP_NextButton,
      picture: 'passport_name',
      fields: nameFields(
        '%g'.repeat(AppConfig.constants.nameInputMaxLength),
        {
          placeholder: AppTexts.APNPFN_Placeholder,
          emptyMessage: AppTexts.APNPFN_EmptyMessage,
          invalidMessage: AppTexts.APNPFN_InvalidMessage,
        },
        {
          label: AppTexts.APNPMN_Label,
          placeholder: AppTexts.APNPMN_Placeholder,
          emptyMessage: AppTexts.APNPMN_EmptyMessage,
          invalidMessage: AppTexts.APNPMN_InvalidMessage,
        },
        {
          placeholder: AppTexts.APNPLN_Placeholder,
          emptyMessage: AppTexts.APNPLN_EmptyMessage,
          invalidMessage: AppTexts.APNPLN_InvalidMessage,
        },
      ),
      next: 'DOBPage',
    }),
    // Unlike the other documents with a birth date, this one passes no message for a valid date.
    DOBPage: () => ({
      title: AppTexts.APDOB_Title,
      subtitle: AppTexts.APDOB_Subtitle,
      buttonLabel: AppTexts.APDOB_NextButton,
      picture: 'passport_dob',
      fields: [
        birthField({
          label: AppTexts.APDOB_Label,
          placeholder: AppTexts.APDOB_Placeholder,
          invalidMessage: AppTexts.APDOB_InvalidMessage,
          emptyMessage: AppTexts.APDOB_EmptyMessage,
        }),
      ],
      next: 'ReviewPage',
    }),
  },
  review: {
    title: AppTexts.APRP_Title,
    subtitle: AppTexts.APRP_Subtitle,
    buttonLabel: AppTexts.APRP_NextButton,
    // Labels and order of the review. The document type is fixed text, and "Edit" starts again at
    // the number, the first page with fields.
    rows: ({ documentNumber, firstName, middleName, lastName, dateOfBirth }) => [
      ['ID type', 'Australian Passport'],
      ['Document number', documentNumber],
      ['First name', firstName],
      ['Middle name', middleName],
      ['Last name', lastName],
      ['Date of birth', dateOfBirth],
    ],
    edit: 'DocumentNumberPage',
  },
};
