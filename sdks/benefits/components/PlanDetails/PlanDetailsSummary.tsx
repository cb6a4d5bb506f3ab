import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Accordion, DetailRow, Text } from '@ui';

import { UnavailableAlert } from '../UnavailableAlert';
import { CarryoverBenefitSummary } from './CarryoverBenefitSummary';
import { isCarryover } from './useCarryoverBenefitSummary';
import { type PlanDetailsData, usePlanDetailsSummary } from './usePlanDetailsSummary';

export function PlanDetailsSummary({ onRetry, ...data }: PlanDetailsData & { onRetry: () => void }) {
  const { benefits, content, costShareValue, hasFailed, listed, onExpandBenefitToggle, parts, selectedUserName } =
    usePlanDetailsSummary(data);
  if (listed.length === 0) {
    return (
      <UnavailableAlert
        message={content.planDetailedError}
        onRetry={hasFailed ? onRetry : undefined}
        testID="benefits.planDetailsSummary"
      />
    );
  }

  return listed.map((benefit) => {
    const {
      benefitCode: { code, name },
      costShareIncludes = [],
      networks,
    } = benefit;
    return (
      <Accordion
        key={code}
        accessibilityLabel={`${selectedUserName} ${name}`}
        label={name}
        onVisibilityToggle={(expanded) => onExpandBenefitToggle(expanded, name)}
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
              <Text h5 role="heading">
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
