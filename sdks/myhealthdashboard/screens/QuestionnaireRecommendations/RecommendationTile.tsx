import { Image, type ImageSourcePropType, View } from 'react-native';

import { Card, Text, Touchable } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

interface RecommendationTileProps {
  image?: ImageSourcePropType;
  label: string;
  onPress: () => void;
  testID?: string;
}

export function RecommendationTile({ image, label, onPress, testID }: RecommendationTileProps) {
  const { getIllustration, styles } = useMyHealthDashboardContext('recommendationTile');
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} role="link" style={styles.container} testID={testID}>
      <Card size="small" styles={styles.card}>
        {image ? (
          <Image source={image} style={styles.image} />
        ) : (
          <View style={styles.noImageContainer}>{getIllustration('NO_IMAGE')}</View>
        )}
        <Text h6>{label}</Text>
      </Card>
    </Touchable>
  );
}
