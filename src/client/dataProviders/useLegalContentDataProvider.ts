import type { LegalTypeEnum } from '../../models/SDKModels';
import type { Client } from '../Client';
import { useContent } from './useContent';

/** One legal text, for the page that shows it. */
export function useLegalContentDataProvider(client: Client, key: LegalTypeEnum) {
  const { content, hasError, isLoading } = useContent(client, key, ({ getLegalContent }, name) =>
    getLegalContent(name),
  );
  return { legalContent: content, hasError, isLoading };
}
