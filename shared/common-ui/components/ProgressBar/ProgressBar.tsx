/*
 * Draws a bar filled to a rounded percentage, in a flat color or a gradient, with an optional text
 * inside and optional semantics for assistive technology. The fraction given becomes two numbers:
 * the percentage as it is, for the texts, and a clamped one for the width and the announced value.
 */
import { useEffect } from 'react';
import { View, type ViewProps } from 'react-native';

import { clamp, consoleLog } from '@core/utils';
import { LinearGradient } from '@platform/gradient';

import { useStyles } from '../../theming/ComponentsContext';
import { applyLayers } from '../../theming/layers';
import type { StyleOverrides } from '../../theming/makeStyles';
import type { Gradient } from '../../theming/palette';
import { template } from '../../utils/template';
import { Text } from '../Text/Text';

interface ProgressBarProps {
  /** May hold `${progress}`, the percentage. Without it the bar is decoration. */
  accessibilityLabel?: string;
  color?: Gradient | string;
  gradientDirection?: 'horizontal' | 'vertical';
  /** Shows the percentage inside the bar. */
  label?: boolean;
  /** From 0 to 1. */
  progress: number;
  size?: 'large' | 'small';
  styles?: StyleOverrides<'progressBar'>;
  testID?: string;
}

const START = { x: 0, y: 0 };
/**
 * Relative to the bar's own box: `horizontal` runs from the left edge to the right, `vertical`
 * from the top to the bottom.
 */
const ENDS = { horizontal: { x: 1, y: 0 }, vertical: { x: 0, y: 1 } };

export function ProgressBar({
  accessibilityLabel,
  color,
  gradientDirection = 'horizontal',
  label,
  progress,
  size,
  styles: overrides,
  testID,
}: ProgressBarProps) {
  const styles = applyLayers(useStyles('progressBar', overrides), {
    params: { small: size === 'small' },
    variants: ['small'],
  });

  // In an effect, so a rerender with the same value does not log again. NaN fails both comparisons
  // and goes unlogged, while an infinite value is logged although the bar shows it as 0%.
  useEffect(() => {
    if (progress < 0 || progress > 1) consoleLog.error(`out of range percent given to ProgressBar: ${progress}`);
  }, [progress]);

  // Nothing out of nothing counts as no progress.
  const percent = Number.isFinite(progress) ? Math.round(progress * 100) : 0;
  // Limits the fill and `aria-valuenow` only. A progress of 1.2 fills the bar to 100, while the
  // texts read 120%.
  const filled = clamp(percent, 0, 100);
  // Set as a minimum rather than a width, which allows the fill to be wider than its share when
  // the text inside needs the room.
  const barStyle = [styles.bar, { minWidth: `${filled}%` } as const];
  const text = label && <Text caption2 styles={styles.text}>{`${percent}%`}</Text>;
  // Stays undefined for a missing or empty label; spreading that adds nothing, so the container
  // gets no role and no values.
  const accessibility: ViewProps | undefined = accessibilityLabel
    ? {
        accessible: true,
        'aria-label': template(accessibilityLabel, { progress: percent }),
        'aria-valuemax': 100,
        'aria-valuemin': 0,
        'aria-valuenow': filled,
        role: 'progressbar',
      }
    : undefined;

  // An empty string as `color` fails the first test and is no object either, so it falls back to
  // the sheet's gradient, just like no color at all.
  return (
    <View {...accessibility} style={styles.container} testID={testID}>
      {color && typeof color === 'string' ? (
        <View style={[barStyle, { backgroundColor: color }]}>{text}</View>
      ) : (
        <LinearGradient
          colors={typeof color === 'object' ? color : styles.barGradient}
          end={ENDS[gradientDirection]}
          start={START}
          style={barStyle}
        >
          {text}
        </LinearGradient>
      )}
    </View>
  );
}
