/*
 * Shows centers as markers on a map, with a card over it for the chosen one. The state holds just
 * the title of that center; the center itself and the style of each marker are worked out from it
 * on every render.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { MapView } from '@ui';

import type { ServiceCenter } from '../../content/serviceCenters';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';
import { CommunityCenterCard } from './CommunityCenterCard';

export function QuillonServiceCentersMap({ serviceCenters }: { serviceCenters: ServiceCenter[] }) {
  const { getIcon, styles: sheets } = useQuillonServiceCentersContextOnly();
  const [activeTitle, setActiveTitle] = useState<string>();
  const styles = sheets.map;
  // Undefined while nothing is chosen or when no current center has the title, and then no card is
  // rendered.
  const activeCommunityCenter = serviceCenters.find(({ title }) => title === activeTitle);

  // The title doubles as the marker's id, which is how a press leads back to a center.
  const points = serviceCenters.map(({ location, title }) => ({
    ...location,
    accessibilityLabel: title,
    id: title,
    marker: getIcon(Icon.MARKER_SOLID, { style: title === activeTitle ? styles.activeMarker : styles.defaultMarker }),
  }));

  return (
    <View style={styles.container}>
      <MapView coordinates={points} onMarkerPress={({ id }) => setActiveTitle(id === activeTitle ? undefined : id)} />
      {activeCommunityCenter && (
        <View style={styles.card}>
          <CommunityCenterCard mode="MAP" serviceCenter={activeCommunityCenter} />
        </View>
      )}
    </View>
  );
}
