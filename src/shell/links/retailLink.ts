import { SIMChannelEnum } from '../../base/AppEnums';
import { AppTexts } from '../../base/AppTexts';
import type { SIMQuery } from '../../client/adapters/sim';
import { fillText } from '../../models/formatters/fillText';
import type { ErrorResponse } from '../../models/SDKModels';
import { BuyContext } from '../../stores/buy/BuyContext';
import { currentClient } from '../../stores/currentClient';
import type { DynamicModalConfig } from '../../ui/modal/DynamicModalConfig';
import { loginFlow } from '../start/startFlows';

const { SCIP_OnlineModal, SCIP_RetailBlocked, SCIP_Incorrect, EMP_Title } = AppTexts;

const notice = (iconRef: string, texts: typeof SCIP_Incorrect, more?: DynamicModalConfig): DynamicModalConfig => ({
  theme: 'pink',
  showHelp: true,
  iconRef,
  title: texts.Title,
  subtitle: texts.Subtitle,
  primaryButton: texts.PrimaryButton,
  ...more,
});

function explainFailure({ statusCode, message }: ErrorResponse, simNumber: string) {
  const subtitle = fillText(SCIP_Incorrect.Subtitle, { msisdn: simNumber.slice(-10) });
  if (statusCode === 404) return notice('error', SCIP_Incorrect, { subtitle });
  return notice('error', SCIP_Incorrect, { title: EMP_Title, subtitle: message });
}

function explainRefusal({ simChannel, retailBlocked }: SIMQuery) {
  if (simChannel === SIMChannelEnum.NON_RETAIL) {
    return notice('security', SCIP_OnlineModal, { onPrimaryAction: () => void loginFlow(), forcePop: false });
  }
  return retailBlocked ? notice('lock', SCIP_RetailBlocked) : null;
}

/** Prepares the order for a SIM from a shop. Gives what the plan page has to know of it, or what to tell the customer. */
export async function prepareRetailOrder(simNumber: string, code?: string) {
  const result = await currentClient().checkSim(simNumber);
  if (!result.isOk()) return { notice: explainFailure(result.getFailure()!, simNumber) };
  const known = result.getSuccess()!;
  const refusal = explainRefusal(known);
  if (refusal) return { notice: refusal };
  const { sim, msisdn, simProductId } = known;
  await BuyContext.getState().hydrateRetailFlow(sim, msisdn, simProductId, code);
  return { simProductId };
}
