import { currentClient } from '../../../client/currentClient';
import { SDKContext } from '../../../client/SDKContext';

/** The reference may lie in folders. None of its pieces may lead out of them, since the token travels along. */
function encodePieces(fileRef: string) {
  const pieces = fileRef.split('/');
  if (pieces.some((piece) => piece === '.' || piece === '..')) throw new Error('No such invoice');
  return pieces.map(encodeURIComponent).join('/');
}

/** Where the document of a payment lies, and what the server asks for with it. */
export function invoiceSource(fileRef: string) {
  const { baseURL, xServerSelect = '' } = currentClient().config;
  const token = SDKContext.getState().halmAuthCredentialsRef.current?.token;
  return {
    url: `${baseURL.replace(/\/+$/, '')}/download/${encodePieces(fileRef)}`,
    headers: {
      'X-Server-Select': xServerSelect === '-' ? '' : xServerSelect,
      Authorization: `Bearer ${token}`,
    },
  };
}

export const invoiceFileName = (paymentId: string | number) =>
  `tvl-invoice-${String(paymentId).replace(/[^\w-]/g, '')}.pdf`;
