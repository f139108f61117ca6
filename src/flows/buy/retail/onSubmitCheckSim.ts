/*
 * Decides whether a SIM may go into the order. The exported callback wraps the check in the page's
 * loading state; the check asks the server and then ends in a modal through `refuse`, in a message
 * on the page itself, or at the plans. The order store is written only on the way to the plans.
 */
import { Actioner, keyDefs } from '../../../base/Actioner';
import { SIMChannelEnum } from '../../../base/AppEnums';
import { isStillOn } from '../../../base/isStillOn';
import { currentClient } from '../../../client/currentClient';
import { AnalyticsContext } from '../../../stores/analytics/AnalyticsContext';
import { FormsNamesEnum } from '../../../stores/analytics/forms';
import { BuyContext } from '../../../stores/buy/BuyContext';
import type { DynamicModalConfig } from '../../../ui/modal/DynamicModalConfig';
import type { SimCardSubmitCallback } from '../../common/sim/routeParams';
import { simNotices } from '../common/simNotices';

type Page = Parameters<SimCardSubmitCallback>[1];

function refuse({ navigation }: Page, reason: string, config: DynamicModalConfig) {
  AnalyticsContext.getState().logFormStep(FormsNamesEnum.APP_ACTIVATE_RETAIL_SIM, reason);
  Actioner.trigger(keyDefs.FORM_ERROR, reason);
  navigation.navigate('DynamicModalPage', { config });
}

async function check(simNumber: string, page: Page) {
  const result = await currentClient().checkSim(simNumber);
  // Asked after the answer has come, because the page can be left while the request runs; a late
  // answer would otherwise open a modal or the plans over another page.
  if (!(await isStillOn(page.navigation))) return; // the customer has gone back, maybe to order another SIM
  if (!result.isOk()) {
    const { statusCode, message } = result.getFailure();
    // Only a 404 is laid to the number and opens a modal; another status, say 500, puts the
    // failure's message on the page.
    if (statusCode === 404) refuse(page, 'Incorrect SIM', simNotices.incorrect(simNumber));
    else page.setForcedMessage(message);
    return;
  }
  // Until the SIM is accepted, it changes nothing in the order.
  const { simChannel, retailBlocked, simProductId, msisdn, sim } = result.getSuccess();
  // The channel is looked at first, so a blocked SIM that was ordered online gets the notice about
  // the online order.
  if (simChannel === SIMChannelEnum.NON_RETAIL) {
    refuse(page, 'SIM Ordered Online', simNotices.orderedOnline());
  } else if (retailBlocked) {
    refuse(page, 'SIM Locked', simNotices.locked());
  } else {
    BuyContext.getState().setRetailSim({ simProductId, msisdn, iccid: sim });
    page.navigation.navigate('RetailChoosePlanPage', { simProductId });
  }
}

/** Goes on to the plans with a SIM from a shop, or says why it can't be used. */
export const onSubmitCheckSim: SimCardSubmitCallback = async (simNumber, page) => {
  page.setIsLoading(true);
  await check(simNumber, page);
  page.setIsLoading(false);
};
