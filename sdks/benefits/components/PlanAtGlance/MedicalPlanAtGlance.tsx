import { Card, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SpentAndRemaining } from '../SpentAndRemaining';
import { AdditionalPlanInformation } from './AdditionalPlanInformation';
import { ProgressIndicator } from './ProgressIndicator';
import { type PlanInformationProps, type PlanLevelPhase, usePlanInformation } from './usePlanInformation';

function PhaseDetails({ familyLimitReached, includes, limit, progress, remaining, spent }: PlanLevelPhase) {
  const { content, styles } = useBenefitsContextOnly();
  return (
    <>
      {limit ? (
        <SpentAndRemaining
          progress={familyLimitReached ? 1 : progress}
          remaining={familyLimitReached ? 0 : remaining}
          spent={spent}
        />
      ) : null}
      {familyLimitReached && <Text caption>{content.benefitShareContent.individualBenefitMetDescription}</Text>}
      {includes ? (
        <Text caption style={styles.parts.muted}>
          {includes}
        </Text>
      ) : null}
    </>
  );
}

export function MedicalPlanAtGlance(props: PlanInformationProps) {
  const { additionalPlanInformation, parts, planInformation, subTitle } = usePlanInformation(props);
  return (
    <>
      {planInformation.length > 0 && (
        <Card styles={parts.card}>
          <Text bodySmall style={parts.muted}>
            {subTitle}
          </Text>
          <ProgressIndicator planInformation={planInformation} renderDetails={(phase) => <PhaseDetails {...phase} />} />
        </Card>
      )}
      <AdditionalPlanInformation additionalPlanInformation={additionalPlanInformation} />
    </>
  );
}
