import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '@ui';

import { useStyles } from '../../core/hooks';

/** Two small cards side by side, or one below the other where large text would not fit. */
export function CardRow({ left, right }: { left: ReactNode; right?: ReactNode }) {
  const { topicHorizontalCardsContainer } = useStyles().healthNews.feed;
  const isStacked = useHasLargeText();
  return (
    <View style={[topicHorizontalCardsContainer, isStacked && { flexDirection: 'column' }]}>
      <View style={!isStacked && { flex: 1 }}>{left}</View>
      {isStacked && !right ? null : <View style={!isStacked && { flex: 1 }}>{right}</View>}
    </View>
  );
}
