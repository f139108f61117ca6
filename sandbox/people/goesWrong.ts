import { requests } from '../halm';
import type { Mishap } from '../world/mishaps';
import { Refusal } from '../world/Refusal';
import type { World } from '../world/World';

const contentPath = '/content/spaces/:space/environments/:environment';

/** The requests to other services than the operator's, with their paths. */
export const otherRequests: Record<string, string> = {
  'GET content/entries': `${contentPath}/entries`,
  'GET content/assets': `${contentPath}/assets/:id`,
  'GET psma/suggestions': '/psma/predictive/address',
  'GET psma/address': '/psma/predictive/address/:id',
  'POST gateway/card': '/gateway/v1/payment_methods/credit_cards',
};

export const allRequests = [...requests, ...Object.keys(otherRequests)].sort();

const isKind = (kind: string) => ['refused', 'lost', 'late', 'page'].includes(kind);

/** The switch for a single request, on the sandbox's page and in tests. */
export const goesWrong = (world: World) => ({
  /** From now on the request goes wrong, as often as `times` says or until `goRight`. */
  goWrong(
    request: string,
    kind: Mishap['kind'] = 'refused',
    { status = 429, times = null }: Partial<Pick<Mishap, 'status' | 'times'>> = {},
  ) {
    if (!allRequests.includes(request) || !isKind(kind))
      throw new Refusal(400, `No such request or mishap: ${request}`);
    world.mishap = { request, kind, status, times };
  },
  goRight() {
    world.mishap = null;
  },
});
