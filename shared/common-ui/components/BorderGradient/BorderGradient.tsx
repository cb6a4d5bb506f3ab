/*
 * Frames its children with a gradient, drawn as an SVG behind them. The first render only
 * measures: `onLayout` stores the size, and the next render draws the frame to fit. With `blur`,
 * wider and fainter strokes are drawn around the same line before the frame itself.
 */
import { useId, useState, type ReactNode } from 'react';
import { View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import type { Gradient } from '../../theming/palette';

export interface BorderGradientProps {
  /** Adds a soft glow around the frame. */
  blur?: boolean;
  borderRadius?: number;
  borderWidth?: number;
  children?: ReactNode;
  gradientColors?: Gradient;
  styles?: StyleOverrides<'borderGradient'>;
  testID?: string;
}

// Faint, ever wider strokes make the glow: a blur filter is slow on Android.
const GLOW_SPREADS = [1, 2, 3, 4, 5, 6];
/**
 * Room on each side of the SVG for the widest glow stroke, which reaches 6 beyond the frame and
 * would otherwise be cut off.
 */
const MARGIN = Math.max(...GLOW_SPREADS);

export function BorderGradient({
  blur,
  borderRadius = 0,
  borderWidth = 2,
  children,
  gradientColors,
  styles: overrides,
  testID,
}: BorderGradientProps) {
  const styles = useStyles('borderGradient', overrides);
  const colors = gradientColors ?? styles.gradientColors;
  const [size, setSize] = useState<{ height: number; width: number }>();
  const id = useId();

  // A stroke is centered on its line, so the line runs half a border inside the edge. For a width
  // of 100 and a border of 2, the rectangle is 98 wide and starts at 7; the stroke covers 6 to 8,
  // which the overlay's shift of -6 brings to 0 to 2. The glow strokes overlap near the frame and
  // thin out away from it.
  const frame = (spread: number, opacity: number) =>
    size && (
      <Rect
        key={spread}
        fill="none"
        height={size.height - borderWidth}
        opacity={opacity}
        rx={Math.max(0, borderRadius - borderWidth / 2)}
        stroke={`url(#${id})`}
        strokeWidth={borderWidth + 2 * spread}
        width={size.width - borderWidth}
        x={MARGIN + borderWidth / 2}
        y={MARGIN + borderWidth / 2}
      />
    );

  // The padding keeps the children off the border. Nothing is drawn until the width exceeds the
  // border, as the rectangle would have no width left. Three colors get the offsets 0, 0.5 and 1;
  // `Math.max` keeps a single color from dividing by 0.
  return (
    <View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[{ borderRadius, padding: borderWidth }, styles.container]}
      testID={testID}
    >
      {size && size.width > borderWidth && (
        <View aria-hidden style={[{ left: -MARGIN, top: -MARGIN }, styles.borderContainer]}>
          <Svg height={size.height + 2 * MARGIN} width={size.width + 2 * MARGIN}>
            <Defs>
              <LinearGradient id={id} x1="0" x2="1" y1="0" y2="1">
                {colors.map((color, index) => (
                  <Stop key={index} offset={index / Math.max(1, colors.length - 1)} stopColor={color} />
                ))}
              </LinearGradient>
            </Defs>
            {blur && GLOW_SPREADS.map((spread) => frame(spread, 0.04))}
            {frame(0, blur ? 0.6 : 1)}
          </Svg>
        </View>
      )}
      {children}
    </View>
  );
}
