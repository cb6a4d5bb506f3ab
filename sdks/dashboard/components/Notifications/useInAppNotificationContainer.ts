import { useState } from 'react';

import { useApi } from '@core/hooks';
import { Dashboard } from '@core/models';

import { useDashboardContextOnly } from '../../DashboardContext';
import type { InAppMessage } from '../../services/notifications/adapters';

const MESSAGES_PER_VISIT = 2;

/** Home does without the messages when they cannot be loaded. */
export function useInAppNotificationContainer() {
  const { inAppNotificationService } = useDashboardContextOnly();
  const { data } = useApi(inAppNotificationService.getInAppNotifications, [
    Dashboard.Notifications.InAppNotificationsScreen.DASHBOARD,
  ]);
  // By id, because a change of language loads the list again, less the messages that have been answered.
  const [answered, setAnswered] = useState<string[]>([]);

  const messages: InAppMessage[] = data?.messages ?? [];
  const current = answered.length < MESSAGES_PER_VISIT && messages.find(({ id }) => !answered.includes(id));

  return {
    current,
    messages: messages.slice(0, MESSAGES_PER_VISIT),
    onNext: ({ id }: InAppMessage) => setAnswered([...answered, id]),
  };
}
