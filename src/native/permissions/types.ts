export type Permission = 'camera' | 'faceId' | 'notifications' | 'tracking';

/** "denied" can still be asked for; "blocked" only changes in the phone's settings. */
export type PermissionStatus = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type Permissions = {
  checkPermission(permission: Permission): Promise<PermissionStatus>;
  requestPermission(permission: Permission): Promise<PermissionStatus>;
};
