import { Emitter } from '@core/events';
import type { PushNotification } from '@platform/push';

export enum NotificationEvent {
  NOTIFICATION = 'NOTIFICATION',
  PUSH_TOKEN = 'PUSH_TOKEN',
}

interface PushPayloads {
  [NotificationEvent.NOTIFICATION]: PushNotification;
  [NotificationEvent.PUSH_TOKEN]: { token: string };
}

class PushHub extends Emitter<PushPayloads> {
  removeListener: Emitter<PushPayloads>['off'] = (event, listener) => this.off(event, listener);

  /** Some listeners stay for the whole run, and nobody may take them away. */
  get removeAllListeners(): never {
    throw new Error('removeAllListeners is not available');
  }
}

export const pushNotificationsService = new PushHub();

export function isNavigableNotification(
  notification: PushNotification,
): notification is PushNotification & { data: { appUrl: string } } {
  return typeof notification.data.appUrl === 'string';
}
