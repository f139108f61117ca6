/*
 * Drives renewSession with a refresh that fails with a given status and with a fixed second
 * answer, and checks whether the session counts as over or unknown.
 */
import { ErrorResponse, Failure, Success } from '../models/SDKModels';
import { renewSession } from './renewSession';

const refused = (status: number) => Failure(new ErrorResponse('', status));
const good = Success({ blocked: false });

// A 401 decides before the second answer is asked for. Status 0 must stop early as well, since
// good would otherwise make it over.
test.each([
  ['tokens that are no longer good', 401, refused(500), 'over'],
  ['a session that the back end can’t read', 500, good, 'over'],
  ['a session that it doesn’t know', 404, good, 'over'],
  ['an old token that no request may bring', 500, refused(401), 'over'],
  ['an outage that refuses everything', 500, refused(500), 'unknown'],
  ['a gateway without a back end', 404, refused(404), 'unknown'],
  ['a gateway that forbids everything', 403, refused(403), 'unknown'],
  ['a lost answer', 0, good, 'unknown'],
])('%s', async (_, status, answer, outcome) => {
  const auth = { refreshToken: async () => refused(status), validateName: async () => answer };
  expect(await renewSession(auth, 'spent')).toBe(outcome);
});
