import { choiceOf, play } from '../reports/index.web';
import { type Esim, EsimSetupResultStatus } from './types';

const esim = {
  isEsimSupported: async () => (await choiceOf('esim support')) !== 'failure',
  setupEsim: () => play('esim', EsimSetupResultStatus.Success, 1500),
  isCarrierApp: async () => true,
} satisfies Esim;

export const { isEsimSupported, setupEsim, isCarrierApp } = esim;
export { EsimSetupResultStatus };
