import { useEffect, useState } from 'react';

import { loadAppFonts } from '@context/shared/theme/loadAppFonts';
import { usePreventScreenshotsOnBackground } from '@core/hooks';
import { useLazyModule } from '@core/sdk';
import { splash } from '@platform/splash';

import { appShell } from './shell/appShell';
import type { AppState } from './state/appState';
import { loadInitialAppState } from './state/persistentState';

/** The launch screen stays until the fonts and the stored language and brand are there, so that nothing flashes. */
export function Root() {
  const [initialState, setInitialState] = useState<AppState>();
  const shell = useLazyModule(appShell);
  const isReady = shell !== undefined && initialState !== undefined;

  usePreventScreenshotsOnBackground();
  useEffect(() => void loadInitialAppState().then(setInitialState), []);
  useEffect(() => {
    if (isReady) void loadAppFonts().finally(() => splash.hide());
  }, [isReady]);

  return isReady && <shell.App initialState={initialState} />;
}
