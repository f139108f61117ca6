import type { ContentEntry } from '../models/content/pageItems';

type ContentRecord = ContentEntry & { sys: { type: string } };
type Reply = { items: ContentRecord[]; includes?: Record<string, ContentRecord[]> };

const keyOf = (type: string, id: string) => `${type} ${id}`;

/**
 * The entries of a reply of the content service, with their links replaced by the entries and files that come beside them.
 * Unpublished ones are missing there, and stay links.
 */
export function resolveLinks({ items, includes = {} }: Reply): ContentEntry[] {
  const records = [...items, ...Object.values(includes).flat()];
  const known = new Map(records.map((record) => [keyOf(record.sys.type, record.sys.id), record]));
  const resolve = (value: any): unknown => {
    if (typeof value !== 'object' || !value) return value;
    if (value.sys?.type === 'Link') return known.get(keyOf(value.sys.linkType, value.sys.id)) ?? value;
    for (const [key, inner] of Object.entries(value)) value[key] = resolve(inner);
    return value;
  };
  for (const { fields } of records) resolve(fields);
  return items;
}
