/** The list that is held already when the new one says the same, so that no page is drawn again for it. */
export function sameList<List>(
  held: unknown,
  next: List,
  isSame: (a: unknown, b: unknown) => boolean = Object.is,
): List {
  if (!Array.isArray(held) || !Array.isArray(next) || held.length !== next.length) return next;
  return held.every((item, i) => isSame(item, next[i])) ? (held as List) : next;
}
