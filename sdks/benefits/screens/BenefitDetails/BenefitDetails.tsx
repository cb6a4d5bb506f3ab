import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { View } from 'react-native';

import { useAsyncResource } from '@core/sdk';
import { InlineAlert, InlineBoundary, NavigationLink, ScrollViewContentNoPadding, Text, UserToggle } from '@ui';

import { useBenefitsContext, useBenefitsContextOnly } from '../../BenefitsContext';
import { DetailPage } from '../../components/Details/DetailPage';
import { Section } from '../../components/Section';
import { withCoverage } from '../../components/withCoverage';
import { type BenefitsParamList, Screen } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { getStandAloneSurnelDentalSystem } from '../../services/coverageRules';
import { getMembers } from '../../utils/coverage/members';
import { CostShareSection } from './CostShareSection';
import { ServiceLimitCard } from './ServiceLimitCard';

function useBenefitDetail({ benefitCoverage, coverageCode }: SelectedCoverage, userId: string | undefined) {
  const { benefitId } = useRoute<RouteProp<BenefitsParamList, Screen.BENEFIT_DETAILS>>().params;
  const hasSurnelDentalSystem = getStandAloneSurnelDentalSystem(coverageCode, benefitCoverage);
  const { getBenefitDetail } = useBenefitsContextOnly().benefitsService;
  const [readDetail] = useAsyncResource(
    getBenefitDetail,
    benefitId,
    benefitCoverage.coverageKey,
    coverageCode,
    userId,
    hasSurnelDentalSystem,
  );
  return { ...readDetail(), hasSurnelDentalSystem };
}

function ServiceLimits({ coverage, userId }: { coverage: SelectedCoverage; userId?: string }) {
  const { content, styles } = useBenefitsContextOnly();
  const { serviceLimitDisclaimer, surnelDisclaimer } = content.findCoveredServices.benefitDetails;
  const { hasSurnelDentalSystem, serviceLimits } = useBenefitDetail(coverage, userId);
  return (
    <>
      {serviceLimits.map((limit, index) => (
        <ServiceLimitCard key={index} limit={limit} />
      ))}
      <Text caption style={styles.parts.muted}>
        {hasSurnelDentalSystem ? surnelDisclaimer : serviceLimitDisclaimer}
      </Text>
    </>
  );
}

function StandardDetails(coverage: SelectedCoverage) {
  const { content, navigation, state } = useBenefitsContext();
  const { benefitCoverage, coverageCode } = coverage;
  // Limits are counted for each person, never for the family.
  const users = getMembers(benefitCoverage, '', coverageCode, true).filter(({ userId }) => userId);
  const [userId, setUserId] = useState(state.selectedUser.userId || users[0]?.userId);
  const {
    additionalBenefits = [],
    areCostSharesFiltered,
    benefitDescription,
    benefitTitle,
    costShareData,
    serviceLimits,
  } = useBenefitDetail(coverage, userId);
  const texts = content.findCoveredServices.benefitDetails;

  return (
    <DetailPage caption={benefitDescription} title={benefitTitle}>
      {costShareData.length > 0 && (
        <Section title={content.benefitNlpSearchDetails.costSharesTitle}>
          {costShareData.map((entry) => (
            <CostShareSection key={entry.description} entry={entry} planType={coverageCode} />
          ))}
        </Section>
      )}
      {areCostSharesFiltered && <InlineAlert type="info">{texts.costSharesFiltered}</InlineAlert>}
      {serviceLimits.length > 0 && (
        <Section title={content.benefitNlpSearchDetails.serviceLimitsTitle}>
          {users.length > 1 && (
            <ScrollViewContentNoPadding noExtraPadding>
              <UserToggle
                drawerTitle={content.benefitShareContent.userToggle.drawerTitle}
                onUserChange={(user) => setUserId(user.userId)}
                selectedUserId={userId}
                users={users}
              />
            </ScrollViewContentNoPadding>
          )}
          <InlineBoundary key={userId}>
            <ServiceLimits coverage={coverage} userId={userId} />
          </InlineBoundary>
        </Section>
      )}
      {additionalBenefits.length > 0 && (
        <Section title={texts.additionalBenefits}>
          <View>
            {additionalBenefits.map(({ benefitDescription: label, benefitId }) => (
              <NavigationLink
                key={benefitId}
                label={label}
                onPress={() =>
                  navigation.push(Screen.BENEFIT_DETAILS, {
                    benefitId,
                    coverageCode,
                    coverageKey: benefitCoverage.coverageKey,
                  })
                }
              />
            ))}
          </View>
        </Section>
      )}
    </DetailPage>
  );
}

export const BenefitDetails = withCoverage(StandardDetails);
