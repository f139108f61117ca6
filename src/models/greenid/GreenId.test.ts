/*
 * Checks how raw replies about an identity check are turned into groups, flags and states. Plain
 * records go into the `Construct` methods, and the tests read the getters of what comes back. The
 * title and group names are written out here, so a changed text or enum value shows up as a
 * failure. No state is shared between tests apart from constant sample records.
 */
import { GreenIdVerificationStatusEnum } from '../../base/AppEnums';
import { GreenId } from './GreenId';
import { GreenIdFields } from './GreenIdFields';
import { GreenIdSources } from './GreenIdSources';
import { GreenIdStatus } from './GreenIdStatus';
import { getSourceGroupNiceName } from './getSourceGroupNiceName';

/**
 * By default a document is untried, with 3 of 3 attempts left; `source('regodvs', 2)` is one that
 * was tried once.
 */
const source = (sourceId: string, attemptsRemaining = 3, totalAttempts = 3) => ({
  sourceId,
  attemptsRemaining,
  totalAttempts,
});
/**
 * One untried document for each group but the licences, so that a row below can vary the licences
 * alone.
 */
const allOthers = [source('medicaredvs'), source('passportdvs'), source('visadvs')];

test('sorts the documents into groups, in the order in which they are offered', () => {
  const sources = GreenIdSources.Construct([
    source('visadvs'),
    source('regodvs', 2),
    source('nswregodvs', 0),
    source('docupload'),
    source('waregodvs', 0),
    source('passportdvs', 0),
    source('unknown'),
  ]);
  // `Object.entries` sees the group fields in the order of their declaration and skips the
  // getters, so moving a field in `GreenIdSources` fails here. 'docupload' and 'unknown' have no
  // group and are dropped, and 'regodvs' is not counted, which leaves 2 licences.
  expect(Object.entries(sources).map(([name, group]) => [name, group.title, group.sources.length])).toEqual([
    ['licence', "Australian Driver's Licence", 2],
    ['medicare', 'Australian Medicare Card', 0],
    ['passport', 'Australian Passport', 1],
    ['visa', 'Foreign Passport', 1],
    ['manual', 'Photograph your ID', 0],
  ]);
  // The 2 of 3 come from 'regodvs' alone. The two state licences have 0 left, but their own counts
  // are not read; otherwise `attemptsRemaining` would be 0.
  expect(sources.licence).toMatchObject({
    attemptsRemaining: 2,
    totalAttempts: 3,
    hasAttemptsRemaining: true,
    hasMadeAnAttempt: true,
    isValid: true,
  });
  expect(sources.passport.isValid).toBe(false);
  expect(sources.find('waregodvs')).toMatchObject({ sourceId: 'waregodvs' });
  expect([sources.find('regodvs'), sources.find('docupload')]).toEqual([undefined, undefined]);
});

// The columns are the records, whether some group has no attempts left, and whether some attempt
// was made. In the fourth row 'actregodvs' has 3 attempts, yet without 'regodvs' the licence group
// keeps its initial flags and counts as used up but untried.
test.each([
  ['fresh documents of every group', [source('regodvs'), source('actregodvs'), ...allOthers], false, false],
  ['one failed attempt', [source('regodvs', 2), source('actregodvs'), ...allOthers], false, true],
  ['no attempts for licences', [source('regodvs', 0), source('actregodvs'), ...allOthers], true, true],
  ['no word on the attempts for licences', [source('actregodvs'), ...allOthers], true, false],
  ['no foreign passport', [source('regodvs'), source('medicaredvs'), source('passportdvs')], true, false],
])('offers the photo upload once a group is used up: %s', (_, records, isExhausted, wasTried) => {
  const sources = GreenIdSources.Construct(records);
  expect([sources.aSourceHasBeenExhausted, sources.anAttemptWasMade]).toEqual([isExhausted, wasTried]);
});

test('a group stays open when only its last source is used up', () => {
  // The counts are those of the last record, 0 of 3, while the flags gather over both: 2 > 0 opens
  // the group and the later 0 doesn't close it.
  const { medicare } = GreenIdSources.Construct([source('medicaredvs', 2), source('medicaredvs', 0)]);
  expect(medicare).toMatchObject({ attemptsRemaining: 0, hasAttemptsRemaining: true, hasMadeAnAttempt: true });
});

test('sorts the form fields into groups and drops unknown ones', () => {
  const country = { name: 'greenid_visadvs_country_of_issue', selectItem: [{ value: 'NZL', name: 'New Zealand' }] };
  const names = [
    'greenid_nswregodvs_number',
    'greenid_regodvs_number',
    'greenid_docupload_tandc',
    'greenid_waregodvs_cardnumber',
    'greenid_medicaredvs_nameLine4',
    'greenid_passportdvs_dob',
    'greenid_passportdvs_passport_number',
  ];
  // 'greenid_regodvs_number' and 'greenid_passportdvs_passport_number' belong to no known group
  // and vanish without an error. Within a group the fields keep the order of the input.
  const fields = GreenIdFields.Construct([...names.map((name) => ({ name })), country]);
  expect(fields).toEqual({
    licence: [{ name: 'greenid_nswregodvs_number' }, { name: 'greenid_waregodvs_cardnumber' }],
    medicare: [{ name: 'greenid_medicaredvs_nameLine4' }],
    passport: [{ name: 'greenid_passportdvs_dob' }],
    visa: [country],
    manual: [{ name: 'greenid_docupload_tandc' }],
  });
  // `toBe` asks for the very same object: fields are stored as they came, not copied.
  expect(fields.find(country.name)).toBe(country);
  expect(fields.find('greenid_visadvs_dob')).toBeUndefined();
});

test('tells a customer who was never registered', () => {
  const message = 'No validation record found with email: ann@example.com';
  const started = (status?: GreenIdVerificationStatusEnum, text?: string) =>
    GreenIdStatus.Construct({ status, message: text }).hasStarted;
  const { IN_PROGRESS } = GreenIdVerificationStatusEnum;
  // Only the text together with an absent status means "not started". A status outweighs the text,
  // and a missing status alone still counts as started.
  expect([started(undefined, message), started(IN_PROGRESS, message), started(), started(undefined, 'OK')]).toEqual([
    false,
    true,
    true,
    true,
  ]);
});

const { PENDING, IN_PROGRESS, VERIFIED, VERIFIED_ADMIN, VERIFIED_WITH_CHANGES, REJECTED, LOCKED_OUT } =
  GreenIdVerificationStatusEnum;

// The columns are the status, `isVerified` and `isPending`. REJECTED and LOCKED_OUT are neither,
// so a check that isn't pending need not have succeeded.
test.each([
  [VERIFIED, true, false],
  [VERIFIED_ADMIN, true, false],
  [VERIFIED_WITH_CHANGES, true, false],
  [PENDING, false, true],
  [IN_PROGRESS, false, true],
  [REJECTED, false, false],
  [LOCKED_OUT, false, false],
])('reads the result %s', (overallVerificationStatus, isVerified, isPending) => {
  const check = GreenId.Construct({
    greenIdResponse: { verificationResult: { verificationId: 'v1', overallVerificationStatus } },
    message: 'OK',
  });
  expect([check.isVerified, check.isPending]).toEqual([isVerified, isPending]);
  // The nested status gets values already worked out by `GreenId`, among them `verified`, which
  // the reply itself doesn't carry.
  expect(check.status.responseData).toEqual({
    verificationId: 'v1',
    status: overallVerificationStatus,
    verified: isVerified,
    message: 'OK',
  });
});

test('reads a reply without a result as a check that has not started', () => {
  const check = GreenId.Construct({ greenIdResponse: {} });
  // NOT_STARTED is not among the pending states, so a customer without a result isn't shown as
  // waiting.
  expect(check).toMatchObject({ overallVerificationStatus: 'NOT_STARTED', verificationId: '', isPending: false });
  expect([check.sources.licence.hasSources, check.fields.manual]).toEqual([false, []]);
});

test('names the document of a photo', () => {
  // 'manual' has no name of its own and comes back unchanged.
  expect([getSourceGroupNiceName('passport'), getSourceGroupNiceName('manual')]).toEqual([
    'Australian Passport',
    'manual',
  ]);
});
