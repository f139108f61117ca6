/*
 * Checks how failures of several kinds become an `ErrorResponse`, and that a `Result` knows
 * success from failure without a value. Each row of the table gives an explaining function, a raw
 * failure and the expected message, status and detail. The HTTP rows cover the order of look-up:
 * the operation's own text, then the default text for the status, then the general one.
 */
import { ErrorResponse } from './ErrorResponse';
import { ErrorResponseFactory as make } from './ErrorResponseFactory';
import { ErrorResponseMapDefs as texts } from './failures/ErrorResponseMapDefs';
import { Failure, Result, Success } from './Result';

/**
 * Expected when neither the operation nor the defaults have a text for the status, and when there
 * is no status.
 */
const general = 'Something went wrong.\nPlease contact us.';
/**
 * Without `data` the detail has to come out as "".
 */
const reply = (status: number, data?: unknown) => ({ response: { status, data } });
const circular: { itself?: unknown } = {};
// `JSON.stringify` throws on an object that contains itself, which forces the fallback to `String`
// and its "[object Object]".
circular.itself = circular;

test.each([
  [
    'the text of the operation',
    make.ErrorVerifyPromoCode,
    reply(418, { message: 'Online only' }),
    texts.VerifyPromoCode[418],
    418,
    'Online only',
  ],
  [
    'the text for a status that the operation leaves out',
    make.ErrorVerifyPromoCode,
    reply(407),
    'Need OTP Auth.',
    407,
    '',
  ],
  [
    'the text of the operation for a broken server',
    make.HALM(texts.VerifyIdFields),
    reply(503),
    texts.VerifyIdFields[503],
    503,
    '',
  ],
  ['an unknown status', make.ErrorDefaults, reply(412, '<html>'), general, 412, ''],
  ['a lost connection', make.ErrorGetPlanSummary, { code: 'ERR_NETWORK' }, general, 0, ''],
  ['a reply without a status', make.ErrorGetPlanSummary, reply(0), general, 0, ''],
  [
    'a cancelled request',
    make.ErrorLogin,
    { code: 'ERR_CANCELED' },
    'Request could not be completed.\nPlease contact us.',
    499,
    '',
  ],
  [
    'a look-up with messages',
    make.ErrorGetAddress,
    reply(404, { messages: 'Gone', error: {} }),
    texts.GetAddress[404],
    404,
    'Gone',
  ],
  [
    'a look-up with an error',
    make.ErrorGetAddress,
    reply(500, { error: { description: 'Down' } }),
    general,
    500,
    'Down',
  ],
  [
    'a look-up with a fault',
    make.ErrorGetAddress,
    reply(401, { fault: { faultstring: 'No key' } }),
    general,
    401,
    'No key',
  ],
  [
    'a look-up with something else',
    make.ErrorGetAddress,
    reply(400, { odd: 1 }),
    texts.GetAddress[400],
    400,
    '{"odd":1}',
  ],
  ['a look-up without a reply', make.ErrorGetAddress, {}, general, 0, ''],
  ['a content failure', make.ErrorGetAsset, { message: 'No entry', details: { errors: 'id' } }, 'No entry', 0, 'id'],
  [
    'a content failure without a message',
    make.ErrorGetAsset,
    { sys: 'Error' },
    '{"sys":"Error"}',
    0,
    '{"sys":"Error"}',
  ],
  ['a failure that holds itself', make.ErrorGetAsset, circular, '[object Object]', 0, '[object Object]'],
  ['another service', make.Make(make.Source.NONE)({ 400: 'Odd' }), reply(400, { message: 'x' }), 'Odd', 400, ''],
])('explains %s', (_, explain, failure, message, statusCode, detail) => {
  // One comparison covers all three fields, the default empty detail included.
  expect(explain(failure)).toEqual(new ErrorResponse(message, statusCode, detail));
});

test('a failure needs no value to count as one', () => {
  const tell = Result.When({ success: () => 'success', failure: () => 'failure' });
  // `Failure()` carries no value, so `isOk` and `When` have to tell the two apart by something
  // other than the value.
  expect([Success(), Failure(), Failure('why')].map((result) => [result.isOk(), tell(result)])).toEqual([
    [true, 'success'],
    [false, 'failure'],
    [false, 'failure'],
  ]);
});
