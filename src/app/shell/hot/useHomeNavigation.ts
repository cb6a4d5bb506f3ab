import { useCallback } from 'react';

import { AuthEvent, NavigationEvent } from '@core/events';
import { useEventBus } from '@core/hooks';
import type { MemberContext } from '@core/models';

import { navigationRef } from '../../navigation/navigationRef';

/** Home is the first tab. */
const getHome = () => (navigationRef.isReady() ? navigationRef.getRootState()?.routeNames[0] : undefined);

function goHome() {
  const name = getHome();
  if (name) navigationRef.navigate(name);
}

/** Brings the member home on request, and after a family switch, when the open screens are another member's. */
export function useHomeNavigation(memberId: string | undefined): void {
  useEventBus(NavigationEvent.GO_HOME, goHome);

  const onLogin = useCallback(
    ({ profile }: MemberContext) => {
      const name = getHome();
      if (name && profile?.primaryId !== memberId) navigationRef.resetRoot({ routes: [{ name }] });
    },
    [memberId],
  );
  useEventBus(AuthEvent.LOGIN_SUCCESSFUL, onLogin);
}
