import { View } from 'react-native';

import { useAsyncResource } from '@core/sdk';
import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { CostShareCard } from './CostShareCard';

interface PlanAtGlanceProps {
  coverageKey: string;
  isValueBasedProvider?: boolean;
}

export function PlanAtGlance({ coverageKey, isValueBasedProvider }: PlanAtGlanceProps) {
  const { benefitsService, content, styles } = useBenefitsContextOnly();
  const [readDetails] = useAsyncResource(benefitsService.getPlanBenefitDetails, coverageKey);
  const planAtGlanceData = readDetails();
  if (planAtGlanceData.length === 0) return <Text bodySmall>{content.benefitSummary.dataNotFound}</Text>;

  return (
    <>
      <Text bodySmall>{content.planAtGlance.subTitle}</Text>
      <View style={styles.planAtGlanceStyles.costShareCardContainer}>
        {planAtGlanceData.map((detail) => (
          <CostShareCard key={detail.name} {...detail} isValueBasedProvider={isValueBasedProvider} />
        ))}
      </View>
    </>
  );
}
