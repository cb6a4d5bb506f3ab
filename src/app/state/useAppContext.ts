import { useLayoutEffect, useMemo, useState, useSyncExternalStore } from 'react';

import type { AppState } from './appState';
import { AppStore } from './AppStore';
import type { TavrinContextValue } from './TavrinContext';

/** The app root's hook: everything that the app context carries, except the navigation handler. */
export function useAppContext(initialState: AppState): Omit<TavrinContextValue, 'navigationHandler'> {
  const [store] = useState(() => new AppStore(initialState));
  const { appState, businessContext } = useSyncExternalStore(store.subscribe, store.getSnapshot);

  // A layout effect, so that the store hears each event before the listeners that screens add in their effects.
  useLayoutEffect(() => store.connect(), [store]);

  return useMemo(
    () => ({
      appState,
      businessContext,
      content: businessContext.getAppContent(),
      changeEnvironment: store.changeEnvironment,
      setBusinessContext: store.setBusinessContext,
      updateFeatureFlagOverrides: store.updateFeatureFlagOverrides,
      updateMockMode: store.updateMockMode,
    }),
    [appState, businessContext, store],
  );
}
