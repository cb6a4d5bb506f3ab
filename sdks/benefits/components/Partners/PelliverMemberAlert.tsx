/*
 * Shows the plan progress notice for dental or vision coverage while the nonsupported coverage
 * feature is enabled, and renders nothing otherwise.
 */
import { Benefits } from '@core/models';
import { InlineAlert, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BenefitsFeatures } from '../../contract';

const { DENTAL, VISION } = Benefits.CoverageTypeCode;

export function PelliverMemberAlert({ coverageCode }: { coverageCode: Benefits.CoverageTypeCode }) {
  const { content, features } = useBenefitsContextOnly();
  // Both conditions must hold: with the feature enabled, a medical code still gives null.
  if (!features.isEnabled(BenefitsFeatures.BENEFIT_NONSUPPORTED_COVERAGE) || ![DENTAL, VISION].includes(coverageCode))
    return null;
  return (
    <InlineAlert>
      <Text h5>{content.benefitSummary.planProgressTitle}</Text>
      <Text bodySmall>{content.benefitSummary.planProgressDescription}</Text>
    </InlineAlert>
  );
}
