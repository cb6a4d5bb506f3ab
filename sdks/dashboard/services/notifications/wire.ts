/**
 * Shapes exchanged with the notifications back end; the adapters rename `desc`, `modalHeader` and
 * `msgId`, so those names stay out of screens.
 */
export interface InAppMessageDTO {
  buttons?: { title: string; triggerStatus: string }[];
  /** HTML. */
  desc?: string;
  header?: string;
  id: string;
  intent: string;
  modalHeader?: string;
}

export interface InAppNotificationsResponse {
  messages: InAppMessageDTO[];
}

export interface NotificationFeedbackBody {
  intent: string;
  isLinkClicked: boolean;
  msgId: string;
  triggerStatus: string;
}
