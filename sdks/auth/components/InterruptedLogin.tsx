import { type ReactNode, useEffect, useEffectEvent, useRef } from 'react';

import { useInterval, useRefocusEffect } from '@core/hooks';
import { INACTIVITY_LIMIT_SECONDS } from '@core/lifecycle';
import { ActivityArea } from '@platform/activityArea';
import { appState } from '@platform/appState';

import { useAuthContext } from '../AuthContext';
import { useEndInterruptedLogin } from '../hooks/useEndInterruptedLogin';

/** Around each step that a login waits for. One that nobody takes ends the login, or it would open home for anyone. */
export function InterruptedLogin({ children }: { children: ReactNode }) {
  const { navigation, state } = useAuthContext();
  const endLogin = useEndInterruptedLogin();
  // Measured on the clock, because timers stand still while the app is in the background.
  const lastActive = useRef(0);

  function check() {
    if (Date.now() - lastActive.current >= INACTIVITY_LIMIT_SECONDS * 1000) endLogin('sessionTimeout');
  }

  function stayActive() {
    check();
    lastActive.current = Date.now();
  }

  const onReturn = useEffectEvent(check);
  useEffect(() => {
    lastActive.current = Date.now();
    return appState.onChange(() => onReturn());
  }, []);
  useInterval(check, 1000);
  useRefocusEffect(() => {
    // The link of an invitation changes the line of business, and no other line can go on with this login.
    if (state.interruptedLogin?.business !== state.business) navigation.popToTop();
  });

  return <ActivityArea onActivity={stayActive}>{children}</ActivityArea>;
}
