import { useFocusEffect } from '@react-navigation/native';
import { type DependencyList, useCallback, useLayoutEffect, useRef } from 'react';

import type { AnalyticsData } from '../host/metrics';
import { useUnknownSdkContext } from '../sdk/CommonContext';

function useLatest<T>(value: T) {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}

/** The two callbacks are those of the render in which `dependencies` last changed. */
export function useFocus(onFocus: () => void, onBlur?: () => void, dependencies: DependencyList = []): void {
  useFocusEffect(
    useCallback(() => {
      onFocus();
      return onBlur;
      // oxlint-disable-next-line react/exhaustive-deps, react/use-memo -- the caller names the dependencies
    }, dependencies),
  );
}

/** Runs `callback` whenever the member comes back to the screen, but not when it first opens. */
export function useRefocusEffect(callback: () => void): void {
  const latestCallback = useLatest(callback);
  const hasBeenFocused = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (hasBeenFocused.current) latestCallback.current();
      hasBeenFocused.current = true;
    }, [latestCallback]),
  );
}

interface ScreenView {
  tag: string;
  /** A change of the data alone tracks nothing. */
  data?: AnalyticsData;
  enabled?: boolean;
}

/** Tracks a screen view each time the screen gains focus. */
export function useAnalyticsOnFocus({ tag, data, enabled = true }: ScreenView): void {
  const { metrics } = useUnknownSdkContext();
  const latestData = useLatest(data);
  useFocusEffect(
    useCallback(() => {
      if (enabled) metrics.trackState(tag, latestData.current);
    }, [enabled, latestData, metrics, tag]),
  );
}
