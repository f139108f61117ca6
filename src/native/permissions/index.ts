import { Platform } from 'react-native';
import * as Phone from 'react-native-permissions';
import { currentAppState } from '../appState';
import { soon } from '../soon';
import type { Permission, PermissionStatus, Permissions } from './types';

const { IOS, ANDROID } = Phone.PERMISSIONS;

/** From Android 11 on, every app may save to the folder of downloads. */
const asksForStorage = Platform.OS === 'android' && Number(Platform.Version) < 30;

/** A name to ask the phone for, or what holds without asking. Notifications have calls of their own. */
const names: Record<Exclude<Permission, 'notifications'>, Phone.Permission | 'granted' | 'unavailable'> = {
  camera: Platform.OS === 'ios' ? IOS.CAMERA : ANDROID.CAMERA,
  faceId: Platform.OS === 'ios' ? IOS.FACE_ID : 'unavailable',
  storage: asksForStorage ? ANDROID.WRITE_EXTERNAL_STORAGE : 'granted',
  tracking: Platform.OS === 'ios' ? IOS.APP_TRACKING_TRANSPARENCY : 'unavailable',
};

/** "limited" allows what we ask for, such as quiet notifications. */
const read = (status: Phone.PermissionStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

async function ask(permission: Exclude<Permission, 'notifications'>, question: typeof Phone.check) {
  const name = names[permission];
  return name === 'granted' || name === 'unavailable' ? name : read(await question(name));
}

/**
 * Answers when the prompt closes. If access was granted before, iOS shows no prompt and never answers; a stored refusal
 * answers at once.
 */
async function askForFaceId(): Promise<PermissionStatus> {
  const answer = ask('faceId', Phone.request);
  return (await soon(answer)) ?? (currentAppState() === 'active' ? 'granted' : answer);
}

const permissions = {
  checkPermission: async (permission) =>
    permission === 'notifications' ? read((await Phone.checkNotifications()).status) : ask(permission, Phone.check),
  async requestPermission(permission) {
    if (permission === 'faceId') return askForFaceId();
    if (permission !== 'notifications') return ask(permission, Phone.request);
    return read((await Phone.requestNotifications(['alert', 'badge', 'sound'])).status);
  },
} satisfies Permissions;

export const { checkPermission, requestPermission } = permissions;
