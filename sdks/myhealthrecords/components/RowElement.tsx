import { View } from 'react-native';

import { Text } from '@ui';

import { useMyHealthRecordsContextOnly } from '../MyHealthRecordsContext';

/** A titled row, left out when there is nothing to say. */
export function RowElement({ body, title }: { body: string | undefined; title: string }) {
  const { rowElement: styles } = useMyHealthRecordsContextOnly().styles;
  if (!body) return null;
  return (
    <View accessible style={styles.container}>
      <Text h5 style={styles.textTitle}>
        {title}
      </Text>
      <Text style={styles.bodyContainer}>{body}</Text>
    </View>
  );
}
