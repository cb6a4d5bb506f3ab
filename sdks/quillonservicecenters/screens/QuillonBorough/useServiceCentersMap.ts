import { useState } from 'react';

import { Icon } from '@core/models';

import type { ServiceCenter } from '../../content/serviceCenters';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';

export function useServiceCentersMap(serviceCenters: ServiceCenter[]) {
  const { getIcon, styles: sheets } = useQuillonServiceCentersContextOnly();
  const [activeTitle, setActiveTitle] = useState<string>();
  const styles = sheets.map;
  const activeCommunityCenter = serviceCenters.find(({ title }) => title === activeTitle);

  const points = serviceCenters.map(({ location, title }) => ({
    ...location,
    accessibilityLabel: title,
    id: title,
    marker: getIcon(Icon.MARKER_SOLID, { style: title === activeTitle ? styles.activeMarker : styles.defaultMarker }),
  }));

  const onMarkerPress = ({ id }: { id?: string }) => setActiveTitle(id === activeTitle ? undefined : id);

  return { activeCommunityCenter, onMarkerPress, points, styles };
}
