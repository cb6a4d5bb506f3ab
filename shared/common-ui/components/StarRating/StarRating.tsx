/*
 * Draws a rating as a row of stars, either as one picture or, when `onChange` is given, as a group
 * of radio buttons. Both forms share `draw`, which lays a cut-off filled star over an outlined
 * one. The component keeps no rating of its own: a press only reports the star, and the drawing
 * changes once the caller passes a new `rating`.
 */
import { use } from 'react';
import { View } from 'react-native';

import { clamp } from '@core/utils';

import { StarFilledIcon, StarIcon } from '../../icons/drawings';
import { useComponentContext } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { scaledIfWhole } from '../../theming/metrics';
import { template } from '../../utils/template';
import { FieldContext } from '../Field/FieldContext';
import { Touchable } from '../Touchable/Touchable';

export interface StarRatingProps {
  accessibilityLabel?: string;
  maxRating?: number;
  /** Makes the stars an input. */
  onChange?: (rating: number) => void;
  /** Drawn to the nearest half star. */
  rating?: number | null;
  size?: number;
  /** The color of `icon` colors every star. */
  style?: StyleOverrides<'starRating'>;
  testID?: string;
}

export function StarRating({
  accessibilityLabel,
  maxRating = 5,
  onChange,
  rating,
  size = 16,
  style,
  testID,
}: StarRatingProps) {
  const { styles, content } = useComponentContext('starRating', style);
  const field = use(FieldContext);
  const value = rating ?? 0;
  const edge = scaledIfWhole(size);
  const icon = { ...styles.icon, height: edge, width: edge };
  // Stars count from 1, so a star's number is also the rating that a press on it reports.
  const stars = Array.from({ length: maxRating }, (_, index) => index + 1);
  const describe = (count: number) => template(content.accessibilityLabel, { max: maxRating, rating: count });

  const draw = (star: number) => {
    // The filled share of this star. A value of 3.3 rounds to 3.5, which gives star 3 a clamped 1,
    // star 4 a half and star 5 a clamped 0.
    const filled = clamp(Math.round(value * 2) / 2 - star + 1, 0, 1);
    return (
      <View key={star}>
        <StarIcon style={icon} />
        <View style={{ overflow: 'hidden', position: 'absolute', width: `${filled * 100}%` }}>
          <StarFilledIcon style={icon} />
        </View>
      </View>
    );
  };

  // Without `onChange` the row is a single accessible element, so a screen reader speaks one label
  // instead of visiting every star.
  if (!onChange) {
    return (
      <View
        accessible
        aria-label={accessibilityLabel ?? describe(value)}
        role="img"
        style={styles.container}
        testID={testID}
      >
        {stars.map(draw)}
      </View>
    );
  }
  // A star is checked only when it equals the value exactly, so 3.5 or no rating leaves every
  // radio unchecked.
  return (
    <View aria-label={accessibilityLabel ?? field.label} role="radiogroup" style={styles.container} testID={testID}>
      {stars.map((star) => (
        <Touchable
          key={star}
          aria-checked={star === value}
          aria-label={describe(star)}
          onPress={() => onChange(star)}
          role="radio"
          style={styles.starButton}
        >
          {draw(star)}
        </Touchable>
      ))}
    </View>
  );
}
