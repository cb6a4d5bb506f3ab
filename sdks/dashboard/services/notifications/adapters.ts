/*
 * Converts between the back end's notification shapes and those the dashboard uses. Incoming
 * messages have `desc` and `modalHeader` renamed to `description` and `drawerHeader`, and outgoing
 * feedback has `messageId` renamed to `msgId`. A body without a message list is an error, while a
 * message of unknown intent is only logged.
 */
import type { Logger } from '@core/host';
import { Dashboard, isOfEnumType } from '@core/models';
import { AbstractAdapter } from '@core/service';

import type { InAppMessageDTO, InAppNotificationsResponse, NotificationFeedbackBody } from './wire';

export interface InAppMessage {
  buttons?: { title: string; triggerStatus: string }[];
  /** HTML. */
  description?: string;
  drawerHeader?: string;
  header?: string;
  id: string;
  /** One of `InappMessageIntents`, or a kind that the back end has added since. */
  intent: string;
}

export interface NotificationFeedback {
  intent: string;
  isLinkClicked: boolean;
  messageId: string;
  triggerStatus: string;
}

const isKnownIntent = isOfEnumType(Dashboard.Notifications.InappMessageIntents);

const sanitizeHtml = (html: string | undefined) => html?.replaceAll('\u0000', '').replaceAll('\u007f', '');

export class CommercialGetInAppNotificationsAdapter extends AbstractAdapter<{ logger: Logger }> {
  transformResponse(body: InAppNotificationsResponse | undefined): { messages: InAppMessage[] } {
    // An empty list passes and gives no messages; a missing body or a `messages` that is no array
    // throws, so a bad answer isn't taken for an empty inbox.
    if (!Array.isArray(body?.messages)) {
      throw new Error('something went wrong while getting recommended action items data');
    }
    return { messages: body.messages.map((message) => this.transformMessage(message)) };
  }

  private transformMessage({ buttons, desc, header, id, intent, modalHeader }: InAppMessageDTO): InAppMessage {
    // Warns but still returns the message with its intent unchanged, so whoever shows it must cope
    // with kinds outside the enum.
    if (!isKnownIntent(intent)) this.context.logger.warn(`cannot convert unknown intent : ${intent}`);
    return {
      buttons: buttons?.map(({ title, triggerStatus }) => ({ title, triggerStatus })),
      description: sanitizeHtml(desc),
      drawerHeader: modalHeader || undefined,
      header: header || undefined,
      id,
      intent,
    };
  }
}

export class CommercialNotificationFeedbackAdapter extends AbstractAdapter {
  transformRequest({
    intent,
    isLinkClicked,
    messageId,
    triggerStatus,
  }: NotificationFeedback): NotificationFeedbackBody {
    // Listed field by field, so extra properties on the caller's object are not sent.
    return { intent, isLinkClicked, msgId: messageId, triggerStatus };
  }
}
