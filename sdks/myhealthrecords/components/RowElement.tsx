/*
 * Draws a title and its text side by side, or one above the other when the device uses large text,
 * and reads them out as one element.
 */
import { View } from 'react-native';

import { Text, useHasLargeText } from '@ui';

import { useMyHealthRecordsContextOnly } from '../MyHealthRecordsContext';

/** A titled row, left out when there is nothing to say. */
export function RowElement({ body, title }: { body: string | undefined; title: string }) {
  const { rowElement: styles } = useMyHealthRecordsContextOnly().styles;
  const isStacked = useHasLargeText();
  // An empty string counts as nothing to say, just like undefined, so callers can pass optional
  // values without checking them.
  if (!body) return null;
  return (
    <View accessible style={isStacked ? styles.stacked : styles.container}>
      <Text h5 style={!isStacked && styles.textTitle}>
        {title}
      </Text>
      <Text style={!isStacked && styles.bodyContainer}>{body}</Text>
    </View>
  );
}
