/*
 * Draws the stars, the number of ratings and the add-review link for one column of a comparison.
 * The hook works out texts and flags, while the presses go straight to the caller's handlers along
 * with the rating shown.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { ExternalLink, Text } from '@ui';

import { type CompareProviderRatingsProps, useCompareProviderRatings } from './useCompareProviderRatings';

/**
 * Kept outside the component, so the link gets the same object on each render.
 */
const inLine = { container: { marginBottom: 0 } };

export function CompareProviderRatings(props: CompareProviderRatingsProps) {
  const { content, dataIndex, onRatingPress, onReviewPress } = props;
  const { getIcon, providerRatings, ratingsLabel, showAddReview, showRatings, spokenRating, stars, styles, testId } =
    useCompareProviderRatings(props);

  // Without `onRatingPress` the count is plain text instead of a link. The review link needs both
  // the flag and a handler. Its spoken label adds the provider's name, since the same words appear
  // in several columns.
  return (
    <View style={styles.container}>
      {showRatings && (
        <View style={styles.starLine}>
          {getIcon(Icon.FILLED_STAR, { style: styles.starIcon })}
          <Text aria-label={spokenRating} role="group" style={styles.ratings}>
            {`${stars} (`}
            {onRatingPress ? (
              <Text
                onPress={() => onRatingPress({ reviewRatings: providerRatings })}
                role="link"
                style={styles.ratingsLink}
                testID={`${dataIndex}.viewRatings`}
              >
                {ratingsLabel}
              </Text>
            ) : (
              ratingsLabel
            )}
            )
          </Text>
        </View>
      )}
      {showAddReview && onReviewPress && (
        <ExternalLink
          accessibilityLabel={`${content.addReview}, ${props.provider.providerName}`}
          label={content.addReview}
          onPress={() => onReviewPress({ rateProvider: true, reviewRatings: providerRatings })}
          styles={inLine}
          testID={testId(`${dataIndex}.addRating`)}
        />
      )}
    </View>
  );
}
