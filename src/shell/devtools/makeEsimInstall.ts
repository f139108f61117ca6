import { AppConfig } from '../../base/AppConfig';
import type { EsimRoutes } from '../../base/AppEnums';
import type { EsimInstall } from '../../native/esim/types';

/** What the tester entered. */
export type EsimForm = {
  matchingId: string;
  confirmationCode: string;
  isProductionServer: boolean;
  /** Whether the route is handed on; without it the phone chooses. */
  hasRoute: boolean;
  route?: EsimRoutes;
};

/** What the phone is asked to install; nothing while something is missing. Only iPhones ask for a confirmation code. */
export function makeEsimInstall(form: EsimForm, platform: 'ios' | 'android'): EsimInstall | undefined {
  const { matchingId, confirmationCode, isProductionServer, hasRoute, route } = form;
  if (!matchingId || (platform === 'ios' && !confirmationCode)) return undefined;
  const { productionSMDPAddress, stagingSMDPAddress } = AppConfig.debug;
  const host = isProductionServer ? productionSMDPAddress : stagingSMDPAddress;
  return { host, matchingId, confirmationCode, ...(hasRoute && { LPARoute: route }) };
}
