import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';

/** Content blocks are spaced for a page of their own; among cards they stand closer. */
export const compactContentStyles = ({ scale }: Theme) => ({
  bodySmall: { marginBottom: 0 },
  bulletContainer: { marginBottom: 8 * scale },
  bulletItemContainer: { marginBottom: 6 * scale },
  h1: { marginBottom: 12 * scale },
  h3: { marginBottom: 8 * scale },
  h5: { marginBottom: 8 * scale },
  linkContainer: { marginBottom: 8 * scale, marginTop: -8 * scale },
  text: { marginBottom: 12 * scale },
});

export const imageCardStyles = ({ scale }: Theme) =>
  StyleSheet.create({
    contentBox: { rowGap: 4 * scale },
    imgCardContainer: {
      alignItems: 'center',
      alignSelf: 'stretch',
      flexDirection: 'row',
      flexWrap: 'wrap',
      gap: 12 * scale,
    },
  });

/** What most cards are put together from. */
export const partStyles = ({ colorScheme, scale }: Theme) => ({
  accordion: { contentContainer: { backgroundColor: colorScheme.lighterGray, rowGap: 16 * scale } },
  alert: { container: { marginBottom: 0 } },
  card: { container: { marginBottom: 0, rowGap: 12 * scale } },
  ...StyleSheet.create({
    centered: { alignItems: 'center', rowGap: 8 * scale },
    centeredText: { textAlign: 'center' },
    grow: { flex: 1 },
    header: { color: colorScheme.secondary },
    // Stands under the label of a link with an icon.
    linkCaption: { marginBottom: 8 * scale, marginLeft: 27 * scale },
    // Into the link's tall touch target, unless large text fills that.
    linkCaptionRaised: { marginTop: -8 * scale, pointerEvents: 'none' },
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
});

export const spentAndRemainingStyles = ({ colorScheme }: Theme) =>
  StyleSheet.create({
    payDescription: { color: colorScheme.darkGray, textTransform: 'uppercase' },
    remaining: { alignItems: 'flex-end', marginLeft: 'auto' },
  });
