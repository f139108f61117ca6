/*
 * Holds an address in the back end's form and converts to and from it. Records come in as they are
 * through Construct, or from the lookup service through ConstructFromPSMAAddress, which renames
 * the fields and tidies capitals. The getters even out missing values for display, while
 * MapToHALMAddress sends the record itself, so what the getters fill in never reaches a request.
 */
import { capitalize } from './formatters/capitalize';
import { formatAddress } from './formatters/formatAddress';

type Field = string | null;

/** An address as the back end sends and takes it. */
export type AddressRecord = {
  /**
   * The one field that the empty record below leaves out, so a typed address is sent without it.
   */
  cadastralIdentifier?: Field;
  complexLevelIdentifier?: Field;
  complexLevelType?: Field;
  complexLevelNumber?: Field;
  complexUnitIdentifier?: Field;
  complexUnitType?: Field;
  formattedAddress?: Field;
  localityName?: Field;
  lotIdentifier?: Field;
  postcode?: Field;
  siteName?: Field;
  stateTerritory?: Field;
  streetName?: Field;
  streetNumber1?: Field;
  streetNumber2?: Field;
  streetPrefix?: Field;
  streetSuffix?: Field;
  /** "None" when the customer chose no type in the manual form. */
  streetType?: Field;
};

/** The address-lookup service's answer for one address. */
export type PSMAAddress = { properties: Record<string, Field | undefined> };

/**
 * Shared by all empty addresses, so spread it into a new object before changing a field.
 */
const emptyRecord: AddressRecord = {
  complexLevelIdentifier: null,
  complexLevelType: null,
  complexLevelNumber: null,
  complexUnitIdentifier: null,
  complexUnitType: null,
  formattedAddress: '',
  localityName: null,
  lotIdentifier: null,
  postcode: null,
  siteName: null,
  stateTerritory: null,
  streetName: null,
  streetNumber1: null,
  streetNumber2: null,
  streetPrefix: null,
  streetSuffix: null,
  streetType: null,
};

export class Address {
  private constructor(readonly responseData: AddressRecord) {}

  static Construct(record: AddressRecord) {
    return new Address(record);
  }

  static ConstructList(records: AddressRecord[]) {
    // Construct refers to the class by name and takes one argument, so it can be handed to map as
    // it is.
    return records.map(Address.Construct);
  }

  static ConstructEmpty() {
    return new Address(emptyRecord);
  }

  static ConstructFromPSMAAddress({ properties }: PSMAAddress) {
    // The lookup service leaves out what an address lacks; the back end wants every field.
    const field = (name: string) => properties[name] ?? null;
    // Names sent in capitals are rewritten, "NORTH SYDNEY" to "North Sydney", but the state is
    // copied untouched, as "NSW" would turn into "Nsw". The level identifier and the street prefix
    // are not read from the answer and are null. Without a formatted_address the one line is
    // empty, and the address counts as not set.
    return new Address({
      cadastralIdentifier: field('cadastral_identifier'),
      complexLevelIdentifier: null,
      complexLevelType: field('complex_level_type'),
      complexLevelNumber: field('complex_level_number'),
      complexUnitIdentifier: field('complex_unit_identifier'),
      complexUnitType: field('complex_unit_type'),
      formattedAddress: formatAddress(field('formatted_address') ?? ''),
      localityName: capitalize(field('locality_name')),
      lotIdentifier: field('lot_identifier'),
      postcode: field('postcode'),
      siteName: field('site_name'),
      stateTerritory: field('state_territory'),
      streetName: capitalize(field('street_name')),
      streetNumber1: field('street_number_1'),
      streetNumber2: field('street_number_2'),
      streetPrefix: null,
      streetSuffix: capitalize(field('street_suffix')),
      streetType: capitalize(field('street_type')),
    });
  }

  /** The address as a request to the back end carries it. */
  static MapToHALMAddress({ responseData }: Address): AddressRecord {
    // "None" is a choice in the form and not a street type, so it goes out as an empty text. That
    // case makes a copy; otherwise the address's own record is returned, and changing the result
    // would change the address.
    return responseData.streetType === 'None' ? { ...responseData, streetType: '' } : responseData;
  }

  get cadastralIdentifier() {
    // This getter and those like it below turn a missing field into null, so callers have one
    // value to check for.
    return this.responseData.cadastralIdentifier ?? null;
  }

  get complexUnitIdentifier() {
    return this.responseData.complexUnitIdentifier ?? null;
  }

  get complexUnitType() {
    return this.responseData.complexUnitType ?? null;
  }

  get formattedAddress() {
    // Unlike the other getters this one gives a text in every case: null and undefined both read
    // as empty, which isSet relies on.
    return this.responseData.formattedAddress || '';
  }

  get localityName() {
    return this.responseData.localityName ?? null;
  }

  get postcode() {
    return this.responseData.postcode ?? null;
  }

  get siteName() {
    return this.responseData.siteName ?? null;
  }

  get stateTerritory() {
    return this.responseData.stateTerritory ?? null;
  }

  get streetName() {
    return this.responseData.streetName ?? null;
  }

  get streetNumber() {
    // Gives the first number only; a second one, as in a range, stays in the record and is still
    // sent.
    return this.responseData.streetNumber1 ?? null;
  }

  get streetPrefix() {
    return this.responseData.streetPrefix ?? null;
  }

  get streetSuffix() {
    return this.responseData.streetSuffix ?? null;
  }

  get streetType() {
    return this.responseData.streetType ?? null;
  }

  /** An address counts as given once it has a one-line form. */
  get isSet() {
    // A record with just streetNumber1 "12" is not set, while one with just a formattedAddress is.
    return this.formattedAddress !== '';
  }
}
