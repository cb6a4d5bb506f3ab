/*
 * Turns a theme into the style sheets of the benefit summary, the coverage selection and the
 * cards. Colours and horizontal padding come straight from the theme, while the other non-zero
 * spacings are multiplied by its scale, so a scale of 1.5 turns the summary's vertical padding of
 * 20 into 30. The styles for accordion, alert and card are plain objects nested one level deeper,
 * so they stand beside the flat styles that StyleSheet.create takes.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Each call builds new objects, so a caller that compares styles by identity has to keep the
 * result for as long as the theme stays the same.
 */
export const summarySheets = ({ colorScheme, layout, scale }: Theme) => ({
  benefitSummary: StyleSheet.create({
    body: { paddingHorizontal: layout.paddingHorizontal, paddingVertical: 20 * scale, rowGap: 24 * scale },
    contentContainerStyle: { paddingHorizontal: 0, paddingTop: 0 },
    hidden: { display: 'none' },
    loading: { alignItems: 'center', justifyContent: 'center', minHeight: 180 * scale },
    picker: { paddingBottom: 8 * scale, paddingHorizontal: layout.paddingHorizontal },
    userToggle: { backgroundColor: colorScheme.white },
  }),
  coverageSelection: StyleSheet.create({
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
  }),
  /** What most cards are put together from. */
  parts: {
    accordion: { contentContainer: { backgroundColor: colorScheme.lighterGray, rowGap: 16 * scale } },
    alert: { container: { marginBottom: 0 } },
    card: { container: { marginBottom: 0, rowGap: 12 * scale } },
    ...StyleSheet.create({
      centered: { alignItems: 'center', rowGap: 8 * scale },
      centeredText: { textAlign: 'center' },
      grow: { flex: 1 },
      header: { color: colorScheme.secondary },
      muted: { color: colorScheme.darkGray },
      row: {
        alignItems: 'center',
        columnGap: 8 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
      },
      section: { rowGap: 12 * scale },
      sectionTitle: { color: colorScheme.info },
      stack: { rowGap: 8 * scale },
    }),
  },
});
