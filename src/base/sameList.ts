/** Keeps the old array when its items are equal, to avoid a re-render. */
export function sameList<List>(
  held: unknown,
  next: List,
  isSame: (a: unknown, b: unknown) => boolean = Object.is,
): List {
  if (!Array.isArray(held) || !Array.isArray(next) || held.length !== next.length) return next;
  return held.every((item, i) => isSame(item, next[i])) ? (held as List) : next;
}
