/*
 * Draws a progress ring that fits itself around its children. The container is laid out from the
 * content, its measured width becomes the diameter, and the ring, the arc and the dot at the arc's
 * end are all computed from that. The graph itself lies in an absolute layer, so redrawing it does
 * not change the width it was measured from.
 */
import { type ReactNode, useId, useState } from 'react';
import { View } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';

import { clamp } from '@core/utils';

import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { MIN_DIAMETER } from './circleGraphStyles';

interface CircleGraphProps {
  /** Drawn in the middle; the ring grows around it. */
  children?: ReactNode;
  /** From 0 to 1. */
  progress: number;
  styles?: StyleOverrides<'circleGraph'>;
  testID?: string;
}

export function CircleGraph({ children, progress, styles: overrides, testID }: CircleGraphProps) {
  const styles = useStyles('circleGraph', overrides);
  // The id goes inside `url(#...)`, so the punctuation that React puts in it is stripped.
  const gradientId = useId().replace(/\W/g, '');
  const [diameter, setDiameter] = useState(MIN_DIAMETER);

  // NaN counts as 0, and 1.4 is drawn as a full ring.
  const fraction = clamp(progress || 0, 0, 1);
  const dotRadius = styles.progressDot.width / 2;
  const middle = diameter / 2;
  // Pulled in by half a dot so that the dot stays inside the square. With a diameter of 110 and a
  // dot of 13, the radius is 55 - 6.5 = 48.5.
  const radius = middle - dotRadius;
  const circumference = 2 * Math.PI * radius;
  // Measured clockwise from the top. A quarter gives left = 48.5 * 2 = 97 and top = 48.5, which
  // puts the dot's centre at (103.5, 55), on the ring's right edge.
  const angle = 2 * Math.PI * fraction;
  const ring = { cx: middle, cy: middle, fill: 'none', r: radius, strokeWidth: styles.track.width };
  const stops = styles.progress.color;

  // The arc is one dash of the wanted length, turned by -90 degrees because SVG circles start at
  // the right. It is left out at zero, where its round cap could still leave a mark.
  return (
    <View
      onLayout={({ nativeEvent: { layout } }) => layout.width > 0 && setDiameter(layout.width)}
      style={[styles.container, { minHeight: diameter }]}
      testID={testID}
    >
      <View aria-hidden style={styles.graphContainer}>
        <Svg height={diameter} width={diameter}>
          <Defs>
            <LinearGradient id={gradientId} x1="1" x2="0" y1="0" y2="0">
              {stops.map((color, index) => (
                <Stop key={index} offset={index / (stops.length - 1)} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          <Circle {...ring} stroke={styles.track.backgroundColor} />
          {fraction > 0 && (
            <Circle
              {...ring}
              stroke={`url(#${gradientId})`}
              strokeDasharray={[circumference * fraction, circumference]}
              strokeLinecap="round"
              transform={`rotate(-90 ${middle} ${middle})`}
            />
          )}
        </Svg>
        <View
          style={[styles.progressDot, { left: radius * (1 + Math.sin(angle)), top: radius * (1 - Math.cos(angle)) }]}
        />
      </View>
      <View style={styles.contentContainer}>{children}</View>
    </View>
  );
}
