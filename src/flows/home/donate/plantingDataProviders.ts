/*
 * Two hooks that load planting content through useContent and hand it back as `page`, with the
 * loading and error flags beside it. Despite their names they must obey the rules of hooks.
 */
import { block } from '../../../base/wait';
import type { Client } from '../../../client/Client';
import { useContent } from '../../../client/dataProviders/useContent';

/** Takes at least half a second, so that nothing flickers. */
function usePlantingText(client: Client, text: 'getPlantingProgram' | 'getPlantingLocations') {
  const { content, isLoading, hasError } = useContent(client, text, (current) => block(current[text], 500));
  return { page: content, isLoading, hasError };
}

export const PlantingProgramDataProvider = (client: Client) => usePlantingText(client, 'getPlantingProgram');
export const PlantingLocationsDataProvider = (client: Client) => usePlantingText(client, 'getPlantingLocations');
