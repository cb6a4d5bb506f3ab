import { Accordion, InlineAlert, InlineBoundary, List, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type ExcludedBenefit } from '../../contract';
import { getLabelFromContent } from '../../utils/costShares/lookups';
import { getUserName } from '../../utils/coverage/members';
import { startCase } from '../../utils/coverage/text';
import { UnavailableAlert } from '../UnavailableAlert';

const { COLLAPSE_SERVICES_NOT_INCLUDED, EXPAND_SERVICES_NOT_INCLUDED } = BENEFITS_TAGS.ACTIONS;

interface ExcludedServicesProps {
  /** Absent when it could not be loaded. */
  excludedBenefitsData?: ExcludedBenefit[];
  onRetry: () => void;
  showPlanDocText: boolean;
}

function ExcludedServicesCard({ excludedBenefitsData, onRetry, showPlanDocText }: ExcludedServicesProps) {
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

export function ExcludedServices(props: ExcludedServicesProps) {
  const { content, metrics, state, styles, theme } = useBenefitsContextOnly();
  const label = content.excludedServices.servicesNotIncluded;
  return (
    <Accordion
      accessibilityLabel={`${getUserName(state.selectedUser)} ${label}`}
      label={label}
      onVisibilityToggle={(expanded) =>
        metrics.trackAction(expanded ? EXPAND_SERVICES_NOT_INCLUDED : COLLAPSE_SERVICES_NOT_INCLUDED)
      }
      styles={styles.parts.accordion}
      testID={`benefits.planProgress.accordion-${label}`}
    >
      <InlineBoundary expectedHeight={174 * theme.scale}>
        <ExcludedServicesCard {...props} />
      </InlineBoundary>
    </Accordion>
  );
}
