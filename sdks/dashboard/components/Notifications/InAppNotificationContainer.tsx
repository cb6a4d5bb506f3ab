import { useState } from 'react';

import { useApi } from '@core/hooks';
import { Dashboard } from '@core/models';

import { useDashboardContextOnly } from '../../DashboardContext';
import type { InAppMessage } from '../../services/notifications/adapters';
import { InAppNotificationDrawer } from './InAppNotificationDrawer';

const MESSAGES_PER_VISIT = 2;

/** Shows the first waiting messages, one after the other. Home does without them when they cannot be loaded. */
export function InAppNotificationContainer() {
  const { inAppNotificationService } = useDashboardContextOnly();
  const { data } = useApi(inAppNotificationService.getInAppNotifications, [
    Dashboard.Notifications.InAppNotificationsScreen.DASHBOARD,
  ]);
  // By id, because a change of language loads the list again, less the messages that have been answered.
  const [answered, setAnswered] = useState<string[]>([]);

  const messages: InAppMessage[] = data?.messages ?? [];
  const current = answered.length < MESSAGES_PER_VISIT && messages.find(({ id }) => !answered.includes(id));

  return messages
    .slice(0, MESSAGES_PER_VISIT)
    .map((message) => (
      <InAppNotificationDrawer
        key={message.id}
        isShowMessage={message === current}
        message={message}
        showNextMessage={() => setAnswered([...answered, message.id])}
      />
    ));
}
