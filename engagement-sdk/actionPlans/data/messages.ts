/** What a message to the member is about. */
export enum NotificationType {
  NO_GOAL_NO_ACTIONPLAN = 'NGNA',
  NO_PROGRESS = 'NP',
}

/** How the member has taken a message. */
export enum NotificationStatus {
  ACTEDUPON = 'IAActdUpn',
  INBOX = 'Inbox',
  REMINDER = 'IARmnd',
  RETRIGGER = 'IARTrggr',
}

export interface EngageMessage {
  buttons: unknown[];
  createdTms?: string;
  desc: string;
  header: string;
  id: string;
  isRead?: boolean;
  lastUpdatedTms: string;
  notificationIntent: string;
  numberOfDays?: number;
  status?: { code?: string };
}
