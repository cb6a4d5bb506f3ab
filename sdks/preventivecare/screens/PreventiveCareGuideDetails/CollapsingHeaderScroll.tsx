import type { ReactNode } from 'react';
import { View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';

const headerElementHeight = 150;
const minHeaderHeight = 60;
const maxScrollAway = headerElementHeight - minHeaderHeight;

/** The header holds its place and shrinks, and then scrolls away with the rest. */
export function CollapsingHeaderScroll({ children, header }: { children: ReactNode; header: ReactNode }) {
  const { styles } = usePreventiveCareGuideContext();
  const scrollY = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollY.set(contentOffset.y));

  const frame = useAnimatedStyle(() => {
    const offset = interpolate(scrollY.get(), [0, maxScrollAway], [0, maxScrollAway], Extrapolation.CLAMP);
    return { height: headerElementHeight - offset, transform: [{ translateY: offset }] };
  });
  const picture = useAnimatedStyle(() => ({
    transform: [
      {
        scale: interpolate(
          scrollY.get(),
          [0, maxScrollAway],
          [1, minHeaderHeight / headerElementHeight],
          Extrapolation.CLAMP,
        ),
      },
    ],
  }));

  return (
    <Animated.ScrollView onScroll={onScroll} scrollEventThrottle={16}>
      <View style={{ height: headerElementHeight }}>
        <Animated.View style={[styles.preventiveCareGuide.header, frame]}>
          <Animated.View style={picture}>{header}</Animated.View>
        </Animated.View>
      </View>
      {children}
    </Animated.ScrollView>
  );
}
