/*
 * Collects counts from event bus messages and the app update flag into one reducer state.
 * useNotifications owns that state and returns it; the menu reads it through the context, whose
 * value a provider has to supply.
 */
import { createContext, use, useEffect, useLayoutEffect, useReducer } from 'react';

import { ChatbotEvent, eventBus, MessageCenterEvent } from '@core/events';

import { AppInitContext } from '../../state';
import { INITIAL_STATE, NotificationGroup, notificationsReducer } from './notifications';

/**
 * Readers outside a provider get the initial state, so they count 0 everywhere.
 */
export const NotificationsContext = createContext(INITIAL_STATE);

export const useNotificationsContext = () => use(NotificationsContext);

/** Gathers the counts of what wants the member's attention. */
export function useNotifications() {
  const [notifications, addNotification] = useReducer(notificationsReducer, INITIAL_STATE);
  const { appUpdateAvailable } = use(AppInitContext);

  // A layout effect, so that a count that a feature sends as it mounts is not missed.
  useLayoutEffect(() => {
    // Each source keeps a fixed id, so a later event overwrites its count, and a count of 0 clears
    // its badge.
    const subscriptions = [
      eventBus.on(MessageCenterEvent.UNREAD_COUNT, ({ unreadCount: count }) =>
        addNotification({ id: 'messageCenter', count, groups: [NotificationGroup.MESSAGE_CENTER] }),
      ),
      eventBus.on(ChatbotEvent.UNREAD_CARE_COORDINATOR_MESSAGE_COUNT, ({ unreadMessageCount: count }) =>
        addNotification({ id: 'careCoordinator', count, groups: [NotificationGroup.CARE_COORDINATOR_MESSAGE] }),
      ),
    ];
    return () => subscriptions.forEach(({ remove }) => remove());
  }, []);

  // A plain effect will do here: the flag is a value that can still be read after mounting, unlike
  // an event.
  useEffect(() => {
    if (appUpdateAvailable) addNotification({ id: 'appUpdate', count: 1, groups: [NotificationGroup.APP_UPDATE] });
  }, [appUpdateAvailable]);

  return { notifications };
}
