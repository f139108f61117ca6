/*
 * Tests the mishaps that the sandbox can put in the way of a request: refusals, lost or late
 * replies, and a web page in place of data. Each test sets a mishap, sends requests through the
 * client, `ask` or plain `fetch`, and checks that the mishap ends after its count or when called
 * off. Ada is signed in anew before each test.
 */
import { createClient } from '../../src/client/Client';
import { SDKContext } from '../../src/client/SDKContext';
import { sandboxForTests } from '../forTests';

const sandbox = sandboxForTests();
const { ask, goWrong } = sandbox;
/**
 * Reads the world directly, not through the client, and so shows whether a change was made even
 * when its reply got lost.
 */
const name = () => sandbox.customer('ada').account.relatedParty.preferredName;

beforeEach(() => sandbox.signIn('ada'));
/**
 * Builds a separate client from the present settings, so that a short timeout doesn't affect the
 * shared one.
 */
const rename = (timeout = 20_000) =>
  createClient({ ...SDKContext.getState().clientRef.current.config, requestTimeout: timeout }).updatePreferredName(
    'Addie',
    false,
  );

// A refused request changes nothing. A lost one does its work, but the client gets no reply and
// reports 0. A late one also gives 0, because the client stops waiting after 200 ms, before the
// change is made.
test.each([
  ['refused', 418, undefined],
  ['lost', 0, 'Addie'],
  ['late', 0, undefined],
] as const)('a request that is %s', async (kind, status, nameAfterwards) => {
  goWrong('PATCH account/limited', kind, { status: 418, times: 1 });
  expect((await rename(kind === 'late' ? 200 : undefined)).getFailure()?.statusCode).toBe(status);
  expect(name()).toBe(nameAfterwards);
  // The late request still gets through; waiting for it here keeps it from running into the next
  // rename.
  while (kind === 'late' && name() !== 'Addie') await new Promise((resolve) => setTimeout(resolve, 10));
  expect((await rename()).isOk()).toBe(true); // only once
});

test('every occurrence goes wrong until it is called off, and no other request', async () => {
  const status = async (request: string) => (await ask(request)).status;
  // Without further options the mishap answers 429 and has no end. It matches the whole request,
  // so `GET service/schedule` is untouched.
  goWrong('GET service');
  expect([await status('GET service'), await status('GET service')]).toEqual([429, 429]);
  expect(await status('GET service/schedule')).toBe(200);
  sandbox.goRight();
  expect(await status('GET service')).toBe(200);
  expect(() => goWrong('GET servce')).toThrow('No such request');
});

test('a page in place of the reply, chosen on the sandbox’s own page', async () => {
  const send = (mishap: object) =>
    fetch(`${sandbox.url}/sandbox/api/mishap`, { method: 'POST', body: JSON.stringify(mishap) });
  const type = async () => {
    const reply = await fetch(`${sandbox.url}/content/spaces/s/environments/e/entries?access_token=t`);
    return `${reply.status} ${reply.headers.get('Content-Type')?.split(';')[0]}`;
  };
  await send({ request: 'GET content/entries', kind: 'page', times: 1 });
  // With `times: 1` the first reply is the page and the second is data again. The page comes with
  // status 200, so the content type is what tells them apart.
  expect([await type(), await type()]).toEqual(['200 text/html', '200 application/json']);
  expect((await send({ request: 'GET nothing' })).status).toBe(400);
});
