import type { BuyFlowRouteParams } from './BuyFlowRouteParams';

type Weight = 'index' | 'total';

/** How far the customer has come, by the pages that lie in the stack: what they add to the steps done, over all steps. */
export function flowProgress(routes: readonly { params?: object }[]) {
  const sum = (weight: Weight) =>
    routes.reduce((steps, { params }) => steps + ((params as BuyFlowRouteParams | undefined)?.[weight] ?? 0), 1);
  return sum('index') / sum('total');
}
