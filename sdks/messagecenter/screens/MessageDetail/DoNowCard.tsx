/*
 * Draws one suggested action as a card that is pressable as a whole, with an illustration beside
 * or above its texts.
 */
import { View } from 'react-native';

import { Card, Text, Touchable, useHasLargeText } from '@ui';

import type { IllustrationName } from '../../illustrations';
import { useMessageCenterContext } from '../../MessageCenterContext';

interface DoNowCardProps {
  details: string;
  imageKey: IllustrationName;
  onPress: () => void;
  title: string;
}

export function DoNowCard({ details, imageKey, onPress, title }: DoNowCardProps) {
  const { getIllustration, styles } = useMessageCenterContext('careGapDisposition');
  // Large text gets the stacked layout instead of the doNow one. The texts then drop their own
  // style too: the expression gives false, which React Native ignores as a style.
  const hasLargeText = useHasLargeText();
  return (
    <Card styles={{ container: styles.card }}>
      <Touchable onPress={onPress} style={hasLargeText ? styles.stacked : styles.doNow}>
        {getIllustration(imageKey, { style: styles.illustration })}
        <View style={!hasLargeText && styles.texts}>
          <Text h4 style={styles.title}>
            {title}
          </Text>
          <Text bodySmall style={styles.details}>
            {details}
          </Text>
        </View>
      </Touchable>
    </Card>
  );
}
