/**
 * Holds the notification counts as plain state and functions, without React. The reducer files
 * each source's latest count under one or more groups, and countNotificationsForGroup adds them
 * up, for a group itself or for a tab that gathers several. Sources are told apart by id, so a new
 * count replaces the old one instead of adding to it.
 */
export enum NotificationGroup {
  APP_UPDATE = 'APP_UPDATE',
  CARE_COORDINATOR_MESSAGE = 'CARE_COORDINATOR_MESSAGE',
  FIND_CARE_APPOINTMENTS = 'FIND_CARE_APPOINTMENTS',
  FIND_CARE_TAB = 'FIND_CARE_TAB',
  MESSAGE_CENTER = 'MESSAGE_CENTER',
  MORE_MENU_TAB = 'MORE_MENU_TAB',
}

/** The current count of one source. */
interface Notification {
  id: string;
  count: number;
  groups: NotificationGroup[];
}

export interface NotificationsState {
  notificationsByGroup: Partial<Record<NotificationGroup, Notification[]>>;
}

export const INITIAL_STATE: NotificationsState = { notificationsByGroup: {} };

/** The groups that a tab gathers. */
const groupMappings: Partial<Record<NotificationGroup, NotificationGroup[]>> = {
  [NotificationGroup.FIND_CARE_TAB]: [NotificationGroup.FIND_CARE_APPOINTMENTS],
  [NotificationGroup.MORE_MENU_TAB]: [
    NotificationGroup.MESSAGE_CENTER,
    NotificationGroup.FIND_CARE_APPOINTMENTS,
    NotificationGroup.APP_UPDATE,
  ],
};

/** Files a notification under its groups, in place of an earlier one with its id. */
export function notificationsReducer(state: NotificationsState, notification: Notification): NotificationsState {
  // The record is copied and each touched group gets a new array, so the previous state stays
  // unchanged.
  const notificationsByGroup = { ...state.notificationsByGroup };
  for (const group of notification.groups) {
    // With messageCenter at 3, a new count of 5 leaves 5, not 8.
    const others = notificationsByGroup[group]?.filter(({ id }) => id !== notification.id) ?? [];
    notificationsByGroup[group] = [...others, notification];
  }
  return { notificationsByGroup };
}

/**
 * A tab is the sum of its groups: 3 messages, 1 appointment and 1 update make 5 for MORE_MENU_TAB.
 * Groups without entries add 0.
 */
export function countNotificationsForGroup(state: NotificationsState, group: NotificationGroup | undefined): number {
  if (!group) return 0;
  return (groupMappings[group] ?? [group])
    .flatMap((gathered) => state.notificationsByGroup[gathered] ?? [])
    .reduce((sum, { count }) => sum + count, 0);
}
