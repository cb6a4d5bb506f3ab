/*
 * Builds the style sheets of two headers from the brand's component colors. The subsection header
 * has a base look and two layers that the component switches on by name, while the inner screen's
 * header has a single look.
 */
import { StyleSheet, type ImageStyle, type ViewStyle } from 'react-native';

import type { ComponentsColors } from '../../theming/componentsColors';
import { scaled, spacing, square } from '../../theming/metrics';
import type { IconStyle, Layered, TextPart } from '../../theming/types';
import type { TextPreset } from '../Text/textPresets';

/**
 * The literal tuple also types the sheet, so a name added here needs a layer of that name below.
 */
export const subsectionHeaderVariants = ['fullWidth', 'compact'] as const;

type SubsectionHeaderSheet = Layered<
  { accessoryIcon: IconStyle; container: ViewStyle; headerText: TextPart; headerTextPreset: TextPreset },
  (typeof subsectionHeaderVariants)[number]
>;

/**
 * The layers set different properties, so both can be on at once. The negative margin of
 * `fullWidth` equals the row's horizontal padding: the background widens by `spacing.u20` on each
 * side while the title stays in line with the content around it.
 */
export const makeSubsectionHeaderStyles = ({
  subsectionHeader: colors,
}: ComponentsColors): { subsectionHeader: SubsectionHeaderSheet } => ({
  subsectionHeader: {
    accessoryIcon: { ...square(20), color: colors.accessoryIcon, marginLeft: scaled(6) },
    container: {
      alignItems: 'center',
      backgroundColor: colors.containerBackground,
      flexDirection: 'row',
      minHeight: scaled(57),
      paddingHorizontal: spacing.u20,
      paddingVertical: scaled(18),
    },
    headerText: { color: colors.headerText, flexShrink: 1, textTransform: 'uppercase' },
    headerTextPreset: 'h6',
    compact: {
      container: { minHeight: scaled(23), paddingVertical: scaled(2.5) },
      headerText: { textTransform: undefined },
      headerTextPreset: 'caption',
    },
    fullWidth: { container: { marginHorizontal: -spacing.u20 } },
  },
});

export const makeInternalScreenHeaderStyles = ({
  internalScreenHeader: colors,
}: ComponentsColors): { internalScreenHeader: { container: ViewStyle; image: ImageStyle } } => ({
  internalScreenHeader: {
    container: { ...StyleSheet.absoluteFill, backgroundColor: colors.containerBackground },
    image: { height: '100%', width: '100%' },
  },
});
