import { useMemo } from 'react';
import { Actioner, keyDefs } from '../../base/Actioner';
import { newestOnly } from '../../base/newestOnly';
import type { Client } from '../../client/Client';
import * as errorReporter from '../../native/errorReporter';
import { BuyContext } from '../../stores/buy/BuyContext';

/** A late reply belongs to an address that the customer has replaced since. */
const lookups = newestOnly();

const report = (message: string) => errorReporter.breadcrumb({ category: 'log', level: 'log', message });

/** Finds the marketing id that belongs to an e-mail address. */
export const useExternalIdLookupService = (clientRef: { readonly current: Client }) =>
  useMemo(
    () => ({
      /** Never fails: without the id the customer goes on all the same. */
      async awsIdLookup(email: string) {
        const isNewest = lookups.start();
        const result = await clientRef.current.awsIdLookUp(email);
        if (!isNewest()) return;
        if (result.isError) return report('awsIdLookup - Error');
        const externalId = result.getSuccess();
        report('awsIdLookup - OK');
        if (!externalId) return; // on Android the marketing kit would end the app
        BuyContext.getState().setOnboardingDetails({ externalId });
        Actioner.trigger(keyDefs.SET_BRAZE_ID, { externalId });
      },
    }),
    [clientRef],
  );
