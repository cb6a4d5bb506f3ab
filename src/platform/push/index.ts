import * as Notifications from 'expo-notifications';

import type { Push, PushNotification } from './types';

export type * from './types';

function toPushNotification({ request }: Notifications.Notification, userInteraction: boolean): PushNotification {
  // On iOS the custom fields of a push that did not come through Expo's service are only in the raw payload.
  const payload = request.trigger && 'payload' in request.trigger ? request.trigger.payload : undefined;
  return { data: { ...payload, ...request.content.data }, userInteraction };
}

function launchNotification(): PushNotification | undefined {
  const response = Notifications.getLastNotificationResponse();
  return response ? toPushNotification(response.notification, true) : undefined;
}

export const push: Push = {
  async createChannel({ id, name }) {
    const options = { name, importance: Notifications.AndroidImportance.HIGH, enableVibrate: true };
    return (await Notifications.setNotificationChannelAsync(id, options)) !== null;
  },
  configure({ onToken, onNotification, onRegistrationError }) {
    Notifications.setNotificationHandler({
      handleNotification: async () => ({
        shouldShowBanner: true,
        shouldShowList: true,
        shouldPlaySound: true,
        shouldSetBadge: true,
      }),
    });
    Notifications.addNotificationReceivedListener((received) => onNotification(toPushNotification(received, false)));
    Notifications.addNotificationResponseReceivedListener(({ notification }) =>
      onNotification(toPushNotification(notification, true)),
    );

    // The first token arrives both as the answer and as an event.
    let lastToken: string | undefined;
    const reportToken = ({ data }: Notifications.DevicePushToken) => {
      if (data === lastToken) return;
      lastToken = String(data);
      onToken(lastToken);
    };
    Notifications.addPushTokenListener(reportToken);
    Notifications.getDevicePushTokenAsync().then(reportToken, (error: unknown) => onRegistrationError?.(error));

    const launch = launchNotification();
    if (launch) onNotification(launch);
  },
  getInitialNotification: async () => launchNotification(),
  async setBadgeCount(count) {
    await Notifications.setBadgeCountAsync(count);
  },
};
