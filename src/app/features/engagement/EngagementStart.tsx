import { CommonActions } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useBehaviorSubject } from '@core/hooks';
import { EngagementSDK } from '@sdks/engagement';

import { navigationRef } from '../../navigation/navigationRef';
import { startState } from './startState';
import { useEngagementSdk } from './useEngagementSdk';

function EngagementHost() {
  useEngagementSdk();
  const [start] = useBehaviorSubject(startState);

  useEffect(() => {
    if (start !== 'started') return undefined;
    // The headers show a title that is among the screen's parameters.
    return EngagementSDK.instance?.headerListener.subscribe(({ route, title }) => {
      // The member may have left the screen while it loaded.
      if (navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === route)
        navigationRef.dispatch(CommonActions.setParams({ title }));
    });
  }, [start]);
  return null;
}

/** Starts the wellness area behind the home screen, which reads it too. */
export function EngagementStart() {
  const [isHomePainted, setIsHomePainted] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setIsHomePainted(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  return isHomePainted ? <EngagementHost /> : null;
}
