/*
 * Gives the landing screen its content and styles, reports the view to metrics and opens the
 * borough that is pressed.
 */
import { useEffect } from 'react';

import { QUILLON_SERVICE_CENTERS_TAGS as TAGS, Screen } from '../../contract';
import { useQuillonServiceCentersContext } from '../../QuillonServiceCentersContext';

export function useQuillonServiceCentersLanding() {
  const { content, getIconNode, metrics, navigation, styles } = useQuillonServiceCentersContext();
  useEffect(() => metrics.trackState(TAGS.STATES.QUILLON_SERVICE_CENTERS), [metrics]);

  function onBoroughPress(borough: string) {
    // The title goes along as the parameter by which useQuillonBorough finds the centers again.
    navigation.push(Screen.QUILLON_BOROUGH, { borough });
    metrics.trackAction(TAGS.ACTIONS.QUILLON_SERVICE_CENTERS_SELECT_BOROUGH);
  }

  return { content, getIconNode, onBoroughPress, styles: styles.quillonServiceCentersLanding };
}
