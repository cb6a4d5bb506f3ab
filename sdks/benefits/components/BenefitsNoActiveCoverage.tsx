/*
 * Full-screen message for members without active coverage. The title and text come from the
 * landing content, and the inactive state is reported to analytics when the screen gains focus,
 * not just when it first mounts.
 */
import { useAnalyticsOnFocus } from '@core/hooks';
import { Icon } from '@core/models';
import { EmptyState, Illustration, ScrollView } from '@ui';

import { useBenefitsContextOnly } from '../BenefitsContext';
import { BENEFITS_TAGS } from '../contract';

export function BenefitsNoActiveCoverage() {
  const { content, getIcon } = useBenefitsContextOnly();
  const { subtext, title } = content.benefitsLanding.noActiveCoverages;
  useAnalyticsOnFocus({ tag: BENEFITS_TAGS.STATES.BENEFITS_HUB_INACTIVE });
  return (
    <ScrollView>
      <EmptyState body={subtext} illustration={<Illustration icon={getIcon(Icon.DOCUMENT)} />} title={title} />
    </ScrollView>
  );
}
