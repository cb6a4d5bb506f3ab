import { useCallback, useRef } from 'react';

import { Chat } from '@core/models';

import type { MarkerLayout } from '../../components/blocks/ChatMarker';

/** A live agent's look sets in a little before their marker reaches the top. */
const EARLY = 0.9;

export interface KnownMarker extends Pick<MarkerLayout, 'context' | 'id'> {
  offset: number;
}

/** Where the conversation changes hands. The first measurement of a marker stays. */
export function useMarkerDetection(screenHeight: number) {
  const knownMarkers = useRef<KnownMarker[]>([]);
  const onMarkerLayout = useCallback(
    ({ context, id, yOffset }: MarkerLayout) => {
      if (knownMarkers.current.some((marker) => marker.id === id)) return;
      const lead = context === Chat.ChatMarkerContext.LiveAgent ? EARLY * screenHeight : 0;
      knownMarkers.current.push({ context, id, offset: yOffset - lead });
    },
    [screenHeight],
  );
  return { knownMarkers, onMarkerLayout };
}
