/*
 * Draws a horizontal bar filled with a gradient up to a percentage, with the number on either side
 * if asked for. The value is clamped first, and the filled part, the rest and the value told to a
 * screen reader are all taken from the clamped one. The whole row is one accessible element, so
 * its parts are not read one by one.
 */
import { View } from 'react-native';

import { clamp } from '@core/utils';
import { LinearGradient } from '@platform/gradient';
import type { Overrides } from '@ui';

import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { useColorScheme, useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';

export enum ProgressBarType {
  LARGE,
  SMALL,
}

/**
 * NONE is 0 and thus falsy, so compare with the members rather than test for truth.
 */
export enum ShowPercentage {
  NONE,
  LEFT,
  RIGHT,
}

interface ProgressBarProps {
  /** From 0 to 100. */
  percentageComplete?: number;
  /** Written in white: for a dark ground. */
  showPercentage?: ShowPercentage;
  styleOverrides?: Overrides<StyleTree['progressBar']>;
  /**
   * Anything but LARGE, undefined included, gives the thin bar.
   */
  type?: ProgressBarType;
}

const selectSheet = (tree: StyleTree) => tree.progressBar;

export function ProgressBar({
  percentageComplete = 0,
  showPercentage = ShowPercentage.NONE,
  styleOverrides,
  type,
}: ProgressBarProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  const { dark, light } = useColorScheme().progressBar.filledGradient;
  const texts = useTexts();
  // Keeps the two widths adding up to 100 and aria-valuenow within its bounds: 30 gives 30% and
  // 70%, 130 gives 100% and 0%.
  const filled = clamp(percentageComplete, 0, 100);
  const percentage = `${percentageComplete}%`;

  // With a number beside it the track starts from 85% of the width and may shrink further, since
  // the sheet lets the track give way and not the text.
  return (
    <View
      accessibilityLabel={texts.percentageComplete}
      accessible
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={filled}
      role="progressbar"
      style={styles.rootContainer}
    >
      {showPercentage === ShowPercentage.LEFT && <KitText look={styles.text}>{percentage}</KitText>}
      <View
        style={[
          styles.progessBarContainer,
          { width: showPercentage === ShowPercentage.NONE ? '100%' : '85%' },
          type === ProgressBarType.LARGE ? styles.large : styles.small,
        ]}
      >
        <LinearGradient
          colors={[dark, light]}
          end={{ x: 1, y: 0 }}
          start={{ x: 0, y: 0 }}
          style={[styles.progressBarFilled, { width: `${filled}%` }]}
        />
        <View style={[styles.progressBarUnfilled, { width: `${100 - filled}%` }]} />
      </View>
      {showPercentage === ShowPercentage.RIGHT && (
        <KitText look={styles.text} maxFontSizeMultiplier={1.5}>
          {percentage}
        </KitText>
      )}
    </View>
  );
}
