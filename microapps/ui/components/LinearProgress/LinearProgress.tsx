/*
 * Draws a progress bar as two pieces in a row, the filled part and the remaining track, with a gap
 * between them and a dot at the track's far end. One rounded percentage drives both the widths and
 * the value told to screen readers, so they agree.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { clamp } from '@core/utils';

import { type TokenOverrides, useComponentsTheme } from '../../theme';

export interface LinearProgressProps {
  accessibilityLabel: string;
  /** From 0 to 1. */
  progress: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  thickness?: 'thick' | 'thin';
  tokens?: TokenOverrides<'linearProgress'>;
}

export function LinearProgress({
  accessibilityLabel,
  progress,
  style,
  testID,
  thickness = 'thin',
  tokens: overrides,
}: LinearProgressProps) {
  const { tokens } = useComponentsTheme('linearProgress', overrides);
  // Rounding decides which pieces appear: 0.456 gives 46 and shows both, 0.004 gives 0 and leaves
  // only the track, and 0.996 gives 100 and drops the track with its dot.
  const percentage = Math.round(clamp(progress, 0, 1) * 100);
  // The thickness is part of the token's name: `thin` reads `thinHeight` and `thinBorderRadius`.
  const bar = { borderRadius: tokens[`${thickness}BorderRadius`], height: tokens[`${thickness}Height`] };
  return (
    <View
      accessible
      aria-label={accessibilityLabel}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={percentage}
      role="progressbar"
      style={[styles.row, { gap: tokens.gapSize }, style]}
      testID={testID}
    >
      {percentage > 0 && <View style={[bar, { backgroundColor: tokens.fillColor, width: `${percentage}%` }]} />}
      {percentage < 100 && (
        <View style={[bar, styles.track, { backgroundColor: tokens.trackColor }]}>
          <View
            style={{
              backgroundColor: tokens.fillColor,
              borderRadius: tokens.stopSize,
              height: tokens.stopSize,
              width: tokens.stopSize,
            }}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The track takes whatever width the filled part and the gap leave.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', alignSelf: 'stretch', flexDirection: 'row' },
  track: { alignItems: 'flex-end', flex: 1, justifyContent: 'center' },
});
