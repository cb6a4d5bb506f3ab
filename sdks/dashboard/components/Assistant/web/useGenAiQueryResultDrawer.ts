/*
 * Prepares the answer page's parameters and decides when the loading animation ends. Loading
 * starts as true and is ended by the page's first finished navigation or by the timer, whichever
 * comes first; nothing turns it on again.
 */
import { useEffect, useState } from 'react';

import type { LiveAgentParams } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';

export interface DrawerSearchQuery {
  liveAgentInterventionParam?: LiveAgentParams;
  /** The earlier conversation to reopen. */
  threadId?: string;
  type?: 'history' | 'suggestion' | 'typed';
  value: string;
}

// A page that cannot be opened reports nothing, and its error view lies under the animation.
const MAX_ANIMATION_TIME = 4000;

export function useGenAiQueryResultDrawer({ liveAgentInterventionParam, threadId, type, value }: DrawerSearchQuery) {
  const { language } = useDashboardContextOnly();
  const [loading, setLoading] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setLoading(false), MAX_ANIMATION_TIME);
    // Stops the timer on unmount, so it cannot set state afterwards.
    return () => clearTimeout(timer);
  }, []);

  // Absent fields are left out instead of being sent as undefined: language 'ES' and a typed
  // question give just language 'es', query and type.
  return {
    loading,
    onNavigationStateChange: (page: { loading: boolean }) => {
      if (!page.loading) setLoading(false);
    },
    webviewParams: {
      language: language.toLowerCase(),
      query: value,
      ...(type && { type }),
      ...(threadId && { threadId }),
      ...(liveAgentInterventionParam && { liveAgent: JSON.stringify(liveAgentInterventionParam) }),
    },
  };
}
