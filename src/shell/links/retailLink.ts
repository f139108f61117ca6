/*
 * Checks the SIM that a link names and, if it can be used, loads the plans for it into the buying
 * store. A SIM that is refused or can't be checked still gives a `Success`, with a notice to show;
 * only missing plans give a failure.
 */
import { SIMChannelEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import type { SIMQuery } from '../../client/adapters/sim';
import { currentClient } from '../../client/currentClient';
import { simNotices } from '../../flows/buy/common/simNotices';
import { type ErrorResponse, type Result, Success } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import type { DynamicModalConfig } from '../../ui/modal/DynamicModalConfig';

/**
 * Only a 404 means that the number is wrong. After any other failure the notice keeps its form but
 * takes a general title and the error's own message.
 */
function explainFailure({ statusCode, message }: ErrorResponse, simNumber: string): DynamicModalConfig {
  const notice = simNotices.incorrect(simNumber);
  return statusCode === 404 ? notice : { ...notice, title: AppTexts.EMP_Title, subtitle: message };
}

/**
 * The channel goes first: a blocked SIM that was ordered online gets the notice about the order.
 * Null means no objection.
 */
function explainRefusal({ simChannel, retailBlocked }: SIMQuery) {
  if (simChannel === SIMChannelEnum.NON_RETAIL) return simNotices.orderedOnline();
  return retailBlocked ? simNotices.locked() : null;
}

/** Parameters for the link's page besides the link's own data, or a notice to show in its place. */
export type Prepared = Partial<Pick<SIMQuery, 'simProductId'>> & { notice?: DynamicModalConfig };

/** Prepares the order for a SIM from a shop. Fails when no plans came. */
export async function prepareRetailOrder(simNumber: string, code?: string): Promise<Result<Prepared, unknown>> {
  const result = await currentClient().checkSim(simNumber);
  if (!result.isOk()) return Success({ notice: explainFailure(result.getFailure(), simNumber) });
  const known = result.getSuccess();
  const refusal = explainRefusal(known);
  if (refusal) return Success({ notice: refusal });
  const { sim, msisdn, simProductId } = known;
  // Reached only without a refusal, so a refused SIM leaves the store as it was.
  const loaded = await BuyContext.getState().hydrateRetailFlow(sim, msisdn, simProductId, code);
  return loaded.isOk() ? Success({ simProductId }) : loaded;
}
