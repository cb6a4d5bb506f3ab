import { View } from 'react-native';

import { Card, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { BenefitsIllustrationAsset } from '../illustrations';

interface ImageCardProps {
  headerText: string;
  onCardPress: () => void;
  subText: string;
}

export function ImageCard({ headerText, onCardPress, subText }: ImageCardProps) {
  const {
    getIllustration,
    styles: { imageCard: styles, parts },
  } = useBenefitsContextOnly();
  return (
    <Touchable onPress={onCardPress}>
      <Card center styles={parts.card}>
        <View style={styles.imgCardContainer}>
          {getIllustration(BenefitsIllustrationAsset.FIND_ICON, { width: 90 })}
          <View style={styles.contentBox}>
            <Text h4>{headerText}</Text>
            <Text caption>{subText}</Text>
          </View>
        </View>
      </Card>
    </Touchable>
  );
}
