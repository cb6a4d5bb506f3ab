import { consoleLog } from '@core/utils';
import { appState } from '@platform/appState';
import { device } from '@platform/device';
import { permissions } from '@platform/permissions';
import { push } from '@platform/push';
import { system } from '@platform/system';

import { NotificationEvent, pushNotificationsService } from './pushHub';

enum AndroidChannelId {
  REMOTE = 'PINPOINT.NOTIFICATION',
}

// API level 33. From here on the request shows a prompt, so it waits for the app's own pre-ask.
const FIRST_ANDROID_WITH_PROMPT = 13;

let storedToken: string | undefined;

/** The latest push token of this run. It must never be logged. */
export function getStoredToken(): string | undefined {
  return storedToken;
}

/** An iPhone's icon would keep the number of the last push, also for the next member. */
function clearBadge(): void {
  push.setBadgeCount(0).catch(consoleLog.warn);
}

export function configurePushNotifications(): void {
  if (system.isIOS) {
    clearBadge();
    appState.onChange(clearBadge);
  }
  if (system.isAndroid) {
    push
      .createChannel({ id: AndroidChannelId.REMOTE, name: 'Notifications' })
      .then((created) => consoleLog.info(`createChannel '${AndroidChannelId.REMOTE}' returned '${created}'`))
      .catch(consoleLog.warn);
    if (Number.parseInt(device.osVersion, 10) < FIRST_ANDROID_WITH_PROMPT) {
      permissions.request('notifications').catch(consoleLog.warn);
    }
  }

  push.configure({
    onToken(token) {
      pushNotificationsService.emit(NotificationEvent.PUSH_TOKEN, { token });
      storedToken = token;
    },
    onNotification: (notification) => pushNotificationsService.emit(NotificationEvent.NOTIFICATION, notification),
    onRegistrationError: consoleLog.warn,
  });
}
