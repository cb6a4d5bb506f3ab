import { useEffect, useState } from 'react';

import { loadAppFonts } from '@context/shared/theme';
import { usePreventScreenshotsOnBackground } from '@core/hooks';
import { KeyboardProvider } from '@platform/keyboard';
import { splash } from '@platform/splash';

import { App } from './shell/App';
import { type AppState, loadInitialAppState } from './state';

/** The launch screen stays until the fonts and the stored language and brand are there, so that nothing flashes. */
export function Root() {
  const [initialState, setInitialState] = useState<AppState>();

  usePreventScreenshotsOnBackground();
  useEffect(() => void loadInitialAppState().then(setInitialState), []);
  useEffect(() => {
    if (initialState) void loadAppFonts().then(() => splash.hide());
  }, [initialState]);

  return <KeyboardProvider>{initialState && <App initialState={initialState} />}</KeyboardProvider>;
}
