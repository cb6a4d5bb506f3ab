/*
 * Lays out a scroll view whose first child is a spacer holding the map and whose second is the
 * white drawer. The scroll handler from the drawer state feeds the position that drawer.stay uses
 * to shift the map back down, so the drawer slides over it.
 */
import { type ReactNode, type Ref, useMemo } from 'react';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';

import { ScrollContext, type ScrollViewHandle } from '@ui';

import type { MapDrawerState } from './useProviderDetailsMapDrawer';

interface MapDrawerProps {
  /** Over the map, from its one side to the other. */
  buttons?: ReactNode;
  children: ReactNode;
  drawer: MapDrawerState;
  /** Fills what is given to it. */
  map: ReactNode;
  scrollViewRef?: Ref<ScrollViewHandle>;
}

/** Content in a white drawer, which the member scrolls up over a map. */
export function MapDrawer({ buttons, children, drawer, map, scrollViewRef }: MapDrawerProps) {
  const { drawerOffset, navigationHeaderHeight, scrollHandler, styles } = drawer;
  // The drawer is at least as high as the window, so even short content can be scrolled up over
  // the whole map.
  const { height } = useWindowDimensions();
  const { paddingHorizontal } = styles.drawer;
  // Memoized so that readers of the context see a new object only when the padding changes.
  const padding = useMemo(() => ({ paddingHorizontal, paddingTop: 0 }), [paddingHorizontal]);
  // Without a map the spacer is just the header's height. With an offset of 300 and a corner
  // radius of 10, the map is 310 high and shows behind the drawer's rounded corners.
  const mapHeight = map ? drawerOffset : 0;

  return (
    <Animated.ScrollView
      keyboardShouldPersistTaps="handled"
      onScroll={scrollHandler}
      ref={scrollViewRef}
      scrollEventThrottle={16}
      style={styles.container}
      testID="mapDrawer"
    >
      <View style={{ height: navigationHeaderHeight + mapHeight }}>
        {map ? (
          <Animated.View
            style={[
              styles.map,
              { height: mapHeight + styles.drawer.borderTopLeftRadius, top: navigationHeaderHeight },
              drawer.stay,
            ]}
          >
            {map}
            {buttons && <View style={styles.mapButtonsContainer}>{buttons}</View>}
          </Animated.View>
        ) : null}
      </View>
      <View style={[styles.drawer, { minHeight: height }]}>
        <View style={styles.notch} />
        <ScrollContext value={padding}>{children}</ScrollContext>
      </View>
    </Animated.ScrollView>
  );
}
