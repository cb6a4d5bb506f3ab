import { Image, type ImageSourcePropType, View } from 'react-native';

import { Card, Text, Touchable, useHasLargeText } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface RecommendationTileProps {
  /** Drawn where there is no picture. */
  illustration?: string;
  image?: ImageSourcePropType;
  label: string;
  onPress: () => void;
  testID?: string;
}

export function RecommendationTile({
  illustration = 'NO_IMAGE',
  image,
  label,
  onPress,
  testID,
}: RecommendationTileProps) {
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
        {image ? (
          <Image source={image} style={styles.image} />
        ) : (
          <View style={styles.noImageContainer}>{getIllustration(illustration, { style: styles.illustration })}</View>
        )}
        <Text h5>{label}</Text>
      </Card>
    </Touchable>
  );
}
