/*
 * Draws one recommendation as a card that can be pressed, with its label below a picture. The rows
 * for plans, programs and articles share it and differ only in the props they pass. The label is
 * also what a screen reader announces.
 */
import { Image, type ImageSourcePropType, View } from 'react-native';

import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { PictureBackground } from '../../components/plans/PictureBackground';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface RecommendationTileProps {
  image?: ImageSourcePropType;
  label: string;
  onPress: () => void;
  /** The name of a plan's picture, in place of an image. */
  picture?: string;
  testID?: string;
}

/**
 * The visual is chosen in a fixed order: a plan's picture, then an image, then the illustration
 * for a missing image. If both picture and image are passed, the image is ignored.
 */
export function RecommendationTile({ image, label, onPress, picture, testID }: RecommendationTileProps) {
  // With large text the tile takes the whole width.
  const { getIllustration, styles } = useMyHealthDashboardContext('recommendationTile');
  return (
    <Touchable
      accessibilityLabel={label}
      onPress={onPress}
      role="link"
      style={[styles.container, useHasLargeText() && styles.wholeWidth]}
      testID={testID}
    >
      <Card size="small" styles={styles.card}>
        {picture ? (
          <PictureBackground picture={picture} style={styles.image} />
        ) : image ? (
          <Image source={image} style={styles.image} />
        ) : (
          <View style={styles.noImageContainer}>{getIllustration('NO_IMAGE', { style: styles.illustration })}</View>
        )}
        <Text h5>{label}</Text>
      </Card>
    </Touchable>
  );
}
