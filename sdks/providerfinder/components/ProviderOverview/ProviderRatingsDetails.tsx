/*
 * Draws the rating line and the add-review link of a provider's overview. The hook supplies data,
 * flags and press handlers. The component turns the raw star value into text, then decides which
 * of the two parts appear. Both lead back to one handler in the hook, told apart by
 * `rateProvider`.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { ExternalLink, Text } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { useSpokenRating } from '../ProviderRatings/useSpokenRating';
import { useProviderRatingsDetails } from './useProviderRatingsDetails';

/** What others say of the provider, and the way to add to it. */
export function ProviderRatingsDetails({ providerDetails }: { providerDetails: ProviderDetails }) {
  // All hooks run before the early return below, as React needs the same hook calls on each
  // render.
  const ratings = useProviderRatingsDetails({ providerDetails });
  const { allowZelisRatings, content, getIcon, showInfo, styles, testId, totalReviews } = ratings;
  // A missing rating becomes "undefined", parses to NaN and ends as empty text, while "4.46" gives
  // "4.5".
  const score = Number.parseFloat(String(ratings.starRating));
  const stars = Number.isNaN(score) ? '' : score.toFixed(1);
  const spokenRating = useSpokenRating(stars, totalReviews);
  if (!showInfo.ratings && !showInfo.addReview && !allowZelisRatings) return null;

  // `showInfo.ratings` is false while `allowZelisRatings` is on, so the second half decides alone
  // in that case, and likewise for the link below.
  const showRatings = showInfo.ratings || (allowZelisRatings && totalReviews > 0);
  const showAddReview = showInfo.addReview || (allowZelisRatings && ratings.reviewPermissions !== undefined);

  return (
    <View style={showRatings ? styles.ratingsReviewContainer : styles.reviewOnlyContainer}>
      {showRatings && (
        <View style={styles.flexDirectionRow}>
          {getIcon(Icon.FILLED_STAR, { style: styles.ratingsIcon })}
          <Text aria-label={spokenRating} role="group" style={styles.ratingsText}>
            {`${stars} (`}
            <Text
              onPress={() => ratings.onRatingPress({ rateProvider: false })}
              role="link"
              style={styles.ratingsLink}
              testID={testId`ratingsCount`}
            >
              {formatLabel(content.ratingsCount, { ratingsCount: String(totalReviews) })}
            </Text>
            )
          </Text>
        </View>
      )}
      {showAddReview && (
        <ExternalLink
          disabled={showInfo.isEmulation && !allowZelisRatings}
          label={content.addReview}
          onPress={() => ratings.onReviewPress({ rateProvider: true })}
          styles={styles.link}
          testID={testId`addReview`}
        />
      )}
    </View>
  );
}
