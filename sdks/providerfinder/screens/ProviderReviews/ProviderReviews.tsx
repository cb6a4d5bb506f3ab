/*
 * Shows the overall rating of a provider, then the reviews, with a drawer to choose their order.
 * The reviews, totals and chosen order come from one hook; this component keeps only whether the
 * drawer is open. A choice in the drawer goes back to that hook, which supplies the label and the
 * list for the next render.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon, ProviderFinder } from '@core/models';
import { Drawer, LongList, Radio, ScrollView, StarRating, Text, Touchable, useHasLargeText } from '@ui';

import { NoInfo } from '../../components/NoInfo/NoInfo';
import { ProviderInformationType } from '../../constants';
import { ReviewCard } from './ReviewCard';
import { useProviderReviewsContent } from './useProviderReviewsContent';

/** What members say of a provider. */
export function ProviderReviews() {
  const list = useProviderReviewsContent();
  const { content, getIcon, overallRating, reviews, setSortOption, styles, testId, totalReviews } = list;
  const [showSort, setShowSort] = useState(false);
  // With large text the style becomes false, so score, stars and count lose the layout that
  // overallRatingsRight gives them.
  const isWrapped = useHasLargeText();
  // Whole stars only, while the score keeps one decimal: 4.5 shows as 4.5 with five stars. A
  // rating of 0.4 rounds to no stars and takes the empty style.
  const stars = Math.round(overallRating);

  // The count uses the singular word for 0 as well as 1, as the plural starts above 1. The sort
  // button needs at least two reviews, since one has no order to change.
  return (
    <ScrollView>
      <View style={styles.overallRatingsContainer}>
        <Text h2 role="heading" style={styles.overallRatingsLabel}>
          {content.overallRating}
        </Text>
        <View style={!isWrapped && styles.overallRatingsRight}>
          <Text h2 testID={testId`score`}>
            {overallRating.toFixed(1)}
          </Text>
          <StarRating rating={stars} size={16} style={{ icon: stars > 0 ? styles.starFilled : styles.starEmpty }} />
          <Text bodySmall>{`(${totalReviews} ${totalReviews > 1 ? content.reviews : content.review})`}</Text>
        </View>
      </View>
      {reviews.length > 1 && (
        <Touchable onPress={() => setShowSort(true)} style={styles.sortButton} testID={testId`sort`}>
          {getIcon(Icon.SORTING_ARROWS, { style: styles.sortIcon })}
          <Text bodySmall>{`${content.sortBy} ${list.sortLabel}`}</Text>
        </Touchable>
      )}
      {reviews.length === 0 && <NoInfo infoType={ProviderInformationType.PROVIDER_REVIEWS} />}
      <LongList
        items={reviews}
        keyOf={({ reviewId }) => reviewId}
        renderItem={(review) => <ReviewCard questions={list.questions} reviews={review} />}
      />
      <Drawer onRequestClose={() => setShowSort(false)} title={content.sortTitle} visible={showSort}>
        <Radio
          accessibilityLabel={content.sortTitle}
          items={Object.values(ProviderFinder.SortOption).map((value) => ({
            label: content.sortOptions[value],
            value,
          }))}
          onValueChange={(value) => {
            setSortOption(value);
            // Closes the drawer right after the choice, as there is no button to confirm it.
            setShowSort(false);
          }}
          value={list.sortOption}
        />
      </Drawer>
    </ScrollView>
  );
}
