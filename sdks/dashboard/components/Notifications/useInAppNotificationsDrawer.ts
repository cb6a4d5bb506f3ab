/*
 * Turns what the member does with a notification into one answer for the service, then asks the
 * parent for the next message. Button presses, link presses and closing all go through answer,
 * which ignores a drawer that is no longer the shown one.
 */
import { Dashboard } from '@core/models';

import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';
import { useDestinations } from '../../hooks/useDestinations';
import type { InAppMessage } from '../../services/notifications/adapters';

const { TriggerStatus } = Dashboard.Notifications;

export interface InAppNotificationDrawerProps {
  isShowMessage: boolean;
  message: InAppMessage;
  showNextMessage: () => void;
}

export function useInAppNotificationsDrawer({ isShowMessage, message, showNextMessage }: InAppNotificationDrawerProps) {
  const { content, inAppNotificationService, logger, metrics } = useDashboardContextOnly();
  const { open } = useDestinations();
  const { id: messageId, intent } = message;

  // A message whose answer is lost comes back at the next visit.
  function answer(triggerStatus: string, isLinkClicked = false) {
    // The drawer can still be pressed while it slides away.
    if (!isShowMessage) return;
    // Not awaited: the next message does not wait for the network, and a failure is only logged.
    inAppNotificationService
      .giveNotificationFeedback({ intent, isLinkClicked, messageId, triggerStatus })
      .catch((error) => logger.error('Failed to send the answer to a notification', { error }));
    showNextMessage();
  }

  function onLinkPress(route: string) {
    // A link counts as acting on the message, and it is the one path that sets isLinkClicked.
    answer(TriggerStatus.ACTED_UPON, true);
    open({ destination: { route }, linkType: Dashboard.ActionItem.LinkType.EXTERNAL_LINK });
  }

  return {
    handleDynamicButtonPress: ({ triggerStatus }: { triggerStatus: string }) => answer(triggerStatus),
    mainHeader: message.drawerHeader ?? message.header ?? content.inAppNotificationsDrawer.title,
    // Closing without a choice is an answer too, so the next message still follows.
    onDrawerRequestClose: () => answer(TriggerStatus.DISMISSED),
    onDrawerShow: () => metrics.trackState(DASHBOARD_TAGS.STATES.IN_APP_NOTIFICATION),
    onLinkPress,
  };
}
