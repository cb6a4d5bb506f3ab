/*
 * Holds the typed session address, starts the session through the host and then leaves the debug
 * menu.
 */
import { useState } from 'react';

import { AppUrl } from '@core/models';
import { showAlert } from '@platform/alert';

import { useDebugContextOnly } from '../../DebugContext';

export function useAnalyticsLog() {
  const { content, logger, navigationHandler, startAnalyticsDebuggingSession, state, styles } = useDebugContextOnly();
  const [sessionURL, onSessionURLChange] = useState('');
  const texts = content.analyticsLog;

  async function startSession() {
    // An address of nothing but spaces counts as empty and stops here with an alert.
    if (!sessionURL.trim()) return showAlert(texts.emptyTitle, texts.emptyMessage);
    try {
      logger.debug(`Session Url : ${sessionURL}`);
      await startAnalyticsDebuggingSession(sessionURL);
      // Reached only once the session has started; a failure is logged and leaves the tester on
      // this screen.
      navigationHandler.linkTo({ action: state.loggedIn ? AppUrl.DASHBOARD : AppUrl.LOGIN });
    } catch (error) {
      logger.debug(`Failed to start analytics session : ${String(error)}`);
    }
  }

  return {
    content: texts,
    onSessionURLChange,
    onStartAnalyticsSessionButtonPress: () => void startSession(),
    sessionURL,
    styles: styles.analyticsLog,
  };
}
