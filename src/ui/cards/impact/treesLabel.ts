/** A label such as "trees planted on your behalf", for one tree as well. */
export const treesLabel = (label: string, count: number | string | null) =>
  count === 1 ? label.replace('trees', 'tree') : label;
