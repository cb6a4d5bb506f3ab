import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { Card, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { SpentAndRemaining } from '../SpentAndRemaining';
import {
  getMemberPlanLevelInformation,
  getPlanLevelBenefitDescriptions,
  getProgressDetails,
  type ProgressDetails,
} from './planLevels';
import { ProgressIndicator } from './ProgressIndicator';

function AdditionalPlanInformation({ additionalPlanInformation }: { additionalPlanInformation: ProgressDetails[] }) {
  const {
    content,
    styles: { parts },
  } = useBenefitsContextOnly();
  if (additionalPlanInformation.length === 0) return null;
  return (
    <>
      <Text bodySmall>{content.medicalPlanAtGlance.additionalBenefits}</Text>
      {additionalPlanInformation.map(({ description, name, progress, remaining, spent }) => (
        <Card key={name} flat styles={parts.card}>
          <View style={parts.row}>
            <Text h5 accessibilityRole="header" style={parts.grow}>
              {name}
            </Text>
            <Tooltip body={description} title={name} />
          </View>
          <SpentAndRemaining progress={progress} remaining={remaining} spent={spent} />
        </Card>
      ))}
    </>
  );
}

interface MedicalPlanAtGlanceProps {
  coverageKey: string;
  /** Adds the quarterly maximum of Medicare plans. */
  planLevelInfoMedicare: boolean;
}

export function MedicalPlanAtGlance({ coverageKey, planLevelInfoMedicare }: MedicalPlanAtGlanceProps) {
  const {
    benefitsService,
    content: { benefitShareContent, medicalPlanAtGlance: content },
    state,
    styles: { parts },
  } = useBenefitsContextOnly();
  const [readInformation] = useAsyncResource(benefitsService.getPlanLevelInformation, coverageKey);
  const { coveredBenefits, planLevels, quarterlyOutOfPocket } = readInformation();

  const { planInfo, selectedUser } = getMemberPlanLevelInformation(state.selectedUser.userId, planLevels, content);
  const { additionalLevels = [], levels = [] } = planInfo;
  const descriptions = getPlanLevelBenefitDescriptions(additionalLevels, levels, coveredBenefits, content);
  const quarterly = planLevelInfoMedicare && quarterlyOutOfPocket ? [quarterlyOutOfPocket] : [];

  function renderDetails({ benefitCode, familyLimitReached, limit, progress, remaining, spent }: ProgressDetails) {
    const includes = descriptions.find((entry) => entry.benefitCode === benefitCode)?.benefitDescription;
    return (
      <>
        {limit ? (
          <SpentAndRemaining
            progress={familyLimitReached ? 1 : progress}
            remaining={familyLimitReached ? 0 : remaining}
            spent={spent}
          />
        ) : null}
        {familyLimitReached && <Text caption>{benefitShareContent.individualBenefitMetDescription}</Text>}
        {includes ? (
          <Text caption style={parts.muted}>
            {includes}
          </Text>
        ) : null}
      </>
    );
  }

  const phases = levels.map(getProgressDetails);
  return (
    <>
      {phases.length > 0 && (
        <Card styles={parts.card}>
          <Text bodySmall style={parts.muted}>
            {formatLabel(content.subTitle, { name: selectedUser })}
          </Text>
          <ProgressIndicator planInformation={phases} renderDetails={renderDetails} />
        </Card>
      )}
      <AdditionalPlanInformation
        additionalPlanInformation={[...additionalLevels, ...quarterly].map(getProgressDetails)}
      />
    </>
  );
}
