import { optionalPayload } from '../attempt';
import type { HttpClient } from '../http';

/** What the app keeps for the customer on the back end: one map, read and written whole. */
type Preferences = Record<string, any>;

const PATH = '/account/preferences';
let lastChange: Promise<unknown> = Promise.resolve();

/** An account without preferences yet has an empty map. */
export const readPreferences = async (http: HttpClient): Promise<Preferences> =>
  optionalPayload(await http.get(PATH)) ?? {};

/**
 * Changes the map. Changes are queued, also those of several clients: two at once would read the same map, and the later
 * one would undo the earlier.
 */
export function changePreferences(http: HttpClient, change: (stored: Preferences) => Preferences) {
  const mine = lastChange.then(async () => http.post(PATH, change(await readPreferences(http))));
  lastChange = mine.catch(() => undefined);
  return mine;
}
