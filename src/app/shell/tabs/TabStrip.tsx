/*
 * Lays the tabs out in a horizontal scroll view and fades an edge that has more tabs beyond it.
 * The parent sets the offset and says whether the row scrolls at all; the strip itself remembers
 * only which ends have been reached. Scroll events update those ends, and they decide which
 * gradients are drawn.
 */
import { type ComponentRef, type ReactNode, useEffect, useRef, useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, View } from 'react-native';

import type { Theme } from '@core/host';
import { LinearGradient } from '@platform/gradient';

import { getTabBarStyles } from './tabBarStyles';

const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

interface TabStripProps {
  children: ReactNode;
  /** How far to scroll, so that the open tab is in view. */
  offset: number;
  /** Whether some tabs are out of view. */
  scrolls: boolean;
  theme: Theme;
}

/** The tabs in a row. Where they go on out of view, the row fades. */
export function TabStrip({ children, offset, scrolls, theme }: TabStripProps) {
  const strip = useRef<ComponentRef<typeof ScrollView>>(null);
  // The row starts at its left end, so only the right fade can show before the first scroll event.
  const [ends, setEnds] = useState({ left: true, right: false });
  const styles = getTabBarStyles(theme);
  const { white } = theme.colorScheme;
  // Appending 00 makes the colour fully transparent, which needs a six-digit hex value in the
  // theme.
  const fade = [`${white}00`, white];

  // Runs only when the offset changes, so other renders leave a row scrolled by hand where it is.
  useEffect(() => strip.current?.scrollTo({ animated: true, x: offset }), [offset]);

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const left = contentOffset.x <= 1;
    // Positions can be fractional, so 99.5 + 300 counts as the end of a row 400 wide.
    const right = contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
    // Handing back the same object lets React skip the update while neither end has changed.
    setEnds((last) => (last.left === left && last.right === right ? last : { left, right }));
  }

  return (
    <View style={styles.strip}>
      <ScrollView
        alwaysBounceHorizontal={false}
        horizontal
        onScroll={onScroll}
        ref={strip}
        scrollEventThrottle={50}
        showsHorizontalScrollIndicator={false}
      >
        {children}
      </ScrollView>
      {scrolls && !ends.left && (
        <LinearGradient colors={fade} end={LEFT} start={RIGHT} style={[styles.fade, styles.fadeLeft]} />
      )}
      {scrolls && !ends.right && (
        <LinearGradient colors={fade} end={RIGHT} start={LEFT} style={[styles.fade, styles.fadeRight]} />
      )}
    </View>
  );
}
