/*
 * Builds a reader for one space of the content service. Every request goes through one helper that
 * adds the token and the time limit; entries then have their links resolved, while assets are
 * returned as they come. Failures reject, so callers have to catch them.
 */
import { send } from '../native/http';
import { resolveLinks } from './resolveLinks';

/**
 * Exported because the product pictures compare elapsed time with it to tell a timeout from a
 * quick refusal.
 */
export const CONTENT_TIMEOUT = 2000;

type Settings = { contentfulHost: string; contentfulAccessToken: string; contentfulSpace: string };
type ContentAsset = { fields: { file?: { url: string } } };
export type ContentClient = ReturnType<typeof createContentClient>;

const addressOf = (host: string) => (/^https?:/.test(host) ? host : `https://${host || 'cdn.contentful.com'}`);

/** Reads from the content service. Linked entries and files stand in place of their links. */
export function createContentClient({ contentfulHost, contentfulAccessToken, contentfulSpace }: Settings) {
  const root = `${addressOf(contentfulHost)}/spaces/${contentfulSpace}/environments/master`;
  const headers = { Authorization: `Bearer ${contentfulAccessToken}` };
  const get = async (path: string, params?: object) =>
    (await send({ url: root + path, params, headers, timeout: CONTENT_TIMEOUT })).data;
  const getEntries = async (query: object) => resolveLinks(await get('/entries', query));

  return {
    getEntries,
    async getEntry(id: string, query?: { include: number }) {
      // Asks for a list filtered by id, so that links are resolved here too. An empty id sends no
      // request and ends in the error below.
      const [entry] = id ? await getEntries({ 'sys.id': id, ...query }) : []; // without one the service sends any entry
      if (!entry) throw new Error('The resource could not be found.');
      return entry;
    },
    getAsset: (id: string): Promise<ContentAsset> => get(`/assets/${encodeURIComponent(id)}`),
  };
}
