import { useRef } from 'react';

import { RouteEvent, routeEmitter } from '@core/events';

import { getActiveRoutes } from './getActiveRoute';
import { findRoutePath } from './linkingConfig';
import { navigationRef } from './navigationRef';
import type { TavrinNavigationHandler } from './TavrinNavigationHandler';

/** Gives a container the handler that announces each newly focused screen, once. */
export function useNavigationState(navigationHandler: TavrinNavigationHandler) {
  const announcedKey = useRef<string>(undefined);

  function onNavigationStateChange() {
    const routes = getActiveRoutes(navigationRef.isReady() ? navigationRef.getRootState() : undefined);
    const key = routes.at(-1)?.key;
    if (key === announcedKey.current) return;
    announcedKey.current = key;
    const names = routes.map(({ name }) => name);
    routeEmitter.emit(RouteEvent.ROUTE_CHANGE, {
      appUrl: findRoutePath(navigationHandler.config, names),
      screenName: names.at(-1),
    });
  }

  return { onNavigationStateChange };
}
