/*
 * Checks how a typed address is written as one line and which missing field is reported first.
 */
import { addressLine, firstGap } from './typedAddress';

const hill = {
  streetName: 'Hill',
  streetType: 'St',
  localityName: 'Riverside',
  stateTerritory: 'NSW',
  postcode: '2000',
};
const unit = { complexUnitIdentifier: '3', complexUnitType: 'APT' };

// The cases also show what is left out: the street type "None", and a unit type that has no
// number.
test.each([
  [{ ...hill, ...unit, siteName: 'Acme', streetNumber1: '12' }, 'Acme Apt 3 12 Hill St, Riverside NSW 2000'],
  [{ ...hill, streetType: 'None', streetNumber1: '12' }, '12 Hill, Riverside NSW 2000'],
  [{ ...hill, complexUnitType: 'APT' }, 'Hill St, Riverside NSW 2000'],
])('writes a typed address as one line', (address, line) => {
  expect(addressLine(address)).toBe(line);
});

test('needs the street, the place and a whole postcode', () => {
  expect(firstGap(hill)).toBeUndefined();
  // Empties one required field at a time, so each must be reported by its own name.
  for (const name of Object.keys(hill)) expect(firstGap({ ...hill, [name]: '' })).toBe(name);
  expect(firstGap({ ...hill, postcode: '200' })).toBe('postcode');
});
