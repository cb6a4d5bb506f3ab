import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { ExternalLink, Text } from '@ui';

import type { ProviderDetails } from '../../services/types';
import { useProviderRatingsDetails } from './useProviderRatingsDetails';

/** What others say of the provider, and the way to add to it. */
export function ProviderRatingsDetails({ providerDetails }: { providerDetails: ProviderDetails }) {
  const ratings = useProviderRatingsDetails({ providerDetails });
  const { allowZelisRatings, content, getIcon, showInfo, styles, testId, totalReviews } = ratings;
  if (!showInfo.ratings && !showInfo.addReview && !allowZelisRatings) return null;

  const showRatings = showInfo.ratings || (allowZelisRatings && totalReviews > 0);
  const showAddReview = showInfo.addReview || (allowZelisRatings && ratings.reviewPermissions !== undefined);
  const stars = Number.parseFloat(String(ratings.starRating));

  return (
    <View style={showRatings ? styles.ratingsReviewContainer : styles.reviewOnlyContainer}>
      {showRatings && (
        <View style={styles.flexDirectionRow}>
          {getIcon(Icon.FILLED_STAR, { style: styles.ratingsIcon })}
          <Text style={styles.ratingsText}>
            {`${Number.isNaN(stars) ? '' : stars.toFixed(1)} (`}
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
