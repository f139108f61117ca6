/*
 * Checks how `send` sorts replies into successes and kinds of failure, mostly with a mocked
 * `fetch` and once against a real local server. The cases that matter are those where a request
 * may have been carried out although no proper answer came back.
 */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { send } from '.';

afterEach(() => jest.restoreAllMocks());

test('a body that never ends is a lost answer, also where reading it heeds no signal', async () => {
  // Neither this body nor the mocked `fetch` heeds the abort signal, so `send` can end only
  // because it races the exchange against the abort itself.
  const reply = { status: 200, headers: new Headers(), text: () => new Promise<string>(() => {}) };
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(reply as Response);
  await expect(send({ url: 'http://localhost', timeout: 20 })).rejects.toMatchObject({ code: 'ERR_TIMEOUT' });
});

test('a body that breaks off is a lost answer', async () => {
  // Port 0 lets the system pick a free one, which is read back below.
  const server = createServer((_, reply) => {
    // The header promises 100 bytes, but the connection is cut after 8. Without a timeout in the
    // request, the failed read alone must end it.
    reply.writeHead(200, { 'Content-Length': 100 });
    reply.write('{"data":', () => reply.destroy());
  }).listen(0);
  const { port } = server.address() as AddressInfo;
  await expect(send({ url: `http://localhost:${port}` })).rejects.toMatchObject({ code: 'ERR_NETWORK' });
  server.close();
});

test('a reply that lies ready when its time runs out still counts, where the program was too busy to take it', async () => {
  jest.spyOn(globalThis, 'fetch').mockImplementation(async () => {
    // The reply needs three turns of the event loop, fewer than the five that `send` grants after
    // its time has run out.
    for (let turn = 0; turn < 3; turn++) await new Promise((resolve) => setTimeout(resolve));
    return new Response('{}');
  });
  const reply = send({ url: 'http://localhost', timeout: 200 });
  // Blocks the program for 300 ms, past the timeout of 200, so that the timer is overdue before
  // the reply could be taken.
  for (const end = Date.now() + 300; Date.now() < end; );
  expect(await reply).toMatchObject({ status: 200 });
});

// Foreign text with a 4xx counts as never sent and becomes 503, while with other statuses the
// outcome stays open and no response is attached. JSON keeps its status, except that a real 503
// becomes 504, to keep it apart from "never sent".
test.each([
  ['a page that refuses', 404, '<h1>Not Found</h1>', { code: 'ERR_REFUSED', response: { status: 503 } }],
  ['a page in place of a late answer', 504, '<h1>Timeout</h1>', { code: 'ERR_NETWORK', response: undefined }],
  ['a notice that calls itself a success', 200, 'Down for maintenance', { code: 'ERR_NETWORK', response: undefined }],
  ['a refusal of the service', 404, '{"message":"None yet"}', { code: 'ERR_REFUSED', response: { status: 404 } }],
  ['a gateway that gave up on the service', 503, '{"message":"No reply"}', { response: { status: 504 } }],
  ['an expired sign-in, in any words', 401, 'Expired', { code: 'ERR_REFUSED', response: { status: 401 } }],
  ['a success without words', 200, '', { status: 200 }],
  ['a success in one word', 200, 'OK', { status: 200 }],
])('%s', async (_, status, body, outcome) => {
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response(body, { status }));
  // The catch turns a failure into a value, so replies and errors go through the same matcher.
  expect(await send({ url: 'http://localhost' }).catch((error) => error)).toMatchObject(outcome);
});

test('phones are told to keep no reply: its address may hold a password', async () => {
  const fetched = jest.spyOn(globalThis, 'fetch').mockResolvedValue(new Response('{}'));
  await send({ url: 'http://localhost' });
  expect(fetched.mock.calls[0][1]?.headers).toMatchObject({ 'Cache-Control': 'no-store' });
});
