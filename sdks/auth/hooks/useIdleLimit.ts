import { useEffect, useEffectEvent } from 'react';

import { useInterval } from '@core/hooks';
import { signedOutClock } from '@core/lifecycle';
import { appState } from '@platform/appState';

/** Calls `end` once nobody has used the app for as long as a session lasts, and again until the screen has gone. */
export function useIdleLimit(end: () => void): void {
  function check() {
    if (signedOutClock.isOver()) end();
  }

  // Timers stand still while the app is in the background.
  const onReturn = useEffectEvent(check);
  useEffect(() => {
    signedOutClock.start();
    return appState.onChange(() => onReturn());
  }, []);
  useInterval(check, 1000);
}
