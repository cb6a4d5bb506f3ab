import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Benefits } from '@core/models';
import { Accordion, DetailRow, Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { BenefitSummary, PlanProgress, SummaryBenefit } from '../../contract';
import { trackOnExpandPress } from '../../hooks/trackOnExpandPress';
import { getUserName } from '../../utils/coverage/members';
import { UnavailableAlert } from '../UnavailableAlert';
import { CarryoverBenefitSummary, isCarryover } from './CarryoverBenefitSummary';

const { COINSURANCE, MISCELLANEOUS } = Benefits.BenefitCode;

interface PlanDetailsSummaryProps {
  /** Its trackers are not listed again. */
  benefitsData?: PlanProgress;
  benefitSummaryData: BenefitSummary | Error;
  onRetry: () => void;
  standAloneSurnelDentalSystem: boolean;
}

export function PlanDetailsSummary({
  benefitsData,
  benefitSummaryData,
  onRetry,
  standAloneSurnelDentalSystem,
}: PlanDetailsSummaryProps) {
  const {
    content: { benefitSummary: content },
    metrics,
    state,
    styles: { parts },
  } = useBenefitsContextOnly();
  const hasFailed = benefitSummaryData instanceof Error;
  const benefits = hasFailed ? [] : benefitSummaryData.benefits;
  const tracked = new Set(
    benefitsData?.benefits.filter(({ networks }) => networks.length > 0).map(({ benefitCode }) => benefitCode.name),
  );
  const listed = benefits.filter(({ benefitCode: { name } }) => name && !tracked.has(name));
  if (listed.length === 0)
    return (
      <UnavailableAlert
        message={content.planDetailedError}
        onRetry={hasFailed ? onRetry : undefined}
        testID="benefits.planDetailsSummary"
      />
    );

  const withoutPeriod: string[] = standAloneSurnelDentalSystem ? [COINSURANCE, MISCELLANEOUS] : [COINSURANCE];
  const costShareValue = ({ benefitCode }: SummaryBenefit, value: string) =>
    withoutPeriod.includes(benefitCode.code)
      ? value.replace(content.perBenefitYear, '').replace(content.perCalenderYear, '')
      : value;

  return listed.map((benefit) => {
    const {
      benefitCode: { code, name },
      costShareIncludes = [],
      networks,
    } = benefit;
    return (
      <Accordion
        key={code}
        accessibilityLabel={`${getUserName(state.selectedUser)} ${name}`}
        label={name}
        onVisibilityToggle={(expanded) => trackOnExpandPress(expanded, metrics, name)}
        styles={parts.accordion}
      >
        {costShareIncludes.length > 0 && (
          <Text bodySmall>{formatLabel(content.includes, { includes: [...costShareIncludes].sort().join(', ') })}</Text>
        )}
        {isCarryover(benefit) ? (
          <CarryoverBenefitSummary benefits={benefits} />
        ) : (
          networks.map(({ benefitOption, costShare }, index) => (
            <View key={index} style={parts.stack}>
              <Text h5 accessibilityRole="header">
                {benefitOption.description}
              </Text>
              {costShare.map((share, row) => (
                <DetailRow key={row} label={share.name} value={costShareValue(benefit, share.value)} />
              ))}
            </View>
          ))
        )}
      </Accordion>
    );
  });
}
