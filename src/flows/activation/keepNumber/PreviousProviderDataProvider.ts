/*
 * Loads the page of previous providers through the client and gives it out with its loading and
 * error flags.
 */
import { block } from '../../../base/wait';
import type { Client } from '../../../client/Client';
import { useContent } from '../../../client/dataProviders/useContent';
import { PreviousProviderPage } from '../../../models/SDKModels';

const empty = PreviousProviderPage.ConstructEmpty();

/** The providers that numbers can be brought from. */
export function PreviousProviderDataProvider(client: Client) {
  const { content, hasError } = useContent(client, 'previousProviders', ({ getPreviousProviderPage }) =>
    block(getPreviousProviderPage, 500),
  );
  // Content outranks an error: once there is some, both flags are false. Until then `page` is the
  // empty one, never undefined.
  return { page: content ?? empty, isLoading: !content && !hasError, hasError: !content && hasError };
}
