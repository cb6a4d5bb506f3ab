export type Permission = 'camera' | 'files' | 'location' | 'notifications';

/** `denied` can be asked again; `blocked` changes only in the system settings. */
export type PermissionStatus = 'granted' | 'undetermined' | 'denied' | 'blocked';

export interface PermissionRationale {
  title: string;
  message: string;
  buttonPositive: string;
  buttonNegative: string;
  buttonNeutral: string;
}

export interface Permissions {
  check(permission: Permission): Promise<PermissionStatus>;
  /** Shows the system's prompt if it is still needed. Android puts `rationale` before the one for files. */
  request(permission: Permission, rationale?: PermissionRationale): Promise<PermissionStatus>;
}
