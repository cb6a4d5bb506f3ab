import { type RefObject, useCallback, useRef } from 'react';
import { Animated } from 'react-native';

import { Chat } from '@core/models';
import { hasNativeDriver } from '@platform/animations';

import type { KnownMarker } from './useMarkerDetection';

const FADE_DURATION = 250;

interface ScrollingOpacityOptions {
  agentOpacity: Animated.Value;
  knownMarkers: RefObject<KnownMarker[]>;
}

/** Fades between the looks of the bot and of a live agent, by whose part of the conversation is in view. */
export function useScrollingOpacity({ agentOpacity, knownMarkers }: ScrollingOpacityOptions) {
  const target = useRef(0);
  return useCallback(
    (offset: number) => {
      const passed = knownMarkers.current
        .filter((marker) => marker.offset <= offset)
        .sort((one, other) => one.offset - other.offset);
      const toValue = passed.at(-1)?.context === Chat.ChatMarkerContext.LiveAgent ? 1 : 0;
      if (toValue === target.current) return;
      target.current = toValue;
      Animated.timing(agentOpacity, { duration: FADE_DURATION, toValue, useNativeDriver: hasNativeDriver }).start();
    },
    [agentOpacity, knownMarkers],
  );
}
