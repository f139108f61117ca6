/*
 * Checks how an invoice reference becomes an address and how a payment id becomes a file name.
 */
import { createClient } from '../../../client/Client';
import { SDKContext } from '../../../client/SDKContext';
import { invoiceFileName, invoiceSource } from './invoiceFile';

const { clientRef } = SDKContext.getState();

test.each([
  ['invoice-7', 'https://api.example/v3/download/invoice-7'],
  ['2026/05/a b?c#d.pdf', 'https://api.example/v3/download/2026/05/a%20b%3Fc%23d.pdf'],
])('the reference %s becomes an address', (fileRef, url) => {
  // The base address ends in a slash on purpose: it must not be doubled before the download
  // folder.
  clientRef.current = createClient({ ...clientRef.current.config, baseURL: 'https://api.example/v3/' });
  expect(invoiceSource(fileRef).url).toBe(url);
});

// Encoding alone wouldn't stop this, as encodeURIComponent leaves dots as they are.
test('no reference leads out of the downloads', () => {
  expect(() => invoiceSource('../account')).toThrow('No such invoice');
});

test.each([
  [4711, 'tvl-invoice-4711.pdf'],
  ['../a/b_1-2.x', 'tvl-invoice-ab_1-2x.pdf'],
])('the payment %s names its file', (paymentId, name) => {
  expect(invoiceFileName(paymentId)).toBe(name);
});
