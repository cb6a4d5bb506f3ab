/*
 * Wraps the screen's navigation header in an animated frame whose height follows visible. The
 * header's own height is measured once, and from then on the frame moves between that height and
 * the top inset.
 */
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { useInsets } from '@platform/safeArea';

import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Folds the navigation header away to give the screen its room. What lies behind the phone's status bar stays. */
export function useHideHeader({ visible }: { visible: boolean }): void {
  const { navigation, theme } = useProviderFinderContext('reroRaroLanding');
  const keptHeight = useSharedValue<number | undefined>(undefined);
  const share = useSharedValue(1);
  const { top } = useInsets();
  // With a measured height of 100 and a top inset of 40, a share of 0.5 gives 40 + 60 * 0.5 = 70,
  // and a share of 0 leaves 40. Before the measurement the style is empty, so the header takes its
  // natural height and can be measured at all.
  const frame = useAnimatedStyle(() => {
    const height = keptHeight.get();
    return height === undefined ? {} : { height: top + (height - top) * share.get() };
  });

  useEffect(() => {
    share.set(withTiming(visible ? 1 : 0));
  }, [share, visible]);

  useLayoutEffect(() => {
    const { header } = theme.headers.internal();
    navigation.setOptions({
      header: (props) => (
        <Animated.View style={[{ overflow: 'hidden' }, frame]}>
          <View
            onLayout={({ nativeEvent: { layout } }) => {
              // Beneath another screen it has no height.
              if (keptHeight.get() === undefined && layout.height > 0) keptHeight.set(layout.height);
            }}
          >
            {header?.(props)}
          </View>
        </Animated.View>
      ),
    });
    // Gives the theme's plain header back on unmount or before the options are set anew.
    return () => navigation.setOptions({ header });
  }, [frame, keptHeight, navigation, theme]);
}
