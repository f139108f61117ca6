import { Platform } from 'react-native';
import * as Phone from 'react-native-permissions';
import type { Permission, PermissionStatus, Permissions } from './types';

const { IOS, ANDROID } = Phone.PERMISSIONS;
const names: Record<Permission, Phone.Permission | null> = {
  camera: Platform.OS === 'ios' ? IOS.CAMERA : ANDROID.CAMERA,
  faceId: Platform.OS === 'ios' ? IOS.FACE_ID : null,
  tracking: Platform.OS === 'ios' ? IOS.APP_TRACKING_TRANSPARENCY : null,
  notifications: null, // asked for by calls of its own
};

const read = (status: Phone.PermissionStatus): PermissionStatus => (status === 'limited' ? 'granted' : status);

const permissions = {
  async checkPermission(permission) {
    if (permission === 'notifications') return read((await Phone.checkNotifications()).status);
    const name = names[permission];
    return name ? read(await Phone.check(name)) : 'unavailable';
  },
  async requestPermission(permission) {
    if (permission === 'notifications') {
      return read((await Phone.requestNotifications(['alert', 'badge', 'sound'])).status);
    }
    const name = names[permission];
    return name ? read(await Phone.request(name)) : 'unavailable';
  },
} satisfies Permissions;

export const { checkPermission, requestPermission } = permissions;
