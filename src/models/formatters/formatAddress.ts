import { capitalize } from './capitalize';

/** A one-line address with capitalised words, but for the last two: the state and the postcode stay in capitals. */
export function formatAddress(address: string) {
  const words = address.split(' ');
  if (words.length <= 3) return address;
  const end = words.splice(-2).join(' ').toUpperCase();
  return `${capitalize(words.join(' '))} ${end}`;
}
