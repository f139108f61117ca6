import { choiceOf } from '../reports/index.web';
import type { Biometrics } from './types';

/** The preview has a sensor once the sandbox's page has chosen how it answers. */
const biometrics = {
  getSensor: async () =>
    (await choiceOf('biometrics'))
      ? { available: true, biometryType: 'FaceID' as const }
      : { available: false, message: 'No biometric sensor' },
  prompt: async () => ['success', 'slow'].includes((await choiceOf('biometrics')) ?? ''),
} satisfies Biometrics;

export const { getSensor, prompt } = biometrics;
