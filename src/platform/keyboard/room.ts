import { createContext, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useInsets } from '../safeArea';

/** For a field's error, below it. */
export const ROOM_BELOW_FIELD = 40;

/** Whether something further out ends above the keyboard already. Only one may make room for it. */
export const HasRoomContext = createContext(false);

/** How far above the keyboard a window's scroll view ends. A field must stand above that, too. */
export const RoomBelowContext = createContext(0);

/** For a window with or without something fixed at its foot. */
export function useRoomBelow(hasFooter: boolean) {
  const [footerHeight, setFooterHeight] = useState(0);
  const { bottom } = useInsets();
  return {
    onFooterLayout: ({ nativeEvent }: LayoutChangeEvent) => setFooterHeight(nativeEvent.layout.height),
    roomBelow: bottom + (hasFooter ? footerHeight : 0),
  };
}

/**
 * Calls `showField` once the move of the cursor has folded something above it away, such as the rules of the field before:
 * the new field has then moved up, perhaps out of sight. Gives what takes each height of the content.
 */
export function useFolding(getField: () => unknown, showField: () => void) {
  const latest = useRef<{ field?: unknown; height: number }>({ height: 0 });
  return (height: number) => {
    const [before, field] = [latest.current, getField()];
    latest.current = { field, height };
    if (field && field !== before.field && height < before.height) showField();
  };
}
