export { configurePushNotifications, getStoredToken } from './configurePush';
export type { PushPreferencesService } from './pushPreferences';
export { isNavigableNotification, NotificationEvent, pushNotificationsService } from './pushHub';
