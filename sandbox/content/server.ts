/*
 * Answers requests for entries and assets over HTTP. A request passes the token check, a filter
 * picks the entries, and `pack` replaces nested entries and assets with links and collects them
 * beside the items. The host of the request goes into the picture addresses, so they fit the
 * address by which the caller came in.
 */
import { Hono } from 'hono';
import { assets, type Entry, entries } from './entries';

const isEntry = (value: any): value is Entry => Boolean(value?.id && value.type && value.fields);
const isAsset = (value: any): value is { asset: string } => typeof value?.asset === 'string';

const assetRecord = (id: string, host: string) => ({
  sys: { id, type: 'Asset' },
  fields: {
    title: id,
    file: { url: `//${host}/pictures/${assets[id]}.png`, contentType: 'image/png', fileName: id },
  },
});

/** Entries travel apart: each field that holds one only links to it. */
function pack(roots: Entry[], host: string) {
  // Keyed by id, so what several fields link to is sent once.
  const includes = { Entry: new Map<string, object>(), Asset: new Map<string, object>() };
  const link = (value: any): unknown => {
    if (Array.isArray(value)) return value.map(link);
    if (isAsset(value)) {
      includes.Asset.set(value.asset, assetRecord(value.asset, host));
      return { sys: { type: 'Link', linkType: 'Asset', id: value.asset } };
    }
    if (!isEntry(value)) return value;
    // `record` calls `link` for the fields in turn, so nested entries are collected at any depth.
    // Entries must not hold each other in a circle, or this would not end.
    includes.Entry.set(value.id, record(value));
    return { sys: { type: 'Link', linkType: 'Entry', id: value.id } };
  };
  const record = ({ id, type, fields }: Entry): object => ({
    sys: { id, type: 'Entry', contentType: { sys: { type: 'Link', linkType: 'ContentType', id: type } } },
    fields: Object.fromEntries(Object.entries(fields).map(([name, value]) => [name, link(value)])),
  });
  // This must come before `includes` is read: `record` fills it while it builds the items.
  const items = roots.map(record);
  return { items, includes: { Entry: [...includes.Entry.values()], Asset: [...includes.Asset.values()] } };
}

/** The content service, as far as the app asks it. */
export function content() {
  const app = new Hono();
  const base = '/spaces/:space/environments/:environment';
  // Stands before the routes because Hono runs handlers in the order in which they are added.
  app.use(async (c, next) => {
    const isAllowed = c.req.header('Authorization')?.startsWith('Bearer ') || c.req.query('access_token');
    return isAllowed ? next() : c.json({ sys: { type: 'Error', id: 'AccessTokenInvalid' } }, 401);
  });
  app.get(`${base}/entries`, (c) => {
    // `sys.id` wins over plain `id`. An empty id or type filters nothing, while an empty key is
    // compared as it is.
    const { id: plainId, 'sys.id': id = plainId, content_type: type, 'fields.key': key } = c.req.query();
    const found = entries().filter(
      (entry) =>
        (!id || entry.id === id) && (!type || entry.type === type) && (key === undefined || entry.fields.key === key),
    );
    const { host, origin } = new URL(c.req.url);
    const reply = { sys: { type: 'Array' }, total: found.length, skip: 0, limit: 100, ...pack(found, host) };
    // Links are opened as they stand, so they need the address under which the phone reaches the sandbox.
    return c.json(JSON.parse(JSON.stringify(reply).replaceAll('"uri":"/', `"uri":"${origin}/`)));
  });
  app.get(`${base}/assets/:id`, (c) => {
    const id = c.req.param('id')!;
    if (!assets[id]) return c.json({ sys: { type: 'Error', id: 'NotFound' }, message: 'Not found' }, 404);
    return c.json(assetRecord(id, new URL(c.req.url).host));
  });
  return app;
}
