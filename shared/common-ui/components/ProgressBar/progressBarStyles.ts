/*
 * Turns the theme's progress bar colors into the sheet of the bar, with the filled part lying
 * inside a rounded container and both sharing one corner radius.
 */
import type { ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing } from '../../theming/metrics';
import type { Gradient } from '../../theming/palette';
import type { Layered, TextPart } from '../../theming/types';

export type ProgressBarSheet = Layered<
  { bar: ViewStyle; barGradient: Gradient; container: ViewStyle; text: TextPart },
  'small'
>;

/**
 * The `small` layer names just what differs from the base. Bar and container change together, from
 * `u10` to `u5`, so that the fill keeps the same minimum height as its track.
 */
export const makeProgressBarStyles = ({ progressBar }: ComponentsColors): { progressBar: ProgressBarSheet } => ({
  progressBar: {
    bar: {
      alignItems: 'flex-end',
      alignSelf: 'flex-start',
      borderRadius: spacing.u20,
      flexShrink: 1,
      justifyContent: 'center',
      minHeight: spacing.u10,
    },
    barGradient: progressBar.barGradient,
    container: {
      backgroundColor: progressBar.background,
      borderRadius: spacing.u20,
      marginBottom: scaled(14),
      minHeight: spacing.u10,
    },
    text: { color: progressBar.text, paddingHorizontal: scaled(6) },
    small: { bar: { minHeight: spacing.u5 }, container: { minHeight: spacing.u5 } },
  },
});
