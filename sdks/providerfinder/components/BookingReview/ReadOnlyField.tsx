/*
 * Draws a label, its value and a divider line beneath them, as text that can be read but not
 * edited.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

export function ReadOnlyField({ label, value }: { label: string; value: string }) {
  const { styles } = useProviderFinderContext('readOnlyField');
  return (
    <View style={styles.container}>
      <Text h5 style={styles.label}>
        {label}
      </Text>
      <Text style={styles.value}>{value}</Text>
      <View style={styles.divider} />
    </View>
  );
}
