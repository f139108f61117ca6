import type { SIMTypeEnum } from '../../base/AppEnums';
import type { Client } from '../Client';
import { useContent } from './useContent';

/** What there is to know about a kind of SIM, for the page that shows it. */
export function useSIMInfoDataProvider(client: Client, simType: SIMTypeEnum) {
  const { content, hasError, isLoading } = useContent(client, simType, ({ getSIMPage }, type) => getSIMPage(type));
  return { content, hasError, isLoading };
}
