/*
 * Keeps the title of the center chosen on the map and derives the markers and the card's center
 * from it on each render.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { frameInUpperPart, getBoundingBox } from '@core/utils';

import type { ServiceCenter } from '../../content/serviceCenters';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';

/** What the card of a chosen center leaves of the map. */
const FREE_SHARE = 0.7;

export function useServiceCentersMap(serviceCenters: ServiceCenter[]) {
  const { getIcon, styles: sheets } = useQuillonServiceCentersContextOnly();
  const [activeTitle, setActiveTitle] = useState<string>();
  const styles = sheets.map;
  const activeCommunityCenter = serviceCenters.find(({ title }) => title === activeTitle);

  // The title is used as the id because onMarkerPress gets only that back.
  const points = serviceCenters.map(({ location, title }) => ({
    ...location,
    accessibilityLabel: title,
    id: title,
    marker: getIcon(Icon.MARKER_SOLID, { style: title === activeTitle ? styles.activeMarker : styles.defaultMarker }),
  }));

  // Pressing the chosen marker clears the choice, and pressing another moves it.
  const onMarkerPress = ({ id }: { id?: string }) => setActiveTitle(id === activeTitle ? undefined : id);

  // The frame is computed from all the points, whichever is chosen, and FREE_SHARE keeps them to
  // the part of the map above the card.
  return {
    activeCommunityCenter,
    boundingBox: frameInUpperPart(getBoundingBox(points), FREE_SHARE),
    onMarkerPress,
    points,
    styles,
  };
}
