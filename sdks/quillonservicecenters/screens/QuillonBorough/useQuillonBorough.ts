/*
 * Drives the borough screen: it turns the route's borough into centers, holds the view mode, asks
 * for the user's position and reports views and presses to metrics. The position goes into the
 * shared SDK state, whereas the mode is local and starts as LIST whenever the screen is mounted.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { consoleLog } from '@core/utils';

import { QUILLON_SERVICE_CENTERS_TAGS as TAGS, type QuillonServiceCentersParamList, type Screen } from '../../contract';
import { useQuillonServiceCentersContextOnly } from '../../QuillonServiceCentersContext';

export type ViewMode = 'LIST' | 'MAP';

export function useQuillonBorough() {
  const { content, getGeolocation, logger, metrics, setState, styles } = useQuillonServiceCentersContextOnly();
  const { borough } = useRoute<RouteProp<QuillonServiceCentersParamList, Screen.QUILLON_BOROUGH>>().params;
  const [mode, setMode] = useState<ViewMode>('LIST');
  // Undefined when no title matches exactly; the screen then renders nothing.
  const serviceCenters = content.serviceCenters.find(({ title }) => title === borough)?.serviceCenters;

  useEffect(() => {
    if (!serviceCenters) consoleLog.error('Cannot display content with unrecognized borough', borough);
  }, [borough, serviceCenters]);

  // A failed request is logged and writes no position, and the centers are shown without waiting
  // for the answer.
  useEffect(() => {
    getGeolocation().then(
      ({ latitude, longitude }) => setState({ geoLocation: { latitude, longitude } }),
      (error: unknown) => logger.error('getGeolocation api failed ', { error }),
    );
  }, [getGeolocation, logger, setState]);

  // Reports the first view on mounting and another one each time the mode changes.
  useEffect(() => metrics.trackState(TAGS.STATES[`QUILLON_SERVICE_CENTERS_${mode}_VIEW`]), [metrics, mode]);

  function onViewToggle() {
    const next = mode === 'LIST' ? 'MAP' : 'LIST';
    // The tag names the view being opened, so a press in LIST mode records the MAP icon.
    metrics.trackAction(TAGS.ACTIONS[`QUILLON_SERVICE_CENTERS_${next}_VIEW_ICON`]);
    setMode(next);
  }

  return { mode, onViewToggle, serviceCenters, styles: styles.borough };
}
