/*
 * Builds the style sheets for the summary screen, the coverage heading and the plan resources from
 * the host's theme. Lengths written here are multiplied by scale, so at 1.5 a gap of 24 becomes
 * 36, while layout.paddingHorizontal is used as it comes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * The content container has no horizontal padding, so body and picker bring their own and the user
 * toggle can run edge to edge. The minimum height of loading holds room open around a spinner.
 */
export const benefitSummaryStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    body: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 20 * scale, rowGap: 24 * scale },
    contentContainerStyle: { paddingHorizontal: 0, paddingTop: 0 },
    hidden: { display: 'none' },
    loading: { alignItems: 'center', justifyContent: 'center', minHeight: 180 * scale },
    picker: { paddingBottom: 8 * scale, paddingHorizontal: layout.paddingHorizontal },
    userToggle: { backgroundColor: colorScheme.white },
  });

/**
 * Spacing between the lines comes from rowGap, so a line that is not rendered leaves no double gap
 * behind.
 */
export const coverageSelectionStyles = ({ colorScheme, layout, scale }: Theme) =>
  StyleSheet.create({
    coverageName: { color: colorScheme.info },
    coverageTypeContainer: {
      backgroundColor: colorScheme.white,
      paddingBottom: 12 * scale,
      paddingHorizontal: layout.paddingHorizontal,
      paddingTop: 16 * scale,
      rowGap: 4 * scale,
    },
    groupName: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    planName: { marginBottom: 0 },
  });

export const planResourcesStyles = ({ layout, scale }: Theme) =>
  StyleSheet.create({ container: { paddingHorizontal: layout.paddingHorizontal, rowGap: 24 * scale } });
