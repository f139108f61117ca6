const isSame = (a: object, b: object) => JSON.stringify(a) === JSON.stringify(b);

/** The records of the next list that are new or differ from their counterpart in the current one. */
export const collDiff =
  <Item extends object>(current: Item[]) =>
  (next: Item[]) =>
  (key: keyof Item) =>
    next.filter((item) => {
      const counterpart = current.find((old) => old[key] === item[key]);
      return !counterpart || !isSame(counterpart, item);
    });
