/*
 * Checks how inputFields names and fills the values for a licence, a Medicare card, a foreign
 * passport and a photo. Each row gives a form, its group and the expected values by field name.
 */
import { GreenIdFieldGroupEnum as Group } from '../../base/AppEnums';
import { emptyForms } from './forms';
import { inputFields } from './inputFields';

const { driversLicence, medicareCard, foreignPassport, manualUpload } = emptyForms;

it.each<[string, { sourceId: string }, Group, Record<string, string>]>([
  [
    'a licence of New South Wales',
    { ...driversLicence, sourceId: 'nswregodvs', licenceNumber: '12345', lastName: 'Lee' } as never,
    Group.LICENCE,
    { greenid_nswregodvs_number: '12345', greenid_nswregodvs_surname: 'Lee', greenid_nswregodvs_tandc: 'checked' },
  ],
  [
    'a Medicare card without consent, and a field that nobody knows',
    { ...medicareCard, cardNumber: '2222', referenceNumber: '1', consentAgreed: false } as never,
    Group.MEDICARE,
    {
      greenid_medicaredvs_number: '2222',
      greenid_medicaredvs_individualReferenceNumber: '1',
      greenid_medicaredvs_shoeSize: '',
      greenid_medicaredvs_tandc: '',
    },
  ],
  [
    'a foreign passport',
    { ...foreignPassport, documentNumber: 'N1', countryOfIssue: 'C3' } as never,
    Group.VISA,
    { greenid_visadvs_passport_number: 'N1', greenid_visadvs_country_of_issue: 'C3' },
  ],
  ['a photo', { ...manualUpload, fileName: 'a.jpg' } as never, Group.MANUAL, { greenid_docupload_filename: 'a.jpg' }],
])('fills the fields for %s', (_, form, group, expected) => {
  // The expected names double as the list of fields asked for. For greenid_nswregodvs_number the
  // source's prefix is cut off, number is looked up within the group, and the licence number 12345
  // comes back. shoeSize has no form field and must come back empty, not be left out.
  const fields = Object.keys(expected).map((name) => ({ name }));
  expect(Object.fromEntries(inputFields(form, group, fields).map(({ name, value }) => [name, value]))).toEqual(
    expected,
  );
});
