/*
 * Draws a card with an illustration beside a heading and a smaller line of text. The whole card is
 * a single touch target that calls onCardPress, so nothing inside it needs its own handler.
 */
import { View } from 'react-native';

import { Card, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { useTextColumn } from '../hooks/useTextColumn';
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
  // Merged after contentBox, so its values take precedence over that style where both set the same
  // property.
  const column = useTextColumn(130);
  return (
    <Touchable onPress={onCardPress}>
      <Card center styles={parts.card}>
        <View style={styles.imgCardContainer}>
          {getIllustration(BenefitsIllustrationAsset.FIND_ICON, { width: 90 })}
          <View style={[styles.contentBox, column]}>
            <Text h4>{headerText}</Text>
            <Text caption>{subText}</Text>
          </View>
        </View>
      </Card>
    </Touchable>
  );
}
