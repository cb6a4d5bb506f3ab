/*
 * Builds the sheets for the annual notice link, pharmacy copays and cost share cards from the
 * theme's colours and scale.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * Spacing, icon sizes and radii grow with `scale`, but border widths do not: at a scale of 1.5 a
 * padding of 12 becomes 18 and the border stays 1. `flexWrap` lets the cost share cards move to a
 * new row when they run out of width.
 */
export const cardSheets = ({ colorScheme, scale }: Theme) => ({
  annualNoticeOfChange: StyleSheet.create({
    linkText: { color: colorScheme.primary, textDecorationLine: 'underline' },
  }),
  pharmacyCopayDetails: StyleSheet.create({
    copayContainer: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingBottom: 12 * scale,
      rowGap: 8 * scale,
    },
  }),
  planAtGlanceStyles: StyleSheet.create({
    costShareCardContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 * scale },
  }),
  viewCostShareCard: StyleSheet.create({
    circleIcon: { color: colorScheme.white, height: 18 * scale, width: 18 * scale },
    container: {
      alignItems: 'center',
      borderColor: colorScheme.gray,
      borderRadius: 12 * scale,
      borderWidth: 1,

      paddingHorizontal: 6 * scale,
      paddingVertical: 12 * scale,
      rowGap: 8 * scale,
    },
    lineContainer: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      marginBottom: 16 * scale,
      paddingBottom: 16 * scale,
      rowGap: 12 * scale,
    },
  }),
});
