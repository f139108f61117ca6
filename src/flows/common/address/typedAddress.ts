import { capitalize } from '../../../models/formatters/capitalize';
import type { Address } from '../../../models/SDKModels';

type Typed = Address['responseData'];

/** In the order of the form. */
const required = ['streetName', 'streetType', 'localityName', 'postcode', 'stateTerritory'] as const;
const POSTCODE_LENGTH = 4;

export const isPostcodeTooShort = ({ postcode }: Typed) => Boolean(postcode && postcode.length < POSTCODE_LENGTH);

/** The first field that is missing something. */
export const firstGap = (address: Typed) =>
  required.find((name) => !address[name] || (name === 'postcode' && isPostcodeTooShort(address)));

/** The typed address as one line. A unit type says nothing without its number. */
export function addressLine(address: Typed) {
  const { siteName, complexUnitType, complexUnitIdentifier, streetNumber1, streetName, streetType } = address;
  const street = [
    siteName,
    complexUnitIdentifier && complexUnitType && capitalize(complexUnitType),
    complexUnitIdentifier,
    streetNumber1,
    streetName,
    streetType !== 'None' && streetType,
  ];
  const place = [address.localityName, address.stateTerritory, address.postcode];
  return `${street.filter(Boolean).join(' ')}, ${place.join(' ')}`;
}
