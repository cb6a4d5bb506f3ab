import { type RefObject, useEffect } from 'react';

import { announceChange, SHARED_TOPICS } from '@core/lifecycle';
import { appState } from '@platform/appState';

const LONG_ABSENCE = 60_000;

/** The member, or one of the family, may have changed something on another phone while this one was put aside. */
export function useRefreshOnReturn(hasSessionEnded: RefObject<boolean>) {
  useEffect(() => {
    let leftAt = Infinity;
    return appState.onChange((activity) => {
      if (activity !== 'active') {
        leftAt = Math.min(leftAt, Date.now());
        return;
      }
      const wasLongAway = Date.now() - leftAt > LONG_ABSENCE;
      leftAt = Infinity;
      if (!wasLongAway || hasSessionEnded.current) return;
      for (const topic of SHARED_TOPICS) announceChange(topic, { isUncertain: true });
    });
  }, [hasSessionEnded]);
}
