/*
 * Draws the benefits landing screen from the plans of useBenefitsLanding: a list of cards for each
 * plan, then a card for prior authorization. The card for new plans comes first when its feature
 * is on.
 */
import { Icon } from '@core/models';
import { CTACard, CTACardList, ScrollView, Text } from '@ui';

import { BenefitsNoActiveCoverage } from '../../components/BenefitsNoActiveCoverage';
import { NewPlanCard } from './NewPlanCard';
import { useBenefitsLanding } from './useBenefitsLanding';

export function BenefitsLanding() {
  const { content, getIconNode, isNewToPlan, onPriorAuthorizationPress, plans, styles } = useBenefitsLanding();
  // Without plans the notice replaces the whole screen, prior authorization included.
  if (plans.length === 0) return <BenefitsNoActiveCoverage />;

  // The key is taken out before the spread because React wants it passed on its own, not within
  // spread props.
  return (
    <ScrollView testID="benefits.landing">
      {isNewToPlan && <NewPlanCard />}
      <Text h4 role="heading" style={styles.heading}>
        {content.benefitsLanding.heading}
      </Text>
      {plans.map(({ key, ...plan }) => (
        <CTACardList key={key} {...plan} />
      ))}
      <CTACard
        icon={getIconNode(Icon.CHECKED)}
        onPress={onPriorAuthorizationPress}
        title={content.priorAuthorization.title}
      />
    </ScrollView>
  );
}
