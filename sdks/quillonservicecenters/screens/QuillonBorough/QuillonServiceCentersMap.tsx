/*
 * Draws the map of a borough and, once a center is chosen, its card on top. useServiceCentersMap
 * holds the choice and prepares the markers, the frame and the styles, which leaves just their
 * placement to this component.
 */
import { View } from 'react-native';

import { MapView } from '@ui';

import type { ServiceCenter } from '../../content/serviceCenters';
import { CommunityCenterCard } from './CommunityCenterCard';
import { useServiceCentersMap } from './useServiceCentersMap';

export function QuillonServiceCentersMap({ serviceCenters }: { serviceCenters: ServiceCenter[] }) {
  const { activeCommunityCenter, boundingBox, onMarkerPress, points, styles } = useServiceCentersMap(serviceCenters);
  return (
    <View style={styles.container}>
      <MapView boundingBox={boundingBox} coordinates={points} onMarkerPress={onMarkerPress} />
      {activeCommunityCenter && (
        <View style={styles.card}>
          <CommunityCenterCard mode="MAP" serviceCenter={activeCommunityCenter} />
        </View>
      )}
    </View>
  );
}
