import { capitalize } from '../../../models/formatters/capitalize';
import type { Address } from '../../../models/SDKModels';

type Typed = Address['responseData'];

const required = ['localityName', 'streetName', 'streetType', 'stateTerritory', 'postcode'] as const;
const POSTCODE_LENGTH = 4;

export const isPostcodeTooShort = ({ postcode }: Typed) => Boolean(postcode) && postcode!.length < POSTCODE_LENGTH;

export const isComplete = (address: Typed) => required.every((name) => address[name]) && !isPostcodeTooShort(address);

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
