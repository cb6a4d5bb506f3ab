import { View } from 'react-native';

import { Card, Text, Touchable } from '@ui';

import type { IllustrationName } from '../../illustrations';
import { useScopedMessageCenterContext } from '../../MessageCenterContext';

interface DoNowCardProps {
  details: string;
  imageKey: IllustrationName;
  onPress: () => void;
  title: string;
}

export function DoNowCard({ details, imageKey, onPress, title }: DoNowCardProps) {
  const { getIllustration, styles } = useScopedMessageCenterContext('careGapDisposition');
  return (
    <Card styles={{ container: styles.card }}>
      <Touchable onPress={onPress} style={styles.doNow}>
        {getIllustration(imageKey, { style: styles.illustration })}
        <View style={styles.texts}>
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
