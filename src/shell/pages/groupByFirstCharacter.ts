/** Sections of a long list. Capitals, accents and digits count as they are written, and sort by their codes. */
export function groupByFirstCharacter(items: string[]) {
  const groups = new Map<string, string[]>();
  for (const item of items) {
    const [first = ''] = item;
    const group = groups.get(first);
    if (group) group.push(item);
    else groups.set(first, [item]);
  }
  return [...groups].map(([title, data]) => ({ title, data })).sort((a, b) => (a.title < b.title ? -1 : 1));
}
