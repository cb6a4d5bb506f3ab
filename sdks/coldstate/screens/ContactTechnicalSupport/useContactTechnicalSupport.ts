/*
 * Supplies the support page's text and call action, and reports the visit when the page mounts.
 */
import { useEffect } from 'react';

import { callPhoneNumber } from '@core/device';

import { useColdStateContextOnly } from '../../ColdStateContext';
import { COLD_STATE_TAGS } from '../../tags';

export function useContactTechnicalSupport() {
  const { content, metrics, styles } = useColdStateContextOnly();
  const labels = content.contactTechnicalSupport;
  useEffect(() => metrics.trackState(COLD_STATE_TAGS.STATES.SUPPORT.TECHNICAL_SUPPORT), [metrics]);

  return {
    labels,
    // The press is reported first, as dialling can send the app to the background.
    onCallButtonPress() {
      metrics.trackAction(COLD_STATE_TAGS.ACTIONS.TECHNICAL_SUPPORT_BUTTON);
      callPhoneNumber(labels.mobileNumber);
    },
    styles: styles.supportPage,
  };
}
