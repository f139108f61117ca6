import type { ActionRecord } from '../../base/Actioner';

export type FlatRecord = Record<string, string | number | boolean | null | undefined>;

/** Models, events and errors are no records: what they hold is not meant for analytics. */
const isRecord = (value: unknown): value is object => {
  const prototype = typeof value === 'object' && value !== null ? Object.getPrototypeOf(value) : undefined;
  return prototype === Object.prototype || prototype === null;
};
const isPlain = (value: unknown): value is FlatRecord[string] =>
  value === null || !['object', 'function'].includes(typeof value);

/**
 * Analytics services take flat records only. What nested records hold stands under its own name, unless a record further
 * out has that name; what lists hold is numbered: { items: ['a'] } gives { items_0: 'a' }.
 */
export function flattenForAnalytics({ actionKey, ...fields }: ActionRecord): FlatRecord {
  const flat: FlatRecord = {};
  const prefixes = new Map<object, string>([[fields, '']]);
  // The loop also visits what it adds, so outer records come first, and each one once.
  for (const [container, prefix] of prefixes) {
    for (const [key, value] of Object.entries(container)) {
      const name = prefix + key;
      const isInList = prefix !== '' || Array.isArray(value);
      if (isPlain(value)) flat[name] = Object.hasOwn(flat, name) ? flat[name] : value;
      else if (Array.isArray(value) || isRecord(value)) prefixes.set(value, isInList ? `${name}_` : '');
    }
  }
  return flat;
}
