import type { Client } from '../../../client/Client';
import { useContent } from '../../../client/dataProviders/useContent';

/** The frequent questions, for the page that shows them. */
export function FAQDataProvider(client: Client) {
  const { content, hasError, isLoading } = useContent(client, 'FAQPage', ({ getFAQPage }) => getFAQPage());
  return { page: content, hasError, isLoading };
}
