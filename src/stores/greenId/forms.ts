import { GreenIdSourceIdEnum } from '../../base/AppEnums';

/** The identity documents' forms, as the pages fill them in. Dates are texts as the customer sees them. */
export const emptyForms = {
  driversLicence: {
    /** The licence source of the chosen state. */
    sourceId: '',
    state: '',
    licenceNumber: '',
    cardNumber: '',
    firstName: '',
    middleName: '',
    lastName: '',
    dateOfBirth: '',
    consentAgreed: true,
  },
  medicareCard: {
    sourceId: GreenIdSourceIdEnum.MEDICAREDVS as string,
    /** "Green", "Blue" or "Yellow". */
    cardType: '',
    cardNumber: '',
    cardExpiry: '',
    nameOnCard: '',
    referenceNumber: '',
    consentAgreed: true,
  },
  australianPassport: {
    sourceId: GreenIdSourceIdEnum.PASSPORTDVS as string,
    documentNumber: '',
    firstName: '',
    middleName: '',
    lastName: '',
    dateOfBirth: '',
    consentAgreed: true,
  },
  foreignPassport: {
    sourceId: GreenIdSourceIdEnum.VISADVS as string,
    countryOfIssue: '',
    documentNumber: '',
    firstName: '',
    middleName: '',
    lastName: '',
    dateOfBirth: '',
    consentAgreed: true,
  },
  manualUpload: {
    sourceId: GreenIdSourceIdEnum.MANUAL as string,
    uri: '',
    fileName: '',
    /** The photo, in Base64. */
    data: '',
    /** The kind of document in the photo. */
    type: '',
    consentAgreed: true,
  },
};

export type IdentityForms = typeof emptyForms;
export type FormName = keyof IdentityForms;

type Names = { firstName: string; lastName: string };
const hasNames = (form: object): form is Names => 'firstName' in form;

/** Forms that miss a name take both from the account. */
export function withNames(forms: IdentityForms, names: Names): IdentityForms {
  const fill = <Form extends object>(form: Form) =>
    hasNames(form) && !(form.firstName && form.lastName) ? { ...form, ...names } : form;
  return {
    ...forms,
    driversLicence: fill(forms.driversLicence),
    australianPassport: fill(forms.australianPassport),
    foreignPassport: fill(forms.foreignPassport),
  };
}
