/*
 * Checks the values of the fixed details in their order, for a full account and for one with gaps.
 */
import { Account } from '../../../models/SDKModels';
import { personalDetails } from './personalDetails';

const values = (relatedParty: object, msisdn: string | null) =>
  personalDetails(Account.Construct({ account: { accountNumber: '101' }, relatedParty }), msisdn).map(
    ({ value }) => value,
  );

test('shows personal details as people write them, and a dash for each that is missing', () => {
  const ada = { firstName: 'Ada', lastName: 'Active', dob: '1990-05-17' };
  expect(values(ada, '0491570101')).toEqual(['101', '0491 570 101', 'Ada', 'Active', '17/05/1990']);
  // The first name is empty, the last name absent and the date null; each has to end as a dash.
  expect(values({ firstName: '', dob: null }, null)).toEqual(['101', '-', '-', '-', '-']);
});
