/*
 * Builds the style sheets of the review screens from the theme's colours and scale. The result is
 * grouped by consumer, and the keys reviewCard and providerReviews equal the names which the card
 * and the content hook pass to useProviderFinderContext. Spacing and corner radii are multiplied
 * by scale, while hairline borders and the minimum touch size are used as they are.
 */
import { StyleSheet } from 'react-native';

import type { Theme } from '@core/host';
import { MIN_TOUCH_TARGET, square } from '@ui';

/**
 * Everything depends on the theme passed in, so a change of colours or scale needs a new call;
 * nothing is kept between calls.
 */
export function providerReviewsStyles({ colorScheme, scale }: Theme) {
  // Shared by the plain and the inverted icon, which therefore differ in colour alone and do not
  // shift the layout when one replaces the other.
  const thumb = square(24);
  // Both thumb buttons use this one object, so an edit changes the pair. The const assertion keeps
  // 'center' a literal type; widened to string it would not fit the style types.
  const thumbButton = {
    alignItems: 'center',
    borderRadius: 8 * scale,
    justifyContent: 'center',
    minHeight: MIN_TOUCH_TARGET,
    minWidth: MIN_TOUCH_TARGET,
  } as const;

  // In reviewCard, moreLink stays outside StyleSheet.create because it is a map of named styles
  // for the parts of Link, not a style itself. It is spread together with the sheet, so a sheet
  // entry of the same name would replace it.
  return {
    addReview: StyleSheet.create({
      charactersLeft: { color: colorScheme.darkerGray, marginTop: 4 * scale, textAlign: 'right' },
      comment: { minHeight: 120 * scale, textAlignVertical: 'top' },
      providerName: { marginBottom: 16 * scale },
      star: { color: colorScheme.pending },
      terms: { marginBottom: 14 * scale },
    }),
    providerReviews: StyleSheet.create({
      overallRatingsContainer: {
        alignItems: 'center',
        columnGap: 12 * scale,
        flexDirection: 'row',
        flexWrap: 'wrap',
        justifyContent: 'space-between',
        marginBottom: 14 * scale,
      },
      overallRatingsLabel: { flexShrink: 1, marginBottom: 0 },
      overallRatingsRight: { alignItems: 'flex-end' },
      sortButton: {
        alignItems: 'center',
        alignSelf: 'flex-start',
        borderColor: colorScheme.darkestGray,
        borderRadius: 20 * scale,
        borderWidth: 1,
        columnGap: 8 * scale,
        flexDirection: 'row',
        marginBottom: 14 * scale,
        minHeight: MIN_TOUCH_TARGET,
        paddingHorizontal: 16 * scale,
        paddingVertical: 8 * scale,
      },
      sortIcon: { color: colorScheme.darkestGray, ...square(16) },
      starEmpty: { color: colorScheme.gray },
      starFilled: { color: colorScheme.pending },
    }),
    recommendedButtons: StyleSheet.create({
      container: { columnGap: 12 * scale, flexDirection: 'row' },
      icon: { color: colorScheme.midDarkGray, ...thumb },
      iconInverted: { color: colorScheme.black, ...thumb },
      thumbDownButton: thumbButton,
      thumbUpButton: thumbButton,
    }),
    reviewCard: {
      moreLink: { container: { alignSelf: 'flex-start', marginBottom: 0 } } as const,
      ...StyleSheet.create({
        container: {
          borderTopColor: colorScheme.gray,
          borderTopWidth: 1,
          paddingVertical: 14 * scale,
          rowGap: 6 * scale,
        },
        detailLabel: { flexShrink: 1 },
        detailRow: {
          alignItems: 'center',
          columnGap: 12 * scale,
          flexDirection: 'row',
          flexWrap: 'wrap',
          justifyContent: 'space-between',
          rowGap: 4 * scale,
        },
        detailValue: { alignItems: 'center', columnGap: 6 * scale, flexDirection: 'row' },
        expandedDetails: {
          backgroundColor: colorScheme.utility5,
          borderRadius: 8 * scale,
          padding: 12 * scale,
          rowGap: 10 * scale,
        },
        expandIcon: { color: colorScheme.darkestGray, ...square(12) },
        expandIconUp: { transform: [{ rotate: '180deg' }] },
        headerRow: { alignItems: 'center', columnGap: 8 * scale, flexDirection: 'row', minHeight: MIN_TOUCH_TARGET },
        ratingIconColor: { color: colorScheme.pending },
        reviewDate: { color: colorScheme.darkerGray, textTransform: 'uppercase' },
        thumbIcon: { color: colorScheme.black, ...square(20) },
      }),
    },
  };
}
