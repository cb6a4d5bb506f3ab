/*
 * Shows a titled paragraph of the detail screen, or nothing at all.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useCommunityResourcesContext } from '../../CommunityResourcesContext';

export function InfoSection({ description, label }: { description: string; label: string }) {
  const { styles } = useCommunityResourcesContext('resourceDetail');
  // Callers pass optional text straight in, including joined lists that may be empty; returning
  // null keeps a heading from standing alone.
  if (!description) return null;
  return (
    <View style={styles.section}>
      <Text h5 role="heading">
        {label}
      </Text>
      <Text style={styles.muted}>{description}</Text>
    </View>
  );
}
