import type { ReactNode } from 'react';

import { useRefocusEffect } from '@core/hooks';

import { useAuthContext } from '../AuthContext';
import { useEndInterruptedLogin } from '../hooks/useEndInterruptedLogin';
import { useIdleLimit } from '../hooks/useIdleLimit';

/** Around each step that a login waits for. One that nobody takes ends the login, or it would open home for anyone. */
export function InterruptedLogin({ children }: { children: ReactNode }) {
  const { navigation, state } = useAuthContext();
  const endLogin = useEndInterruptedLogin();
  useIdleLimit(() => endLogin('sessionTimeout'));
  useRefocusEffect(() => {
    // The link of an invitation changes the line of business, and no other line can go on with this login.
    if (state.interruptedLogin?.business !== state.business) navigation.popToTop();
  });

  return children;
}
