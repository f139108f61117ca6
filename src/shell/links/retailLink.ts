import { SIMChannelEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import type { SIMQuery } from '../../client/adapters/sim';
import { currentClient } from '../../client/currentClient';
import { simNotices } from '../../flows/buy/common/simNotices';
import type { ErrorResponse } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import type { DynamicModalConfig } from '../../ui/modal/DynamicModalConfig';

function explainFailure({ statusCode, message }: ErrorResponse, simNumber: string): DynamicModalConfig {
  const notice = simNotices.incorrect(simNumber);
  return statusCode === 404 ? notice : { ...notice, title: AppTexts.EMP_Title, subtitle: message };
}

function explainRefusal({ simChannel, retailBlocked }: SIMQuery) {
  if (simChannel === SIMChannelEnum.NON_RETAIL) return simNotices.orderedOnline();
  return retailBlocked ? simNotices.locked() : null;
}

/**
 * Prepares the order for a SIM from a shop. Gives what the plan page has to know of it, or what to tell the customer;
 * null: no plans came.
 */
export async function prepareRetailOrder(simNumber: string, code?: string) {
  const result = await currentClient().checkSim(simNumber);
  if (!result.isOk()) return { notice: explainFailure(result.getFailure(), simNumber) };
  const known = result.getSuccess();
  const refusal = explainRefusal(known);
  if (refusal) return { notice: refusal };
  const { sim, msisdn, simProductId } = known;
  const loaded = await BuyContext.getState().hydrateRetailFlow(sim, msisdn, simProductId, code);
  return loaded.isOk() ? { simProductId } : null;
}
