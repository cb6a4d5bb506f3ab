import { useEffect, useState } from 'react';

import { RouteEvent, routeEmitter } from '@core/events';
import { permissions } from '@platform/permissions';
import { system } from '@platform/system';

import { isAtHome } from '../../navigation/navigationRef';
import { useTavrinContext } from '../../state';
import { notificationsAskManager } from './notificationsAskManager';
import { PRE_ASK } from './tags';

export function useNotificationsAsk() {
  const { businessContext, content } = useTavrinContext();
  const { logger, metrics } = businessContext;
  const [showAskPopup, setShowAskPopup] = useState(false);

  useEffect(() => {
    async function onPage() {
      await notificationsAskManager.countPage();
      // Only at home, so that the question never interrupts a task.
      if (isAtHome() && (await notificationsAskManager.hasPreAsk())) setShowAskPopup(true);
    }
    return routeEmitter.on(RouteEvent.ROUTE_CHANGE, () => {
      onPage().catch((error: unknown) => logger.warn('failed to check the push pre-ask', { error }));
    }).remove;
  }, [logger]);

  useEffect(() => {
    if (showAskPopup) metrics.trackAction(PRE_ASK.SHOWN);
  }, [metrics, showAskPopup]);

  const answer = (steps: () => Promise<void>) => () => {
    setShowAskPopup(false);
    steps().catch((error: unknown) => logger.warn('failed to record the answer to the push pre-ask', { error }));
  };

  return {
    content: content.notificationsAsk,
    // The App Store wants a notice before a system prompt to lead to that prompt and nowhere else.
    continueOnly: system.isIOS,
    onAgree: answer(async () => {
      metrics.trackAction(PRE_ASK.OKAY_BUTTON);
      // Rejects if the system's prompt fails, which then counts as no answer.
      await permissions.request('notifications');
      await notificationsAskManager.userMadeDecision();
      await businessContext.getPushPreferencesService().updatePushPreferences({ enabled: true });
    }),
    onDecline: answer(async () => {
      metrics.trackAction(PRE_ASK.MAYBE_LATER_BUTTON);
      await notificationsAskManager.userMadeDecision();
      await businessContext.getPushPreferencesService().updatePreAsk();
    }),
    onDismiss: answer(notificationsAskManager.userMadeDecision),
    showAskPopup,
  };
}
