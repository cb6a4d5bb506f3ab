/*
 * Fetches a member's in-app messages and sends back the member's response to them. The commercial
 * service passes each body through an adapter and keeps the converted messages in one cache, which
 * sending feedback also clears, so the next read goes to the back end again. The Tolva service
 * offers the same two methods but rejects both.
 */
import { SimpleCache } from '@core/cache';
import type { Logger } from '@core/host';
import type { Dashboard } from '@core/models';
import { AbstractService, type BaseServiceContext } from '@core/service';

import { GET_IN_APP_NOTIFICATIONS, POST_NOTIFICATIONS_FEEDBACK } from '../endpoints';
import {
  CommercialGetInAppNotificationsAdapter,
  CommercialNotificationFeedbackAdapter,
  type InAppMessage,
  type NotificationFeedback,
} from './adapters';

export interface LoggingContext extends BaseServiceContext {
  logger: Logger;
}

type NotificationsScreen = Dashboard.Notifications.InAppNotificationsScreen;

export abstract class InAppNotificationService extends AbstractService<LoggingContext> {
  abstract getInAppNotifications(screen: NotificationsScreen): Promise<{ messages: InAppMessage[] }>;
  abstract giveNotificationFeedback(feedback: NotificationFeedback): Promise<void>;
}

export class CommercialInAppNotificationService extends InAppNotificationService {
  private readonly cache = new SimpleCache<{ messages: InAppMessage[] }>();
  /**
   * Built from `this.context` in a field initialiser, so the context must be in place before the
   * fields are set up.
   */
  private readonly getInAppNotificationsAdapter = new CommercialGetInAppNotificationsAdapter(this.context);
  private readonly notificationFeedbackAdapter = new CommercialNotificationFeedbackAdapter();

  getInAppNotifications(screen: NotificationsScreen) {
    return this.cache.getCachedOrExecute(async () => {
      const body = await this.serviceProvider.callService(GET_IN_APP_NOTIFICATIONS.setParams({ screen }));
      return this.getInAppNotificationsAdapter.transformResponse(body);
    });
  }

  async giveNotificationFeedback(feedback: NotificationFeedback) {
    // A representative may not answer in the member's place.
    if (this.context.state?.memberContext?.emulation) return;
    // Built before the cache is touched; the emulation check above returns earlier still, so a
    // representative's click leaves the cached messages alone.
    const body = this.notificationFeedbackAdapter.transformRequest(feedback);
    await this.cache.executeAndClear(() => this.serviceProvider.callService(POST_NOTIFICATIONS_FEEDBACK, body));
  }
}

/**
 * Returns a rejected promise rather than throwing, so callers handle it like a failed request.
 */
const refuse = () => Promise.reject(new Error('not implemented for tolva'));

export class TolvaInAppNotificationService extends InAppNotificationService {
  getInAppNotifications = refuse;
  giveNotificationFeedback = refuse;
}
