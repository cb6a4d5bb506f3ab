import { useEffect, useEffectEvent, useSyncExternalStore } from 'react';
import { PixelRatio } from 'react-native';

import { appState } from '@platform/appState';
import { screenSecurity } from '@platform/screenSecurity';
import { system } from '@platform/system';

import { consoleLog } from '../utils/consoleLog';

export function useOnAppBackground(handler: () => void): void {
  const onBackground = useEffectEvent(handler);
  useEffect(
    () =>
      appState.onChange((state) => {
        if (state === 'background') onBackground();
      }),
    [],
  );
}

const subscribeToAppState = (listener: () => void) => appState.onChange(listener);

/** The font scale, read again when the member returns from the system's settings. */
export function usePixelRatio(): number {
  return useSyncExternalStore(subscribeToAppState, () => PixelRatio.getFontScale());
}

/** Blanks the app's picture in Android's list of recent apps, while leaving the member free to take screenshots. */
export function usePreventScreenshotsOnBackground(): void {
  useEffect(() => {
    if (!system.isAndroid) return undefined;
    const setSecure = (isSecure: boolean) => void screenSecurity.setSecureFlag(isSecure).catch(consoleLog.warn);
    setSecure(appState.current() !== 'active');
    const unsubscribe = appState.onChange((state) => setSecure(state !== 'active'));
    return () => {
      unsubscribe();
      setSecure(false);
    };
  }, []);
}
