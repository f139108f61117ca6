import type { SIMChannelEnum, SIMTypeEnum } from '../../base/AppEnums';
import { attempt, payload } from '../attempt';
import type { HttpClient } from '../http';
import type { Outcome } from '../Outcome';
import type { ProductId } from './products';

/** What is known of a SIM bought in a shop. */
export type SIMQuery = {
  simChannel: SIMChannelEnum;
  simType: SIMTypeEnum;
  simProductId: ProductId | null;
  /** The SIM may not be activated through the app. */
  retailBlocked: boolean;
  msisdn: string;
  sim: string;
};

export const createHALMSimAdapter = (http: HttpClient) => ({
  checkSim: (sim: string): Outcome<SIMQuery> =>
    attempt(() => http.get('/sim/query', { params: { sim } }).then(payload)),
});
