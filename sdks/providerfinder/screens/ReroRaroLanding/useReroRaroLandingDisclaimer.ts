/*
 * Serves the disclaimer in two halves: one hook for the link and the drawer's visibility, the
 * other for the texts. They are apart so that the update date is read by the content component and
 * not by the one that draws the link.
 */
import { useState } from 'react';

import { formatDate, formatLabel } from '@core/format';
import { useAsyncResource } from '@core/sdk';

import { useProviderFinderContext } from '../../ProviderFinderContext';
import { PROVIDER_FINDER_TAGS } from '../../tags';

export function useReroRaroLandingDisclaimer() {
  const { content, metrics, testId, theme } = useProviderFinderContext('reroRaroLandingDisclaimer');
  const [isVisible, setIsVisible] = useState(false);

  return {
    content,
    isVisible,
    onClose: () => setIsVisible(false),
    onLinkPress() {
      // Only opening is tracked; closing just hides the drawer.
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.VIEW_DISCLAIMER_LINK);
      setIsVisible(true);
    },
    testId,
    theme,
  };
}

export function useReroRaroLandingDisclaimerContent() {
  const { content, providerFinderService, styles } = useProviderFinderContext('reroRaroLandingDisclaimerContent');
  const { addedWeekly, cmsAcceptedDate, lastUpdated, medicareComplianceStatement } = content;
  const [readDate] = useAsyncResource(providerFinderService.getDataLastUpdatedDate);
  // With a date there are four disclaimers, the formatted date second. Without one that sentence
  // is dropped, and the other three keep their order.
  const { date } = readDate();

  return {
    disclaimers: [
      addedWeekly,
      ...(date ? [formatLabel(lastUpdated, { lastUpdatedOn: formatDate(date) })] : []),
      medicareComplianceStatement,
      cmsAcceptedDate,
    ],
    styles,
  };
}
