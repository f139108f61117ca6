// Values that travel to or from the back end are its exact words.

export { EsimRoutes } from '../native/esim/types';

export enum OrderTypeEnum {
  NEW_NUMBER = 'NEW_NUMBER',
  PORT_NUMBER = 'PORT_NUMBER',
}

/** The plan with the previous provider. What travels is the name of the number. */
export enum PlanTypeEnum {
  PREPAID = 0,
  POSTPAID = 1,
}

export enum SIMTypeEnum {
  ESIM = 'ESIM',
  PLASTIC = 'PHYSICAL',
}

export enum SIMChannelEnum {
  /** Bought in a shop. */
  RETAIL = 'RETAIL',
  NON_RETAIL = 'NON_RETAIL',
}

/** How the installation of an eSIM ended. */
export enum ESIMStatusEnum {
  SUCCESS = 'success',
  FAILED = 'failed',
}

/** How far the replacement of a SIM by an eSIM has come; a physical SIM has to come out of the phone. */
export enum ESIMReplacementStatusEnum {
  SETUP_NO_REMOVAL = 'setup_no_removal',
  SETUP_WITH_REMOVAL = 'setup_with_removal',
  SETUP_WITH_REMOVAL_DONE = 'setup_with_removal_done',
}

export enum ESIMAllocateTypeEnum {
  SWAP = 'sim-swap',
  PRE_ACTIVATION = 'pre-activation',
}

/** From which kind of SIM to which. */
export enum SWAPTypeEnum {
  ESIM2ESIM = 'esim_esim',
  ESIM2PLASTIC = 'esim_physical',
  PLASTIC2PLASTIC = 'physical_physical',
  PLASTIC2ESIM = 'physical_esim',
  /** Before activation: the customer ordered an eSIM and wants a card after all. */
  ESIM2PLASTIC_CHANGEMIND = 'esim_physical_change_mind',
}

/** The states of a page that confirms something and then does it. */
export enum ProcessingPageStateEnum {
  CONFIRM = 0,
  LOADING = 1,
  SUCCESS = 2,
  FAILURE = 3,
}

export enum GreenIdVerificationStatusEnum {
  NOT_STARTED = 'NOT_STARTED',
  IN_PROGRESS = 'IN_PROGRESS',
  PENDING = 'PENDING',
  VERIFIED = 'VERIFIED',
  VERIFIED_ADMIN = 'VERIFIED_ADMIN',
  VERIFIED_WITH_CHANGES = 'VERIFIED_WITH_CHANGES',
  REJECTED = 'REJECTED',
  LOCKED_OUT = 'LOCKED_OUT',
}

/** The kinds of identity document; `VISA` is a foreign passport, `MANUAL` a photo for review by staff. */
export enum GreenIdSourceGroupEnum {
  LICENCE = 'licence',
  MEDICARE = 'medicare',
  PASSPORT = 'passport',
  VISA = 'visa',
  MANUAL = 'manual',
}

export const GreenIdFieldGroupEnum = GreenIdSourceGroupEnum;
export type GreenIdFieldGroupEnum = GreenIdSourceGroupEnum;

export enum GreenIdSourceIdEnum {
  /** Stands for all licences: it carries their common attempts. */
  REGODVS = 'regodvs',
  ACTREGODVS = 'actregodvs',
  NSWREGODVS = 'nswregodvs',
  NTREGODVS = 'ntregodvs',
  QLDREGODVS = 'qldregodvs',
  SAREGODVS = 'saregodvs',
  TASREGODVS = 'tasregodvs',
  VICREGODVS = 'vicregodvs',
  WAREGODVS = 'waregodvs',
  MEDICAREDVS = 'medicaredvs',
  PASSPORTDVS = 'passportdvs',
  VISADVS = 'visadvs',
  MANUAL = 'docupload',
}

export enum GreenIdLicenceStatesEnum {
  ACT = 'ACT',
  NSW = 'NSW',
  NT = 'NT',
  QLD = 'QLD',
  SA = 'SA',
  TAS = 'TAS',
  VIC = 'VIC',
  WA = 'WA',
}

export enum GreenIdLicenceNumberSizeEnum {
  MIN = 1,
  MAX = 10,
}

export enum GreenIdMedicareCardTypeEnum {
  Green = 'Green',
  Blue = 'Blue',
  Yellow = 'Yellow',
}

export enum GreenIdMedicareCardTypeNameEnum {
  Green = 'Green Medicare Card',
  Blue = 'Blue Medicare Card',
  Yellow = 'Yellow Medicare Card',
}

export enum GreenIdMedicareCardTypeInfoEnum {
  Green = 'Australian resident',
  Blue = 'Interim card',
  Yellow = 'Reciprocal health care',
}

export enum GreenIdSaveCheckboxFieldEnum {
  tandc = 'tandc',
}

export enum GreenIdSaveFieldsEnum {
  CHECKED = 'checked',
  NOT_CHECKED = '',
}

const licenceParts = ['number', 'cardnumber', 'givenname', 'middlename', 'surname', 'dob', 'tandc'] as const;
const medicareParts = [
  'cardColour',
  'number',
  'expiry',
  'nameOnCard',
  'nameLine2',
  'nameLine3',
  'nameLine4',
  'dob',
  'individualReferenceNumber',
  'tandc',
] as const;
const passportParts = ['number', 'givenname', 'middlename', 'surname', 'dob', 'tandc'] as const;
const visaParts = [
  'passport_number',
  'country_of_issue',
  'givenname',
  'middlename',
  'surname',
  'dob',
  'tandc',
] as const;
const manualParts = ['type', 'filename', 'data', 'tandc'] as const;

const fieldNames = <Prefix extends string, Part extends string>(
  prefix: Prefix,
  sourceId: string,
  parts: readonly Part[],
) =>
  Object.fromEntries(parts.map((part) => [`${prefix}_${part}`, `greenid_${sourceId}_${part}`])) as Record<
    `${Prefix}_${Part}`,
    string
  >;

/** The names of all form fields that the identity service may ask for. */
export const GreenIdFieldEnum = {
  ...fieldNames('LICENCE_act', GreenIdSourceIdEnum.ACTREGODVS, licenceParts),
  ...fieldNames('LICENCE_nsw', GreenIdSourceIdEnum.NSWREGODVS, licenceParts),
  ...fieldNames('LICENCE_nt', GreenIdSourceIdEnum.NTREGODVS, licenceParts),
  ...fieldNames('LICENCE_qld', GreenIdSourceIdEnum.QLDREGODVS, licenceParts),
  ...fieldNames('LICENCE_sa', GreenIdSourceIdEnum.SAREGODVS, licenceParts),
  ...fieldNames('LICENCE_tas', GreenIdSourceIdEnum.TASREGODVS, licenceParts),
  ...fieldNames('LICENCE_vic', GreenIdSourceIdEnum.VICREGODVS, licenceParts),
  ...fieldNames('LICENCE_wa', GreenIdSourceIdEnum.WAREGODVS, licenceParts),
  ...fieldNames('MEDICARE', GreenIdSourceIdEnum.MEDICAREDVS, medicareParts),
  ...fieldNames('PASSPORT', GreenIdSourceIdEnum.PASSPORTDVS, passportParts),
  ...fieldNames('VISA', GreenIdSourceIdEnum.VISADVS, visaParts),
  ...fieldNames('MANUAL', GreenIdSourceIdEnum.MANUAL, manualParts),
};

/** From document group and field part to the entry of the form that fills it. Fields without an entry are saved empty. */
export const GreenIdFieldMapStateEnum = {
  licence_number: 'licenceNumber',
  licence_cardnumber: 'cardNumber',
  licence_givenname: 'firstName',
  licence_middlename: 'middleName',
  licence_surname: 'lastName',
  licence_dob: 'dateOfBirth',
  licence_tandc: 'consentAgreed',
  medicare_cardColour: 'cardType',
  medicare_number: 'cardNumber',
  medicare_expiry: 'cardExpiry',
  medicare_nameOnCard: 'nameOnCard',
  medicare_individualReferenceNumber: 'referenceNumber',
  medicare_tandc: 'consentAgreed',
  passport_number: 'documentNumber',
  passport_givenname: 'firstName',
  passport_middlename: 'middleName',
  passport_surname: 'lastName',
  passport_dob: 'dateOfBirth',
  passport_tandc: 'consentAgreed',
  visa_passport_number: 'documentNumber',
  visa_country_of_issue: 'countryOfIssue',
  visa_givenname: 'firstName',
  visa_middlename: 'middleName',
  visa_surname: 'lastName',
  visa_dob: 'dateOfBirth',
  visa_tandc: 'consentAgreed',
  manual_type: 'type',
  manual_filename: 'fileName',
  manual_data: 'data',
  manual_tandc: 'consentAgreed',
} as const satisfies Record<string, string> & Record<`${GreenIdFieldGroupEnum}_tandc`, string>;
