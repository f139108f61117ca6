/*
 * Checks the identity check's store against a sandbox back end, mostly where requests overlap,
 * fail or outlive their customer. Each test starts with a signed-in customer whose whole account
 * is held, registers, fills in a form and saves it. The outcome is then read from the store, from
 * the sandbox's request log or from its count of attempts left. Where a reply must be special, a
 * test puts a copy of the client with one method replaced into clientRef.
 */
import { sandboxForTests } from '../../../sandbox/forTests';
import { SDKContext } from '../../client/SDKContext';
import { ErrorResponse, Failure, GreenId, GreenIdStatus, Success } from '../../models/SDKModels';
import { AccountContext } from '../account/AccountContext';
import { untilAppReset } from '../untilAppReset';
import { GreenIdContext } from './GreenIdContext';

const sandbox = sandboxForTests();
const check = () => GreenIdContext.getState();
const { clientRef } = SDKContext.getState();

beforeEach(async () => {
  await sandbox.signIn('idris');
  await AccountContext.getState().getAccount(true);
});
// The account goes first: its change makes the identity store fill in names and ask for a status,
// and the second reset wipes what that left behind.
afterEach(() => {
  AccountContext.getState().resetState();
  check().resetState();
});

it('goes on from a registration, whatever a question from before it still answers', async () => {
  const registration = check().register();
  // Answers with an empty status, but not before the registration is through. If the store kept
  // this late reply, it would erase the new verificationId.
  const getGreenIdStatus = async () => {
    await registration;
    return Success(GreenIdStatus.ConstructEmpty());
  };
  clientRef.current = { ...clientRef.current, getGreenIdStatus };
  await check().getStatus();
  expect(check().status).toMatchObject({ verificationId: expect.stringMatching(/./), status: 'IN_PROGRESS' });
});

// An empty field list and a 400 both stop sendForm before its write. The caller must see the
// store's own 503, not the 400, which would read as a verdict on the document.
it.each([
  ['nothing', Success(GreenId.ConstructEmpty())],
  ['that the question was wrong', Failure(new ErrorResponse('', 400))],
])('spends no attempt, and blames no document, when it was told %s in place of what to send', async (_, reply) => {
  await check().register();
  clientRef.current = { ...clientRef.current, getGreenIdFields: async () => reply };
  expect((await check().saveMedicareCard()).getFailure()?.statusCode).toBe(503);
  expect(sandbox.world.log.filter(({ request }) => request.startsWith('PUT'))).toEqual([]);
});

it('registers with the whole account, though only the limited one is held', async () => {
  // Replaces the whole account from beforeEach with the limited one, so the date of birth and the
  // address can only come from the reload that register does itself.
  await AccountContext.getState().getAccount(false);
  const registerGreenId = jest.fn(async () => Success(GreenId.ConstructEmpty()));
  clientRef.current = { ...clientRef.current, registerGreenId };
  await check().register();
  expect(registerGreenId).toHaveBeenCalledWith(
    expect.objectContaining({ dob: expect.stringMatching(/^\d/), address: expect.objectContaining({ isSet: true }) }),
  );
});

it('registers a customer whose last name is a dash, and keeps it for the documents', async () => {
  Object.assign(sandbox.customer('idris').account.relatedParty, { firstName: 'Idris', lastName: '-' });
  // Clears the names filled in at sign-in, so that the changed ones are taken from the account
  // that register loads. A dash is not an empty text, so it counts as a name.
  check().resetState();
  expect((await check().register()).isOk()).toBe(true);
  expect(check().australianPassport).toMatchObject({ firstName: 'Idris', lastName: '-' });
});

it('keeps a photo until it is sent, and no longer', async () => {
  await check().register();
  const photo = { ...check().manualUpload, type: 'passport', uri: 'a/b.jpg', fileName: 'b.jpg', data: 'AAAA' };
  check().setManualUpload(photo);
  // Refuses one write only. The first save must leave the photo in the form for the second, which
  // succeeds and clears the file's uri, name and data but not its type.
  sandbox.world.mishap = { request: 'PUT greenid/fields', kind: 'refused', status: 503, times: 1 };
  await check().saveManualUpload();
  expect(check().manualUpload).toEqual(photo);
  await check().saveManualUpload();
  expect(check().manualUpload).toEqual({ ...photo, uri: '', fileName: '', data: '' });
});

const attempts = () => sandbox.world.findByEmail('idris@demo.example')!.identity!.attempts;
const passport = (documentNumber: string) =>
  check().setAustralianPassport({ ...check().australianPassport, documentNumber });

it('sends a document once, however often it is asked to while the answer is still to come', async () => {
  await check().register();
  passport('PA1234567');
  const first = check().saveAustralianPassport();
  // Makes a new form object with equal content. Documents are compared by their JSON text, so the
  // second save joins the first and resolves to the very same result.
  passport('PA1234567');
  expect(await check().saveAustralianPassport()).toBe(await first);
  expect(attempts()).toMatchObject({ passportdvs: 2 });
});

it('sends a document no second time when the first has counted without an answer', async () => {
  await check().register();
  passport('PA1234567');
  // The write is carried out and uses an attempt, but its response is lost. The next save of the
  // same document reads the sources, finds fewer attempts than before and returns that reading
  // without sending.
  sandbox.goWrong('PUT greenid/fields', 'lost', { times: 1 });
  expect((await check().saveAustralianPassport()).isOk()).toBe(false);
  expect((await check().saveAustralianPassport()).getSuccess()?.overallVerificationStatus).toBe('IN_PROGRESS');
  expect(attempts()).toMatchObject({ passportdvs: 2 });
  passport('PA1234561');
  expect((await check().saveAustralianPassport()).getSuccess()?.isVerified).toBe(true);
});

it('sends a right document again that has counted without a verdict', async () => {
  await check().register();
  passport('PA1234561');
  sandbox.goWrong('PUT greenid/fields', 'refused', { status: 504, times: 1 });
  const failed = check().saveAustralianPassport();
  // Makes the refused request look counted while it is pending. The store still holds the higher
  // number from the registration, so it notices the drop to 2 only when the next save asks. That
  // save returns the unverified state, and the one after it sends the document again.
  attempts().passportdvs = 2;
  expect((await failed).isOk()).toBe(false);
  expect((await check().saveAustralianPassport()).getSuccess()?.isVerified).toBe(false);
  expect((await check().saveAustralianPassport()).getSuccess()?.isVerified).toBe(true);
});

test.each([
  ['PA1234561', 'needless, once the first has verified the customer', 3],
  ['PA1234567', 'sent, once the first has failed', 2],
])('after %s another document is %s', async (number, _, left) => {
  await check().register();
  passport(number);
  const first = check().saveAustralianPassport();
  // Saved while the passport is pending, so the card waits for that result. A verified passport is
  // returned in its place and 3 attempts stay; after a failed one the card is sent and 2 are left.
  check().setMedicareCard({ ...check().medicareCard, cardNumber: '2345678901' });
  expect((await check().saveMedicareCard()).getSuccess()?.isVerified).toBe(true);
  await first;
  expect(attempts()).toMatchObject({ passportdvs: 2, medicaredvs: left });
});

it('sends no document of a customer who has left, for the next one', async () => {
  await check().register();
  passport('PA1234567');
  const first = check().saveAustralianPassport();
  check().setMedicareCard({ ...check().medicareCard, cardNumber: '2345678901' });
  const second = check().saveMedicareCard();
  // Ends the customer's session while the card still waits in the queue. The card's save then
  // resolves to the passport's result, and its 3 attempts stay untouched.
  untilAppReset.reset();
  check().resetState();
  expect(await second).toBe(await first);
  expect(attempts()).toMatchObject({ medicaredvs: 3 });
});

it('keeps no check of a customer who has left, for the next one', async () => {
  const registration = check().register();
  // Comes while register is still loading the account, so it must stop before it asks for a new
  // check.
  untilAppReset.reset();
  check().resetState();
  expect((await registration).isOk()).toBe(false);
  expect(check().status.verificationId).toBe('');
});
