/*
 * Holds the scroll state of a map drawer and replaces the screen's navigation header with one that
 * moves along with it. The scroll handler writes one shared value, from which the animated styles
 * and two reactions derive their results through getDrawerEffects. Just the two yes-or-no results
 * become React state, so scrolling by itself causes no renders. The header in turn reports its
 * measured height, which feeds back into the geometry.
 */
import { useEffect, useLayoutEffect, useState } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedReaction,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useInsets } from '@platform/safeArea';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { getDrawerEffects, getFullyOpenScroll } from './drawerEffects';

/** The map's share of the screen. */
const MAP_SHARE = 0.35;

/** Lets a drawer rise over a map, push the header away and take its place. */
export function useProviderDetailsMapDrawer() {
  const { navigation, styles, theme } = useProviderFinderContext('mapDrawer');
  const { height } = useWindowDimensions();
  const { top: topInset } = useInsets();
  // Stays 0 until the header's first layout, after which the thresholds are worked out anew.
  const [navigationHeaderHeight, setNavigationHeaderHeight] = useState(0);
  const drawerOffset = Math.round(height * MAP_SHARE);
  const place = { drawerOffset, navigationHeaderHeight, topInset };
  // With a window of 800, a header of 100 and an inset of 40, the offset is 280 and
  // fullyOpenScroll is 280 + 40 + 100 - 40 + 200 = 580. Less the margin of 200, the drawer counts
  // as open above 380, right where the header's opacity drops to 0.
  const geometry = { ...place, fullyOpenScroll: getFullyOpenScroll(place) };

  const scrollY = useSharedValue(0);
  const [isFullyOpen, setIsFullyOpen] = useState(false);
  const [isTopCovered, setIsTopCovered] = useState(false);
  const scrollHandler = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));
  const follow = useAnimatedStyle(() => ({
    transform: [{ translateY: getDrawerEffects(scrollY.get(), geometry).translateY }],
  }));
  /** Keeps the map in its place while all around it scrolls. */
  const stay = useAnimatedStyle(() => ({ transform: [{ translateY: scrollY.get() }] }));
  const fade = useAnimatedStyle(() => ({ opacity: getDrawerEffects(scrollY.get(), geometry).opacity }));
  useAnimatedReaction(
    () => getDrawerEffects(scrollY.get(), geometry).isFullyOpen,
    (isOpen, wasOpen) => {
      // The previous value is null on the first run, which is skipped since the state already
      // starts as false. The reaction runs on the UI thread, so the state setter has to be
      // scheduled on the React Native one.
      if (wasOpen !== null && isOpen !== wasOpen) scheduleOnRN(setIsFullyOpen, isOpen);
    },
  );
  useAnimatedReaction(
    () => getDrawerEffects(scrollY.get(), geometry).isTopCovered,
    (isCovered, wasCovered) => {
      if (wasCovered !== null && isCovered !== wasCovered) scheduleOnRN(setIsTopCovered, isCovered);
    },
  );

  useEffect(() => {
    // Dark status bar content is readable once the white of the drawer lies behind it.
    navigation.setOptions({ statusBarStyle: isTopCovered ? 'dark' : 'light' });
  }, [isTopCovered, navigation]);

  // A layout effect puts the custom header in before the screen is painted. It runs again when
  // isFullyOpen changes, because the header function captures that value.
  useLayoutEffect(() => {
    const { header } = theme.headers.internal();
    navigation.setOptions({
      header: (props) => (
        <View
          aria-hidden={isFullyOpen}
          onLayout={({ nativeEvent: { layout } }) => {
            // The collapsed header has a height of 0. Storing that would shrink the spacer above
            // the drawer and move every threshold while the member scrolls.
            if (layout.height > 0) setNavigationHeaderHeight(layout.height);
          }}
          style={[styles.header, isFullyOpen && styles.headerGone]}
        >
          <Animated.View style={fade}>
            {header?.({ ...props, options: { ...props.options, headerTransparent: false } })}
          </Animated.View>
          <Animated.View style={[styles.follow, { pointerEvents: 'none' }, follow]} />
        </View>
      ),
      headerTransparent: true,
    });
  }, [fade, follow, isFullyOpen, navigation, styles, theme]);

  return { drawerOffset, isFullyOpen, navigationHeaderHeight, scrollHandler, stay, styles };
}

export type MapDrawerState = ReturnType<typeof useProviderDetailsMapDrawer>;
