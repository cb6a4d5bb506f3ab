/*
 * Prepares the web page's language parameter and the welcome drawer's props, and reports the
 * screen's states.
 */
import { useEffect } from 'react';

import { useAnalyticsOnFocus } from '@core/hooks';

import { useGenAiWelcomeDrawer } from '../../components/Assistant/greeting/useGenAiGreeting';
import { useHideChat } from '../../components/Assistant/useAssistant';
import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';

const STATES = DASHBOARD_TAGS.STATES.GEN_AI;

export function useGenAiWebview() {
  const { language, metrics } = useDashboardContextOnly();
  const { isVisible, onExploreNowPress, onRequestClose } = useGenAiWelcomeDrawer();
  useHideChat();
  useAnalyticsOnFocus({ tag: STATES.INTRODUCTION });
  // The landing state counts only while the drawer is hidden: on mount if it starts hidden, and
  // again each time it closes. A new metrics object would also repeat the report.
  useEffect(() => {
    if (!isVisible) metrics.trackState(STATES.LANDING);
  }, [isVisible, metrics]);

  return {
    params: { language: language.toLowerCase() },
    welcomeDrawer: { isVisible, onExploreNowPress, onRequestClose },
  };
}
