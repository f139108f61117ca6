/*
 * Loads product lists from the sandbox and looks only at their pictures, once with a content
 * service that accepts connections but never replies, and once with the sandbox's own.
 */
import { type AddressInfo, createServer } from 'node:net';
import { sandboxForTests } from '../../../sandbox/forTests';
import { createClient } from '../Client';
import { SDKContext } from '../SDKContext';
import { productsDataProvider } from './productsDataProvider';

sandboxForTests();
const { clientRef } = SDKContext.getState();

async function picturesOfProducts() {
  const products = (await productsDataProvider.getProducts()).getSuccess()!;
  return products.filter(({ imageRef }) => imageRef).map(({ imageURL }) => imageURL);
}

test('a content service that hangs holds a product list up once, not for every picture', async () => {
  const connected = jest.fn();
  const silent = createServer(connected);
  await new Promise<void>((resolve) => {
    silent.listen(0, '127.0.0.1', resolve);
  });
  const contentfulHost = `http://127.0.0.1:${(silent.address() as AddressInfo).port}`;
  clientRef.current = createClient({ ...clientRef.current.config, contentfulHost });
  // Three products have a picture to look up. The first request runs into its time limit of 2000
  // ms, and the other two are then skipped, which leaves a single connection. A cached picture
  // would spoil both counts.
  expect(await picturesOfProducts()).toEqual([null, null, null]);
  expect(connected).toHaveBeenCalledTimes(1);
  // A server only finishes closing when its connections have ended, so they are cut first.
  for (const [socket] of connected.mock.calls) socket.destroy();
  silent.close();
});

test('products get their pictures', async () => {
  expect(await picturesOfProducts()).toEqual(Array(3).fill(expect.stringContaining('/pictures/')));
});
