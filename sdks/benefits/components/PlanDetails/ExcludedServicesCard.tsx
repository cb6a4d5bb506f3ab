import { InlineAlert, List, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { ExcludedBenefit } from '../../contract';
import { getLabelFromContent } from '../../utils/costShares/lookups';
import { startCase } from '../../utils/coverage/text';
import { UnavailableAlert } from '../UnavailableAlert';

export interface ExcludedServicesProps {
  /** Absent when it could not be loaded. */
  excludedBenefitsData?: ExcludedBenefit[];
  onRetry: () => void;
  showPlanDocText: boolean;
}

export function ExcludedServicesCard({ excludedBenefitsData, onRetry, showPlanDocText }: ExcludedServicesProps) {
  const { benefitSummary, excludedCoverageCodes, excludedServices } = useBenefitsContextOnly().content;
  if (showPlanDocText)
    return (
      <Text bodySmall testID="benefits.excludedService.planDocumentText">
        {excludedServices.servicesNotIncludedPlanDocumentText}
      </Text>
    );
  if (!excludedBenefitsData)
    return (
      <UnavailableAlert
        message={benefitSummary.tryAgain}
        onRetry={onRetry}
        testID="benefits.excludedService"
        type="error"
      />
    );
  if (excludedBenefitsData.length === 0) {
    return (
      <InlineAlert type="info">
        <Text bodySmall testID="benefits.excludedService.infoTitle">
          {benefitSummary.dataNotFound}
        </Text>
      </InlineAlert>
    );
  }

  return (
    <List bodySmall>
      {excludedBenefitsData.map(({ data }, index) => (
        <Text key={index} bodySmall testID="benefits.excludedService.excludedService">
          {getLabelFromContent(data.value, excludedCoverageCodes, startCase(data.description))}
        </Text>
      ))}
    </List>
  );
}
