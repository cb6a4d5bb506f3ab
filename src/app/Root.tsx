import { useEffect, useState } from 'react';

import { useAppFonts } from '@context/shared/theme';
import { usePreventScreenshotsOnBackground } from '@core/hooks';
import { KeyboardProvider } from '@platform/keyboard';
import { splash } from '@platform/splash';

import { App } from './shell/App';
import { type AppState, loadInitialAppState } from './state';

/** The launch screen stays until the fonts and the stored language and brand are there, so that nothing flashes. */
export function Root() {
  const [initialState, setInitialState] = useState<AppState>();
  const isReady = useAppFonts() && initialState !== undefined;

  usePreventScreenshotsOnBackground();
  useEffect(() => void loadInitialAppState().then(setInitialState), []);
  useEffect(() => {
    if (isReady) splash.hide();
  }, [isReady]);

  return <KeyboardProvider>{isReady && <App initialState={initialState} />}</KeyboardProvider>;
}
