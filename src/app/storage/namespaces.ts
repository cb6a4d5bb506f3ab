/** The plain stores. Each value names a store on the device, so it must never change. */
export enum StorageNamespace {
  AppUpdateAvailable = 'AppUpdateAvailable',
  AuthSDK = 'AuthSDK',
  Benefits = 'Benefits',
  Dashboard = 'Dashboard',
  DeviceRegistration = 'DeviceRegistration',
  Environment = 'Environment',
  IDCard = 'IDCard',
  MicroApps = 'MicroApps',
  NotificationsAsk = 'NotificationsAsk',
  PersistentAppState = 'PersistentAppState',
}

/** The encrypted stores. Each value is the prefix of that store's keys. */
export enum SecureStorageNamespace {
  AuthSDK = 'auth',
  HealthData = 'healthData',
  HealthPass = 'healthPass',
  Logging = 'logging',
  LumenoIDCard = 'lumenoIdCard',
}
