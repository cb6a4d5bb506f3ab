import { View } from 'react-native';

import { useAsyncResource } from '@core/sdk';
import { DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitCoverageType } from '../../contract';
import { Section } from '../Section';

interface VisionServiceLimitProps {
  coverageKey: string;
  coverageType: BenefitCoverageType;
  selectedBenefitId: string;
}

export function VisionServiceLimit({ coverageKey, coverageType, selectedBenefitId }: VisionServiceLimitProps) {
  const {
    benefitsService,
    content: { visionBenefitSummary: content },
    state,
    styles,
  } = useBenefitsContextOnly();
  const [readLimits] = useAsyncResource(
    benefitsService.getVisionServiceDetails,
    coverageKey,
    coverageType,
    state.selectedUser.userId,
  );
  const { planNotes, visionService } = readLimits();
  const limits = visionService.find(({ id }) => id === selectedBenefitId);
  if (!limits) return null;

  return (
    <Section testID="benefits.visionServiceLimit" title={content.serviceLimitsTitle}>
      {planNotes ? <Text bodySmall>{planNotes}</Text> : null}
      <Text bodySmall>{content.serviceLimitsDetail}</Text>
      {limits.services.map(({ description, eligible, eligibleAsOfDate, frequency, id }) => (
        <View key={id} style={styles.visionServiceLimit.services}>
          <Text h5>{description}</Text>
          {eligible !== undefined && (
            <DetailRow label={content.eligibleTitle} value={eligible ? content.eligible : content.notEligible} />
          )}
          <DetailRow label={content.eligibleAsOfDateTitle} value={eligibleAsOfDate} />
          <DetailRow label={content.frequencyTitle} value={frequency} />
        </View>
      ))}
    </Section>
  );
}
