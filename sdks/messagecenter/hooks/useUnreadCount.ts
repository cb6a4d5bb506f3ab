import { useCallback, useEffect } from 'react';

import { eventBus, MessageCenterEvent } from '@core/events';
import { useEventBus } from '@core/hooks';

import { MessageCenterFeatures, type Summaries } from '../contract';
import type { MessageCenterContextValue } from '../MessageCenterContext';

/** Follows every summary that the service gives, and announces how many messages of the inbox are unread. */
export function useUnreadCount({ features, messageCenterService, setState, state }: MessageCenterContextValue): void {
  const isEnabled = features.isEnabled(MessageCenterFeatures.MESSAGE_CENTER);
  const { unreadCount } = state;

  useEventBus(
    MessageCenterEvent.SUMMARY_UPDATED,
    useCallback(
      ({ summaries }: { summaries: Summaries }) => {
        if (isEnabled) setState({ unreadCount: summaries.INBOX?.unread });
      },
      [isEnabled, setState],
    ),
  );

  useEffect(() => {
    // The inbox reports a failure when it is opened; a badge just keeps its count.
    if (isEnabled) messageCenterService.getSummary().catch(() => undefined);
  }, [isEnabled, messageCenterService]);

  useEffect(() => {
    if (unreadCount !== undefined) eventBus.emit(MessageCenterEvent.UNREAD_COUNT, { unreadCount });
  }, [unreadCount]);
}
