/*
 * Lists the cost shares of one service or one kind of limit under a title. A copayment is
 * formatted from its whole value, while other types show the first entry of theirs. Type and level
 * together form the row's key, so a pair should occur once in a card.
 */
import { View } from 'react-native';

import { Benefits } from '@core/models';
import { formatBenefitValue } from '@sdks/benefits';
import type { OnboardingCoverage } from '@sdks/benefits/contract';
import { Text } from '@ui';

import { useOnboardingStyles } from './onboardingStyles';

export function CoverageDetailCard({ coverages = [], title }: { coverages?: OnboardingCoverage[]; title: string }) {
  const styles = useOnboardingStyles();
  // An absent list defaults to an empty one, and neither leaves a title standing alone.
  if (coverages.length === 0) return null;
  return (
    <View style={styles.costDetailContainer}>
      <Text bodySmall bold style={styles.costTitle}>
        {title}
      </Text>
      {coverages.map(({ benefitType, coverageLevel, coverageValue, period }) => (
        <View key={benefitType + coverageLevel} style={styles.costItemContainer}>
          <Text bodySmall>{coverageLevel}</Text>
          <View accessible style={styles.costValue}>
            <Text bodySmall bold>
              {benefitType === Benefits.BenefitType.COPAYMENT ? formatBenefitValue(coverageValue) : coverageValue[0]}
            </Text>
            {period ? <Text bodySmall>{` ${period}`}</Text> : null}
          </View>
        </View>
      ))}
    </View>
  );
}
