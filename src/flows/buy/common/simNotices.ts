/*
 * Builds the modal configurations that explain why a SIM can't be used. They share one look
 * through notice and differ in icon, texts and action.
 */
import { AppTexts } from '../../../base/AppTexts';
import { fillText } from '../../../models/formatters/fillText';
import { loginFlow } from '../../../start/startFlows';
import type { DynamicModalConfig } from '../../../ui/modal/DynamicModalConfig';

const { SCIP_OnlineModal, SCIP_RetailBlocked, SCIP_Incorrect } = AppTexts;

const notice = (iconRef: string, texts: typeof SCIP_Incorrect): DynamicModalConfig => ({
  theme: 'pink',
  showHelp: true,
  iconRef,
  title: texts.Title,
  subtitle: texts.Subtitle,
  primaryButton: texts.PrimaryButton,
});

/** Why an order can't go on with a SIM that the customer holds. */
export const simNotices = {
  /** There is an account already. */
  orderedOnline: (): DynamicModalConfig => ({
    ...notice('security', SCIP_OnlineModal),
    // The promise is dropped on purpose: the modal doesn't wait for the login.
    onPrimaryAction: () => void loginFlow(),
    forcePop: false,
  }),
  locked: () => notice('lock', SCIP_RetailBlocked),
  // Its subtitle replaces the unfilled one from notice. With 123456789012 it shows 3456789012; ten
  // characters or fewer stay whole.
  incorrect: (simNumber: string): DynamicModalConfig => ({
    ...notice('error', SCIP_Incorrect),
    subtitle: fillText(SCIP_Incorrect.Subtitle, { msisdn: simNumber.slice(-10) }),
  }),
};
