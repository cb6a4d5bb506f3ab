/*
 * Places pinned pieces inside the scrolling body, with negative margins that undo its padding so
 * that they reach the screen's edges.
 */
import { Children, isValidElement, type ReactNode, useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';

import { negate, ScrollContext, useScrollContext, useScrollToTop } from './ScrollContext';

const NO_PADDING = { paddingHorizontal: 0, paddingTop: 0 };

/** What is pinned above a page, once it scrolls with it. A new alert brings it back into view. */
export function PinnedContent({ children }: { children: ReactNode }) {
  const { paddingHorizontal, paddingTop } = useScrollContext() ?? NO_PADDING;
  const pieces = Children.toArray(children);
  // `Children.toArray` gives each element a key, so this string changes when pieces come or go but
  // not when they merely render again. It is what triggers the scroll.
  const keys = pieces.map((piece) => (isValidElement(piece) ? piece.key : '')).join();
  const scrollToTop = useEffectEvent(useScrollToTop());
  useEffect(() => {
    if (keys) scrollToTop();
  }, [keys]);
  if (pieces.length === 0) return null;

  return (
    <View
      style={{
        marginBottom: paddingTop,
        marginHorizontal: negate(paddingHorizontal),
        marginTop: negate(paddingTop),
      }}
    >
      <ScrollContext value={NO_PADDING}>{pieces}</ScrollContext>
    </View>
  );
}
