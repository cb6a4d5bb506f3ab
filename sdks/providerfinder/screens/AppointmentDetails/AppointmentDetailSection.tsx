/*
 * Draws one labelled value of the appointment with a line below it; the caller decides which
 * sections exist and in what order.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useProviderFinderContext } from '../../ProviderFinderContext';

export function AppointmentDetailSection({ label, value }: { label: string; value: string }) {
  const { styles } = useProviderFinderContext('appointmentDetailSection');
  return (
    <View>
      <Text h5 style={styles.sectionLabel}>
        {label}
      </Text>
      <Text style={styles.sectionValue}>{value}</Text>
      <View style={styles.line} />
    </View>
  );
}
