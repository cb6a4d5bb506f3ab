import { View } from 'react-native';

import { Icon } from '@core/models';
import { ExternalLink, Link, Text } from '@ui';

import { type CompareProviderRatingsProps, useCompareProviderRatings } from './useCompareProviderRatings';

const inLine = { container: { marginBottom: 0 } };

export function CompareProviderRatings(props: CompareProviderRatingsProps) {
  const { content, dataIndex, onRatingPress, onReviewPress } = props;
  const { getIcon, providerRatings, ratingsLabel, showAddReview, showRatings, stars, styles, testId } =
    useCompareProviderRatings(props);

  return (
    <View style={styles.container}>
      {showRatings && (
        <View style={styles.starLine}>
          {getIcon(Icon.FILLED_STAR, { style: styles.starIcon })}
          <Text>{`${stars} (`}</Text>
          {onRatingPress ? (
            <Link
              label={ratingsLabel}
              onPress={() => onRatingPress({ reviewRatings: providerRatings })}
              styles={inLine}
              testID={`${dataIndex}.viewRatings`}
            />
          ) : (
            <Text>{ratingsLabel}</Text>
          )}
          <Text>)</Text>
        </View>
      )}
      {showAddReview && onReviewPress && (
        <ExternalLink
          label={content.addReview}
          onPress={() => onReviewPress({ rateProvider: true, reviewRatings: providerRatings })}
          styles={inLine}
          testID={testId(`${dataIndex}.addRating`)}
        />
      )}
    </View>
  );
}
