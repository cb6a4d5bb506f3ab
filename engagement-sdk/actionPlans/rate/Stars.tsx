/*
 * Draws five stars as a radio group and reports the number of the pressed one; the rating itself
 * stays with the caller. With a rating of 3, stars 1 to 3 are full and 4 and 5 hollow, yet only
 * star 3 is marked as checked, since a radio group has a single choice.
 */
import { Image, type ImageStyle, View, type ViewStyle } from 'react-native';

import { Touchable } from '@ui';

import { useContent, useImages } from '../../core/hooks';
import { sprintf } from '../../utils/sprintf';

interface StarsProps {
  rating?: number;
  starPressed: (star: number) => void;
  styles: { star: ImageStyle; starContainer: ViewStyle; starWrapper: ViewStyle };
}

/**
 * Without a rating the default of 0 leaves all five hollow and none checked, as the numbers start
 * at 1.
 */
export function Stars({ rating = 0, starPressed, styles }: StarsProps) {
  const { fullStar, hollowStar } = useImages().png;
  const { stars } = useContent().actionPlans.rate;
  return (
    <View role="radiogroup" style={styles.starContainer}>
      {[1, 2, 3, 4, 5].map((star) => (
        <Touchable
          accessibilityLabel={sprintf(stars, star)}
          aria-checked={star === rating}
          key={star}
          onPress={() => starPressed(star)}
          role="radio"
          style={styles.starWrapper}
          testID={`engagement.actionPlans.star.${star}`}
        >
          <Image aria-hidden source={star <= rating ? fullStar : hollowStar} style={styles.star} />
        </Touchable>
      ))}
    </View>
  );
}
