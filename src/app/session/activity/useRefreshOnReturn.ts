import { type RefObject, useEffect } from 'react';

import { announceChange, SHARED_TOPICS } from '@core/lifecycle';
import { appState } from '@platform/appState';
import { network, type NetworkState } from '@platform/network';

const LONG_ABSENCE = 60_000;

/** The member, or one of the family, may have changed something on another phone while this one was put aside. */
export function useRefreshOnReturn(hasSessionEnded: RefObject<boolean>) {
  useEffect(() => {
    let leftAt = Infinity;
    let isStale = false;

    /** Without a connection, what was read before is better than nothing. */
    function refresh({ isConnected }: NetworkState) {
      if (!isStale || !isConnected || hasSessionEnded.current) return;
      isStale = false;
      for (const topic of SHARED_TOPICS) announceChange(topic, { isUncertain: true });
    }

    const stops = [
      network.onChange(refresh),
      appState.onChange((activity) => {
        if (activity !== 'active') {
          leftAt = Math.min(leftAt, Date.now());
          return;
        }
        isStale ||= Date.now() - leftAt > LONG_ABSENCE;
        leftAt = Infinity;
        void network.getState().then(refresh);
      }),
    ];
    return () => stops.forEach((stop) => stop());
  }, [hasSessionEnded]);
}
