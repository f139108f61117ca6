/*
 * Tests the way of a card to the gateway against a real HTTP server on this machine. Each test
 * that sends sets the reply first; the server records what it received, then answers with that
 * reply. The last test needs no server, since it only reads client tokens and checks which
 * addresses are let through.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { CardRefused } from './CardRefused';
import { readClientToken, requestCardNonce } from './cardNonce';

const card = { number: '4111 1111 1111 1111', cvv: '123', expirationDate: '09/31', cardholderName: 'Ada O’Brien' };
const tokenFor = (clientApiUrl: string) => btoa(JSON.stringify({ clientApiUrl, authorizationFingerprint: 'allowed' }));

let server: Server;
let reply: { status: number; body: object };
let requests: { path?: string; body: object }[];

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let text = '';
    for await (const chunk of request) text += chunk;
    requests.push({ path: request.url, body: JSON.parse(text) });
    response.writeHead(reply.status, { 'Content-Type': 'application/json' }).end(JSON.stringify(reply.body));
  });
  // Port 0 lets the system pick a free port, so the address is known only after this wait; that is
  // why gateway() builds its token inside each test.
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
});
beforeEach(() => {
  requests = [];
});
afterAll(() => server.close());

/**
 * The true marks a test build. Without it readClientToken would turn down this plain http address.
 */
const gateway = () => {
  const { port } = server.address() as AddressInfo;
  return readClientToken(tokenFor(`http://127.0.0.1:${port}/merchants/m/client_api`), true);
};

// Both spellings split into 09 and 31, as the slash is optional, and the year is sent as 2031.
test.each(['09/31', '0931'])('a card with the expiry %s becomes a text that pays once', async (expirationDate) => {
  reply = { status: 202, body: { creditCards: [{ nonce: 'once' }] } };
  await expect(requestCardNonce(gateway(), { ...card, expirationDate })).resolves.toBe('once');
  // Comparing the whole list also shows that exactly one request went out.
  expect(requests).toEqual([
    {
      path: '/merchants/m/client_api/v1/payment_methods/credit_cards',
      body: {
        authorizationFingerprint: 'allowed',
        creditCard: {
          number: '4111111111111111',
          cvv: '123',
          expirationMonth: '09',
          expirationYear: '2031',
          cardholderName: 'Ada O’Brien',
          options: { validate: false },
        },
      },
    },
  ]);
});

test.each([
  ['refuses the card', 422, { error: { message: 'Credit card is invalid' } }, new CardRefused()],
  [
    'is out of order',
    503,
    { error: { message: 'Try 4111' } },
    new Error('Payment gateway: The service answered with status 504'),
  ],
  ['answers without a text', 202, { creditCards: [] }, expect.any(Error)],
])('when the gateway %s, the failure holds nothing of the card', async (_, status, body, failure) => {
  reply = { status, body };
  // The catch turns the rejection into a value, so that message and cause can both be looked at. A
  // nonce returned by mistake would land here too and fail the comparison.
  const error = await requestCardNonce(gateway(), card).catch((thrown) => thrown);
  expect(error).toEqual(failure);
  // A cause would carry the caught error along, and with it perhaps what the gateway was sent.
  expect(error.cause).toBeUndefined();
});

// A port and subdomains are fine, but https is required, and the known domain must be the end of
// the host: "notbraintreegateway.com" lacks the dot before the name, and in the "@" address the
// known name is only the user part.
test.each([
  ['https://api.braintreegateway.com:443/merchants/m/client_api', true],
  ['https://api.sandbox.braintreegateway.com/merchants/m/client_api', true],
  ['http://api.braintreegateway.com/merchants/m/client_api', false],
  ['https://api.braintreegateway.com.thief.example/client_api', false],
  ['https://thief.example/api.braintreegateway.com/', false],
  ['https://braintreegateway.com@thief.example/', false],
  ['https://notbraintreegateway.com/', false],
])('customers’ cards may go to %s: %s', (url, isAllowed) => {
  const read = () => readClientToken(tokenFor(url), false);
  if (isAllowed) expect(read().clientApiUrl).toBe(url);
  else expect(read).toThrow('not the known one');
});
