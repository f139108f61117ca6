/** A key of the action hub. The payload of a sensitive key holds personal data. */
export type ActionKey = { readonly label: string; readonly sensitive: boolean };

/** Makes a group of keys, each labelled with its own name. */
export function defineKeys<Name extends string>(names: Record<Name, 'open' | 'sensitive'>) {
  const keys = Object.entries<string>(names).map(([label, kind]) => [
    label,
    { label, sensitive: kind === 'sensitive' },
  ]);
  return Object.fromEntries(keys) as Readonly<Record<Name, ActionKey>>;
}
