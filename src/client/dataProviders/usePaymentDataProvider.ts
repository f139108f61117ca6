import { useMemo } from 'react';
import type { Client } from '../Client';

/** The payment gateway's client token, with which every card and PayPal step begins; null when there is none. */
export const usePaymentDataProvider = (clientRef: { readonly current: Client | null }) =>
  useMemo(
    () => ({
      async getPaymentToken() {
        if (!clientRef.current) throw new Error('clientRef.current is null');
        return (await clientRef.current.getPaymentToken()).getSuccess() ?? null;
      },
    }),
    [clientRef],
  );
