export type Permission = 'camera' | 'files' | 'location' | 'notifications';

/** `denied` can be asked again; `blocked` changes only in the system settings. */
export type PermissionStatus = 'granted' | 'undetermined' | 'denied' | 'blocked';

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's prompt if it is still needed. */
  request(permission: Permission): Promise<PermissionStatus>;
}
