/*
 * Builds the style sheets for the header, the frame and sections of a step, and the outcome. Each
 * is a function of the theme, so colors and sizes follow it. Lengths are multiplied by the scale,
 * whereas border widths and flex values are not: at a scale of 1.5 a margin of 18 becomes 27.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

export const onlineClaimSubmissionHeaderStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { marginBottom: 18 * scale, rowGap: 6 * scale },
    headerTitle: { marginBottom: 0 },
    headerSubtitle: { color: colorScheme.darkerGray },
    progressBarContainer: { marginBottom: 12 * scale, marginTop: 4 * scale, rowGap: 6 * scale },
    descriptionHeaderTitle: { color: colorScheme.secondary },
  });

/**
 * The automatic top margin of buttonContainer takes up the free height and pushes the buttons
 * down; its top padding keeps a gap when no height is free. A section title may shrink, and its
 * row may wrap, so that a long title leaves room for the action.
 */
export const submissionStepStyles = ({ colorScheme, scale }: Theme) =>
  StyleSheet.create({
    container: { backgroundColor: colorScheme.white, flex: 1 },
    content: { paddingTop: 20 * scale },
    section: { marginBottom: 20 * scale, rowGap: 8 * scale },
    sectionTitle: { color: colorScheme.secondary, flexShrink: 1 },
    row: {
      alignItems: 'center',
      columnGap: 12 * scale,
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      marginBottom: 4 * scale,
      rowGap: 6 * scale,
    },
    card: { marginBottom: 0, rowGap: 4 * scale },
    note: { color: colorScheme.darkGray },

    flush: { paddingBottom: 0, paddingHorizontal: 0, paddingTop: 0 },
    illustration: { alignItems: 'center', marginTop: 28 * scale },
    legalDescriptionContainer: {
      borderColor: colorScheme.gray,
      borderRadius: 8 * scale,
      borderWidth: 1,
      padding: 12 * scale,
    },
    links: { marginBottom: 16 * scale },
    subOptions: { paddingLeft: 20 * scale },
    buttonContainer: { marginTop: 'auto', paddingTop: 16 * scale },
    cancelLink: { alignItems: 'center' },
  });

export const submissionOutcomeStyles = ({ colorScheme, scale }: Theme) => {
  // Shared by both icon styles, which differ only in color. Without "as const", alignSelf would
  // widen to string and no longer fit the style type.
  const icon = { alignSelf: 'center', height: 80 * scale, marginBottom: 6 * scale, width: 80 * scale } as const;
  return StyleSheet.create({
    container: { marginBottom: 20 * scale, marginTop: 8 * scale, rowGap: 10 * scale },
    errorIcon: { ...icon, color: colorScheme.error },
    successIcon: { ...icon, color: colorScheme.success },
    infoTitle: { marginBottom: 0, textAlign: 'center' },
    infoText: { textAlign: 'center' },
  });
};
