export type Permission = 'camera' | 'faceId' | 'notifications' | 'storage' | 'tracking';

/**
 * "denied" can still be asked for; "blocked" only changes in the phone's settings. "unavailable": this phone has nothing
 * of the kind, such as Face ID on a phone with a fingerprint sensor, or app tracking outside iOS.
 */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  checkPermission(permission: Permission): Promise<PermissionStatus>;
  requestPermission(permission: Permission): Promise<PermissionStatus>;
};
