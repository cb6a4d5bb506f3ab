/*
 * Builds the sheets for benefit details, resources, essential extras and vision limits from the
 * theme. `compactContent` is the exception: a plain object of margin overrides, not made with
 * `StyleSheet.create`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/**
 * A `minWidth` of 45% allows at most two networks or extras in a row: two take 90%, and a third
 * would need 135% and wraps. The gap must fit in the remaining 10%; in a row 300 wide that is 30,
 * against a gap of 12 at scale 1. In `compactContent` the negative top margin of `linkContainer`
 * pulls a link toward the block above it. Margins add up in React Native, so directly after `text`
 * the space is 12 - 8 = 4, times `scale`.
 */
export const detailSheets = ({ colorScheme, layout, scale }: Theme) => ({
  benefitDetails: StyleSheet.create({
    container: { rowGap: 24 * scale },
    network: { minWidth: '45%', rowGap: 4 * scale },
    networks: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 * scale },
    tagContainer: { alignItems: 'flex-start' },
    title: { marginBottom: 0 },
  }),
  /** Content blocks are spaced for a page of their own; among cards they stand closer. */
  compactContent: {
    bodySmall: { marginBottom: 0 },
    bulletContainer: { marginBottom: 8 * scale },
    bulletItemContainer: { marginBottom: 6 * scale },
    h1: { marginBottom: 12 * scale },
    h3: { marginBottom: 8 * scale },
    h5: { marginBottom: 8 * scale },
    linkContainer: { marginBottom: 8 * scale, marginTop: -8 * scale },
    text: { marginBottom: 12 * scale },
  },
  benefitTools: StyleSheet.create({ phoneNumber: { color: colorScheme.primary, textDecorationLine: 'underline' } }),
  employerResources: StyleSheet.create({
    container: { columnGap: 16 * scale, flexDirection: 'row' },
    icon: { color: colorScheme.primary, height: 35 * scale, width: 35 * scale },
  }),
  essentialExtraBenefits: StyleSheet.create({
    benefitsSubContainer: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 * scale },
    cardContainer: {
      alignItems: 'center',
      borderColor: colorScheme.gray,
      borderRadius: 12 * scale,
      borderWidth: 1,
      minWidth: '45%',
      justifyContent: 'center',
      minHeight: 150 * scale,
      padding: 12 * scale,
      rowGap: 10 * scale,
    },
    icon: { color: colorScheme.primary, height: 40 * scale, width: 40 * scale },
    selectedCard: { borderColor: colorScheme.success, borderWidth: 2 },
  }),
  planResources: StyleSheet.create({ container: { paddingHorizontal: layout.paddingHorizontal, rowGap: 24 * scale } }),
  visionServiceLimit: StyleSheet.create({
    services: {
      borderBottomColor: colorScheme.gray,
      borderBottomWidth: 1,
      paddingBottom: 12 * scale,
      rowGap: 4 * scale,
    },
  }),
});
