import type { System } from './system';

/** What the native project must name before the app may ask: on Android the permission, on iOS the usage text. */
const NAMES = {
  camera: { android: 'android.permission.CAMERA', ios: 'NSCameraUsageDescription' },
  files: { android: 'android.permission.WRITE_EXTERNAL_STORAGE', ios: undefined },
  location: { android: 'android.permission.ACCESS_FINE_LOCATION', ios: 'NSLocationWhenInUseUsageDescription' },
  notifications: { android: 'android.permission.POST_NOTIFICATIONS', ios: undefined },
};

type Permission = keyof typeof NAMES;

/** The system's questions, which this member always answers with yes. */
export class Permissions {
  private readonly granted = new Set<Permission>();

  constructor(
    private readonly system: System,
    private readonly named: readonly string[],
  ) {}

  check(permission: Permission) {
    const granted = this.granted.has(permission);
    return { canAskAgain: true, expires: 'never', granted, status: granted ? 'granted' : 'undetermined' };
  }

  /** Android refuses what isn't named without a question. iOS ends the app. */
  request(permission: Permission) {
    const name = NAMES[permission][this.system.os];
    if (!name || this.named.includes(name)) this.granted.add(permission);
    else this.system.report(`asks for the ${permission}, but the native project lacks ${name}`);
    return this.check(permission);
  }

  /** As React Native's own module asks, by the system's name. */
  requestByName(name: string): boolean {
    const [permission] = Object.entries(NAMES).find(([, { android }]) => android === name) ?? [];
    return permission !== undefined && this.request(permission as Permission).granted;
  }

  use(permission: Permission): void {
    if (!this.granted.has(permission)) this.system.report(`uses the ${permission} without having asked`);
  }
}
