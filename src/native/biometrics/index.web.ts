/*
 * Plays Face ID with a sheet of two buttons. The choice made for 'biometrics' decides whether
 * there is a sensor.
 */
import { choiceOf, play } from '../reports/index.web';
import { showSheet } from '../reports/showSheet';
import type { Biometrics, Sensor } from './types';

const biometrics = {
  getSensor: async (): Promise<Sensor> =>
    (await choiceOf('biometrics')) === 'failure' ? { available: false } : { available: true, biometryType: 'FaceID' },
  async prompt(message, cancelLabel) {
    const buttons = ['Look at the phone', cancelLabel];
    const isLooking = (await showSheet({ title: 'Face ID', text: message, buttons })) === buttons[0];
    // Any answer but the first button gives false without playing anything, and a failure that is
    // played becomes false, too.
    return isLooking && play('biometrics', true).catch(() => false);
  },
} satisfies Biometrics;

export const { getSensor, prompt } = biometrics;
