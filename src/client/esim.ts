import * as native from '../native/esim';
import type { Esim } from '../native/esim/types';

const phone: Esim = native;
const { EsimSetupResultStatus } = native;

/** "LPA:1$", the server that holds the profile, "$" and the profile's id. What may follow is of no use here. */
const activationCodeForm = /^LPA:1\$([A-Za-z\d.-]*)\$([^$]*)/;

export const detectIsEsimSupported = () => phone.isEsimSupported();

/** Installs an order's eSIM on this phone; rejects unless the phone says that it is installed. */
export async function setupESIM(activationCode: string | null, confirmationCode?: string | null) {
  const [, host, matchingId] = activationCodeForm.exec(activationCode ?? '') ?? [];
  if (host === undefined) throw new Error('Invalid activation code');
  const status = await phone.setupEsim({ host, matchingId, confirmationCode });
  if (status !== EsimSetupResultStatus.Success) {
    throw new Error(`The eSIM was not installed: ${EsimSetupResultStatus[status]}`);
  }
  return status;
}
