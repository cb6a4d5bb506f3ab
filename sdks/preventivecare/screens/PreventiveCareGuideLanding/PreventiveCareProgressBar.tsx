/*
 * Shows how many of the listed services are done, as a bar and as text.
 */
import { PreventiveCareGuide } from '@core/models';
import { ProgressBar, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';

export function PreventiveCareProgressBar({ services }: { services: PreventiveCareSummary[] }) {
  const { content, styles, theme } = usePreventiveCareGuideContext();
  // An empty list stops here, as the division below would be 0/0, which is NaN.
  if (services.length === 0) return null;
  // Only DONE counts, not PENDING: two done of five give a progress of 0.4 and a text that starts
  // with "2/5".
  const done = services.filter(
    ({ serviceStatusCode }) => serviceStatusCode === PreventiveCareGuide.ServiceStatusCode.DONE,
  ).length;

  return (
    <>
      <ProgressBar color={theme.colorScheme.dataVis2} progress={done / services.length} size="small" />
      <Text h3 aria-live="polite" style={styles.preventiveCareGuideHeader.text}>
        {`${done}/${services.length} ${content.progressBarDescription}`}
      </Text>
    </>
  );
}
