import * as Authentication from 'expo-local-authentication';
import { Platform } from 'react-native';
import { currentAppState } from '../appState';
import { checkPermission } from '../permissions';
import type { Biometrics, Sensor } from './types';

const { FACIAL_RECOGNITION } = Authentication.AuthenticationType;

const biometrics = {
  async getSensor(): Promise<Sensor> {
    if (!(await Authentication.hasHardwareAsync())) {
      // A refused Face ID looks like a phone without a sensor.
      return { available: false, isRefused: (await checkPermission('faceId')) === 'blocked' };
    }
    if (!(await Authentication.isEnrolledAsync())) return { available: false };
    if (Platform.OS !== 'ios') return { available: true, biometryType: 'Biometrics' };
    const kinds = await Authentication.supportedAuthenticationTypesAsync();
    return { available: true, biometryType: kinds.includes(FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID' };
  },
  async prompt(promptMessage, cancelLabel) {
    // Android else refuses for good once the customer has left just as the question appeared.
    if (Platform.OS === 'android') await Authentication.cancelAuthenticate();
    const options = { promptMessage, cancelLabel, disableDeviceFallback: true };
    const answer = await Authentication.authenticateAsync(options);
    if (answer.success) return true;
    // Android says "user_cancel" then, too.
    return answer.error === 'system_cancel' || currentAppState() === 'background' ? null : false;
  },
} satisfies Biometrics;

export const { getSensor, prompt } = biometrics;
