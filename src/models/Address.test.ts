/*
 * Checks how addresses are written for display, turned from the lookup service's answer into the
 * back end's fields, and sent. The formatters are tested by themselves first, then through Address
 * and AddressSuggestion, which apply them to looked-up texts.
 */
import { Address } from './Address';
import { AddressSuggestion } from './AddressSuggestion';
import { capitalize } from './formatters/capitalize';
import { formatAddress } from './formatters/formatAddress';

// A street named NSW is capitalised like any word, while the state before the postcode ends up in
// capitals even if it came as "nsw". The text without a comma comes back unchanged.
test.each([
  ['12 SMITH ST, SYDNEY NSW 2000', '12 Smith St, Sydney NSW 2000'],
  ['1 NSW RD, ORANGE nsw 2800', '1 Nsw Rd, Orange NSW 2800'],
  ['SYDNEY NSW 2000', 'SYDNEY NSW 2000'],
  ['', ''],
])('shows the address %s as %s', (sent, shown) => {
  expect(formatAddress(sent)).toBe(shown);
});

// Letters after an apostrophe or a hyphen become small, and the double blank stays double.
test('capitalises at blanks only and leaves missing texts', () => {
  expect(capitalize("MARY  O'CONNELL-SMITH")).toBe("Mary  O'connell-smith");
  expect([capitalize(''), capitalize(null), capitalize(undefined)]).toEqual(['', null, undefined]);
});

/**
 * Twelve properties are given. The other six of the eighteen fields must come out as null.
 */
const lookup = {
  properties: {
    cadastral_identifier: '12/DP1',
    complex_level_number: '3',
    complex_unit_identifier: '7',
    complex_unit_type: 'UNIT',
    formatted_address: 'UNIT 7, 12 OLD SMITH ST N, NORTH SYDNEY NSW 2060',
    locality_name: 'NORTH SYDNEY',
    postcode: '2060',
    state_territory: 'NSW',
    street_name: 'OLD SMITH',
    street_number_1: '12',
    street_suffix: 'N',
    street_type: 'ST',
  },
};

test('sends the eighteen fields of a looked-up address', () => {
  const address = Address.ConstructFromPSMAAddress(lookup);
  expect(address.isSet).toBe(true);
  // toStrictEqual also fails on a field that is undefined or absent, so this proves that the
  // missing ones are sent as null.
  expect(Address.MapToHALMAddress(address)).toStrictEqual({
    cadastralIdentifier: '12/DP1',
    complexLevelIdentifier: null,
    complexLevelType: null,
    complexLevelNumber: '3',
    complexUnitIdentifier: '7',
    complexUnitType: 'UNIT',
    formattedAddress: 'Unit 7, 12 Old Smith St N, North Sydney NSW 2060',
    localityName: 'North Sydney',
    lotIdentifier: null,
    postcode: '2060',
    siteName: null,
    stateTerritory: 'NSW',
    streetName: 'Old Smith',
    streetNumber1: '12',
    streetNumber2: null,
    streetPrefix: null,
    streetSuffix: 'N',
    streetType: 'St',
  });
});

// A typed address starts from the empty record and is not reformatted on its way out.
test('sends typed addresses as they are, but for the street type "None"', () => {
  const typed = { ...Address.ConstructEmpty().responseData, formattedAddress: '1 Broadway, Perth WA 6000' };
  const sent = (streetType: string | null) => Address.MapToHALMAddress(Address.Construct({ ...typed, streetType }));
  // The back end gets an empty text for "None", whereas a null street type, two lines down, stays
  // null.
  expect(sent('None')).toStrictEqual({ ...typed, streetType: '' });
  expect(sent('Rd')).toStrictEqual({ ...typed, streetType: 'Rd' });
  expect(sent(null)).toStrictEqual(typed);
  // One fewer than a looked-up address has, because the empty record carries no
  // cadastralIdentifier.
  expect(Object.keys(typed)).toHaveLength(17);
});

test('reads missing fields as null and an address without its one line as not set', () => {
  // A street number alone is not enough: without formattedAddress the one line reads as empty and
  // isSet is false.
  const address = Address.Construct({ streetNumber1: '12' });
  expect([address.streetNumber, address.postcode, address.formattedAddress, address.isSet]).toEqual([
    '12',
    null,
    '',
    false,
  ]);
});

// The ids run from "b" to "a", so sorting by id would make this fail.
test('lists suggestions in order', () => {
  const suggestions = AddressSuggestion.ConstructList([
    { address: '12 SMITH ST, SYDNEY NSW 2000', id: 'b' },
    { address: '14 SMITH ST, SYDNEY NSW 2000', id: 'a' },
  ]);
  expect(suggestions.map(({ id, address }) => [id, address])).toEqual([
    ['b', '12 Smith St, Sydney NSW 2000'],
    ['a', '14 Smith St, Sydney NSW 2000'],
  ]);
});
