/*
 * Draws a ring with SVG: a full circle as the track and, over it, a dashed circle whose single
 * dash is the active share. Children are centered on top of the ring. Size, stroke and share
 * determine the geometry, and the colors come from the theme's `donutGraph` tokens with the
 * caller's overrides.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Circle, Svg } from 'react-native-svg';

import { clamp } from '@core/utils';

import { type TokenOverrides, useComponentsTheme } from '../../theme';

export interface DonutGraphProps {
  /** Says what the graph shows; without it the graph is a decoration. */
  accessibilityLabel?: string;
  /** In the middle of the ring. */
  children?: ReactNode;
  /** The share of the ring in the active color, from 0 to 1. */
  progress: number;
  size?: number;
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  tokens?: TokenOverrides<'donutGraph'>;
}

export function DonutGraph({
  accessibilityLabel,
  children,
  progress,
  size = 120,
  strokeWidth = 14,
  style,
  testID,
  tokens: overrides,
}: DonutGraphProps) {
  const { tokens } = useComponentsTheme('donutGraph', overrides);
  // A stroke lies half on each side of its circle, so the radius leaves room for it: size 120 and
  // stroke 14 give 53, and 53 + 7 just reaches the edge at 60.
  const radius = (size - strokeWidth) / 2;
  // The circumference turns a share into a dash: at radius 53 it is about 333, so 0.25 draws about
  // 83. The gap is a whole circumference, which keeps a second dash from starting. The rotation by
  // -90 degrees moves the start from the right to the top.
  const length = 2 * Math.PI * radius;
  const share = clamp(progress, 0, 1);
  const ring = { cx: size / 2, cy: size / 2, fill: 'none', r: radius, strokeWidth };
  // Without a label, or with an empty one, the children are hidden from screen readers together
  // with the ring.
  return (
    <View
      aria-hidden={!accessibilityLabel}
      aria-label={accessibilityLabel}
      accessible={Boolean(accessibilityLabel)}
      role={accessibilityLabel ? 'img' : undefined}
      style={[styles.container, { height: size, width: size }, style]}
      testID={testID}
    >
      <Svg height={size} style={StyleSheet.absoluteFill} width={size}>
        <Circle {...ring} stroke={tokens.trackColor} />
        {share > 0 && (
          <Circle
            {...ring}
            rotation={-90}
            origin={[size / 2, size / 2]}
            stroke={tokens.activeIndicatorColor}
            strokeDasharray={[share * length, length]}
          />
        )}
      </Svg>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center', flexShrink: 0, justifyContent: 'center' } });
