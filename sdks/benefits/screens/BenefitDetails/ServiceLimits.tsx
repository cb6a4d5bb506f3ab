import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { ServiceLimitCard } from './ServiceLimitCard';
import { useBenefitDetail } from './useBenefitDetails';

/** Reads the member that it is given when it mounts, so it must be keyed by that member. */
export function ServiceLimits({ coverage, userId }: { coverage: SelectedCoverage; userId?: string }) {
  const { content, styles } = useBenefitsContextOnly();
  const { serviceLimitDisclaimer, surnelDisclaimer } = content.findCoveredServices.benefitDetails;
  const { hasSurnelDentalSystem, serviceLimits } = useBenefitDetail(coverage, userId);
  return (
    <>
      {serviceLimits.map((limit, index) => (
        <ServiceLimitCard key={index} limit={limit} />
      ))}
      <Text caption style={styles.parts.muted}>
        {hasSurnelDentalSystem ? surnelDisclaimer : serviceLimitDisclaimer}
      </Text>
    </>
  );
}
