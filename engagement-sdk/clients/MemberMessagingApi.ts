import type { HttpResponse } from '@platform/http';

import { createApi, post } from './createApi';
import { MEMBER } from './paths';

export interface MessageFeedback {
  /** The text "true". */
  isRead: string;
  messageId: string;
  statusCode: string;
}

/** Hears what the member answered to a message. The messages themselves are a query. */
export class MemberMessagingApi extends createApi({
  memberMessageFeedbackControllerMemberMessageEventPublisher: post<
    (mbrUid: string, feedback: MessageFeedback) => HttpResponse
  >(`${MEMBER}/messages/feedback`, { isRepeatable: true, rawResponse: true }),
}) {}
