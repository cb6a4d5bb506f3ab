import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { MapView } from '@ui';

import type { ServiceCenter } from '../../content/serviceCenters';
import { CommunityCenterCard } from './CommunityCenterCard';
import { useServiceCentersMap } from './useServiceCentersMap';

export function QuillonServiceCentersMap({ serviceCenters }: { serviceCenters: ServiceCenter[] }) {
  const { activeCommunityCenter, onMarkerPress, points, styles } = useServiceCentersMap(serviceCenters);
  return (
    <View style={styles.container}>
      <MapView coordinates={points} onMarkerPress={onMarkerPress} />
      {activeCommunityCenter && (
        <SafeAreaView edges={['bottom']} style={styles.card}>
          <CommunityCenterCard mode="MAP" serviceCenter={activeCommunityCenter} />
        </SafeAreaView>
      )}
    </View>
  );
}
