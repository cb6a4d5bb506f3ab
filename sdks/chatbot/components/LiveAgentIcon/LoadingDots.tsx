/*
 * Draws a row of dots from the animated values of useLoadingDots, which runs the loops and stops
 * them. The row is hidden from screen readers, so whoever shows it must put its meaning into
 * words.
 */
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useLoadingDots } from './useLoadingDots';

interface LoadingDotsProps {
  /**
   * Replaces the default container style instead of adding to it, so it has to bring the whole
   * layout.
   */
  containerStyleOverride?: StyleProp<ViewStyle>;
  /** Lets the dots jump instead of fading only. */
  jumpEnabled?: boolean;
}

export function LoadingDots({ containerStyleOverride, jumpEnabled = false }: LoadingDotsProps) {
  const { fadeValues, jumpValues, styles } = useLoadingDots(jumpEnabled);
  return (
    <View aria-hidden style={containerStyleOverride ?? styles.container}>
      {fadeValues.map((opacity, index) => {
        const testID = `chatbot.modal.agentTransition.loadingDots.${index}`;
        // A jumping dot needs two layers: the outer moves, the inner fades over it. The testID
        // stays on the layer that is always animated in that mode.
        return jumpEnabled ? (
          <Animated.View
            key={index}
            style={[
              styles.dot,
              styles.dotMargin,
              styles.dotLight,
              { transform: [{ translateY: jumpValues[index] ?? 0 }] },
            ]}
            testID={testID}
          >
            <Animated.View style={[StyleSheet.absoluteFill, styles.dot, styles.dotJumpingColor, { opacity }]} />
          </Animated.View>
        ) : (
          <View key={index} style={[styles.dot, styles.dotMargin, styles.dotOuter]}>
            <Animated.View style={[styles.dot, styles.dotDark, { opacity }]} testID={testID} />
          </View>
        );
      })}
    </View>
  );
}
