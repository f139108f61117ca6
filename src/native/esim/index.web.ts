/*
 * Plays the phone's eSIM functions in the browser preview, without installing anything.
 */
import { choiceOf, play } from '../reports/index.web';
import { type Esim, EsimSetupResultStatus } from './types';

const esim: Esim = {
  // Support is assumed unless the choice is exactly 'failure'.
  isEsimSupported: async () => (await choiceOf('esim support')) !== 'failure',
  setupEsim: () => play('esim', EsimSetupResultStatus.Success, 1500),
  isCarrierApp: async () => true,
};

export const { isEsimSupported, setupEsim, isCarrierApp } = esim;
export { EsimSetupResultStatus };
