/*
 * Supplies the ring's sizes and colours, with some parts read as plain numbers and colours instead
 * of being passed on as styles. The graph fills the container absolutely, so the padded content
 * alone sets the width above the minimum.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { centered, round, scaled } from '../../theming/metrics';
import type { Gradient } from '../../theming/palette';

interface CircleGraphSheet {
  container: ViewStyle;
  contentContainer: ViewStyle;
  graphContainer: ViewStyle;
  progress: { color: Gradient };
  /**
   * Required, unlike in ViewStyle, because the ring's radius is computed from it.
   */
  progressDot: ViewStyle & { width: number };
  track: { backgroundColor: string; width: number };
}

/**
 * Serves both as the narrowest container and as the diameter drawn before the first layout, so a
 * short content needs no second size.
 */
export const MIN_DIAMETER = scaled(110);

export const makeCircleGraphStyles = ({
  circleGraph: colors,
}: ComponentsColors): { circleGraph: CircleGraphSheet } => ({
  circleGraph: {
    container: { ...centered, alignSelf: 'flex-start', minWidth: MIN_DIAMETER },
    contentContainer: { ...centered, alignSelf: 'stretch', paddingHorizontal: scaled(18) },
    graphContainer: { ...StyleSheet.absoluteFill },
    progress: { color: colors.progressColor },
    progressDot: {
      ...round(13),
      backgroundColor: colors.dotBackground,
      borderColor: colors.dotBorder,
      borderWidth: 2,
      boxShadow: `0 2px 7px ${colors.dotShadow}`,
      position: 'absolute',
    },
    track: { backgroundColor: colors.trackBackground, width: scaled(7) },
  },
});
