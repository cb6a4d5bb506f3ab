/*
 * Checks the outer shape of a GraphQL answer, then picks one message from it and renames its two
 * abbreviated fields. The guard must come first, because the class reads the answer as typed data.
 * It looks no deeper than data, so the class guards the levels below itself.
 */
import { isPlainObject } from '@core/utils';

import { AbstractResource } from '../../core/AbstractResource';
import { type EngageMessage, NotificationType } from '../data/messages';

/** A message as the back end names its fields. */
interface RawMessage extends Omit<EngageMessage, 'notificationIntent' | 'status'> {
  ntfctnIntent: string;
  stts?: { code?: string };
}

export interface MessagesAnswer {
  data?: { memberMessaging?: { messages?: { msg?: RawMessage[] }[] } };
}

export const isMessagesAnswer = (answer: unknown): answer is MessagesAnswer =>
  isPlainObject(answer) && isPlainObject(answer.data);

export class EngageMessageGraphQlTransformer extends AbstractResource {
  /** Of several messages, the one about a plan without progress. */
  transformGraphQlResponse({ data }: MessagesAnswer): EngageMessage | undefined {
    const messages = data?.memberMessaging?.messages?.[0]?.msg ?? [];
    // A lone message is taken whatever its kind. Several without a NO_PROGRESS one give undefined,
    // and so does an empty list.
    const message =
      messages.length > 1
        ? messages.find(({ ntfctnIntent }) => ntfctnIntent === NotificationType.NO_PROGRESS)
        : messages[0];
    return message && this.transformMessage(message);
  }

  transformMessage({ ntfctnIntent, stts, ...message }: RawMessage): EngageMessage {
    return { ...message, notificationIntent: ntfctnIntent, status: stts };
  }
}
