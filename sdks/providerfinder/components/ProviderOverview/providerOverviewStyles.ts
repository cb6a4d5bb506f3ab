/*
 * Builds the styles of the provider overview and its neighbours from the theme, one group for each
 * component. Some groups are plain objects that mix `StyleSheet` entries with nested link styles.
 * Colours come from `colorScheme`, and most lengths are multiplied by `scale`.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { square } from '@ui';

/**
 * The keys `providerContactInfo`, `providerQuickFacts` and `providerRatingsDetails` are the same
 * names that the hooks of this folder hand to `useProviderFinderContext`.
 */
export function providerOverviewStyles({ colorScheme, scale }: Theme) {
  // Link components take an object of parts such as `container`, one level deeper than a
  // `StyleSheet` entry, so this stays outside `StyleSheet.create`.
  const inLine = { container: { marginBottom: 0 } };
  // Both rating containers spread this row and differ only in `justifyContent`. Without `as
  // const`, 'row' and 'wrap' would widen to string and no longer fit the style types. At a scale
  // of 1.5 the gaps are 18 between columns and 6 between wrapped lines.
  const ratingsRow = { columnGap: 12 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 * scale } as const;

  // In `providerMoreDetailsItem`, `linked` is meant to be laid over `container`: React Native
  // prefers `paddingBottom` to `paddingVertical`, so only the top padding remains. Border widths
  // stay at 1 whatever the scale.
  return {
    providerContactInfo: StyleSheet.create({ container: { rowGap: 14 * scale } }),
    providerMoreDetails: StyleSheet.create({ container: { paddingTop: 6 * scale } }),
    providerMoreDetailsItem: {
      viewAllLink: { container: { alignSelf: 'flex-start', marginBottom: 0 } } as const,
      ...StyleSheet.create({
        container: {
          borderBottomColor: colorScheme.gray,
          borderBottomWidth: 1,
          paddingVertical: 12 * scale,
          rowGap: 2 * scale,
        },
        // The link has room of its own.
        linked: { paddingBottom: 0 },
        title: { marginBottom: 2 * scale },
      }),
    },
    providerOverview: StyleSheet.create({
      container: { paddingBottom: 20 * scale, paddingTop: 14 * scale, rowGap: 14 * scale },
      expandedHours: {
        columnGap: 12 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        paddingVertical: 3 * scale,
      },
      facilityContainer: { columnGap: 12 * scale, flexDirection: 'row' },
      facilityIcon: { color: colorScheme.midDarkGray, ...square(26) },
      facilityText: { flex: 1 },
      notOpen: { color: colorScheme.darkGray },
    }),
    providerQuickFacts: StyleSheet.create({
      accessibilities: { width: '100%' },
      container: { rowGap: 14 * scale },
      quickFact: { alignItems: 'flex-start', flex: 1, rowGap: 2 * scale },
      quickFactIcons: { color: colorScheme.midDarkGray, marginTop: 2 * scale, ...square(18) },
      // Or a long e-mail address sticks out.
      quickFactLink: { color: colorScheme.primary, maxWidth: '100%' },
      quickFactItem: { columnGap: 12 * scale, flexDirection: 'row' },
    }),
    providerRatingsDetails: {
      link: inLine,
      ...StyleSheet.create({
        flexDirectionRow: { alignItems: 'center', flexDirection: 'row', flexShrink: 1 },
        ratingsIcon: { color: colorScheme.pending, marginRight: 4 * scale, ...square(16) },
        ratingsReviewContainer: { ...ratingsRow, justifyContent: 'space-between' },
        ratingsLink: { color: colorScheme.primary },
        ratingsText: { flexShrink: 1 },
        reviewOnlyContainer: { ...ratingsRow, justifyContent: 'flex-end' },
      }),
    },
    reportIncorrectData: {
      link: inLine,
      ...StyleSheet.create({
        container: { rowGap: 6 * scale },
        linkContainer: { columnGap: 20 * scale, flexDirection: 'row', flexWrap: 'wrap', rowGap: 4 * scale },
      }),
    },
    reportIncorrectDataForm: StyleSheet.create({
      header: { marginBottom: 20 * scale },
      incorrectInformationInput: { minHeight: 200 * scale, textAlignVertical: 'top' },
    }),
  };
}
