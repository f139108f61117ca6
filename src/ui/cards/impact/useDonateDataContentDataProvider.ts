import { block } from '../../../base/wait';
import type { Client } from '../../../client/Client';
import { useContent } from '../../../client/dataProviders/useContent';

/** What donating data is about. Takes at least half a second, so that the spinner doesn't flicker. */
export function useDonateDataContentDataProvider(client: Client) {
  const { content, isLoading, hasError } = useContent(client, 'donateData', ({ getDonateDataContent }) =>
    block(getDonateDataContent, 500),
  );
  return { page: content, isLoading, hasError };
}
