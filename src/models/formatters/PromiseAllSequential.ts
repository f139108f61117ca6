/** Runs the step on one element after the other, so that each sees what the earlier ones did. */
export async function PromiseAllSequential<Item, Done>(step: (item: Item) => Promise<Done>, list: readonly Item[]) {
  const results: Done[] = [];
  for (const item of list) results.push(await step(item));
  return results;
}
