/*
 * Builds the style sheets of the suppression screens, each from a function of the theme.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Sizes grow with scale: at 1.5 the image is 210 high and wide with a top margin of 135.
 */
export const providerFinderSuppressionStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    container: {
      backgroundColor: colorScheme.white,
      paddingHorizontal: layout.paddingHorizontal * scale,
      paddingTop: 100 * scale,
    },
    contentContainer: { alignItems: 'center' },
    errorImage: {
      color: colorScheme.midDarkGray,
      height: 140 * scale,
      marginTop: 90 * scale,
      width: 140 * scale,
    },
    heading: { marginBottom: 15 * scale, textAlign: 'center' },
    text: { textAlign: 'center' },
  });

/**
 * Here the image has a bottom margin that holds off what follows it, where the sheet above pushes
 * it down with a top margin.
 */
export const ostrelMedicalStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { alignItems: 'center', paddingTop: 92 * scale },
    errorText: { textAlign: 'center' },
    errorImage: { color: colorScheme.midDarkGray, height: 140 * scale, marginBottom: 20 * scale, width: 140 * scale },
  });

export const ostrelMedicalSuppressionStyles = ({ layout, scale }: Theme) =>
  StyleSheet.create({
    container: { paddingHorizontal: layout.paddingHorizontal * scale, paddingTop: 100 },
  });
