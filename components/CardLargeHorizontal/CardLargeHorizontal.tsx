/*
 * Draws a card as a row of an optional icon, an optional image and a column with headline and
 * body. Icon and image do not exclude each other. The headline is also its own accessibility label
 * and test ID.
 */
import type { ComponentType } from 'react';
import { Image, View, type ImageSourcePropType, type StyleProp, type ViewStyle } from 'react-native';

import type { Overrides } from '@ui';

import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';
import { KitText } from '../Typography/KitText';
import { H5 } from '../Typography/Typography';

interface CardLargeHorizontalProps {
  Icon?: ComponentType;
  body?: string;
  headline?: string;
  image?: ImageSourcePropType;
  /**
   * Laid over the container and nothing else; the overrides below can address the inner parts too.
   */
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['cardLargeHorizontal']>;
}

const selectSheet = (tree: StyleTree) => tree.cardLargeHorizontal;

/**
 * The heading receives the whole sheet as its overrides and finds its style under h5, so that
 * entry must keep its name.
 */
export function CardLargeHorizontal({ Icon, body, headline, image, style, styleOverrides }: CardLargeHorizontalProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  return (
    <View style={[styles.container, style]}>
      {Icon ? <Icon /> : null}
      {image ? <Image source={image} style={styles.image} /> : null}
      <View style={styles.textContainer}>
        <H5 accessibilityLabel={headline} styleOverrides={styles} testID={headline}>
          {headline}
        </H5>
        <KitText look={styles.body}>{body}</KitText>
      </View>
    </View>
  );
}
