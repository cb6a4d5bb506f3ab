export { configurePushNotifications, getStoredToken } from './configurePush';
export { isNavigableNotification, NotificationEvent, pushNotificationsService } from './pushHub';
