/*
 * Shows one benefit of the selected coverage: its cost shares, its service limits and links to
 * related benefits. useBenefitDetails supplies the data, the chosen user and the handlers, and
 * each section appears only when its list has entries. Choosing another user in the toggle calls
 * setUserId, and the new userId then flows down to ServiceLimits. The exported component is
 * wrapped in withCoverage, while StandardDetails expects the coverage as its props.
 */
import { View } from 'react-native';

import { InlineAlert, InlineBoundary, NavigationLink, ScrollViewContentNoPadding, UserToggle } from '@ui';

import { DetailPage } from '../../components/Details/DetailPage';
import { Section } from '../../components/Section';
import { withCoverage } from '../../components/withCoverage';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { CostShareSection } from './CostShareSection';
import { ServiceLimits } from './ServiceLimits';
import { useBenefitDetails } from './useBenefitDetails';

/**
 * The limits section depends on detail.serviceLimits, but its content comes from ServiceLimits for
 * the chosen user. The toggle is left out when there is only one user, and cost shares that were
 * filtered get a notice below them.
 */
function StandardDetails(coverage: SelectedCoverage) {
  const { content, detail, onRelatedBenefitPress, setUserId, userId, users } = useBenefitDetails(coverage);
  const {
    additionalBenefits = [],
    areCostSharesFiltered,
    benefitDescription,
    benefitTitle,
    costShareData,
    serviceLimits,
  } = detail;
  const texts = content.findCoveredServices.benefitDetails;

  return (
    <DetailPage caption={benefitDescription} title={benefitTitle}>
      {costShareData.length > 0 && (
        <Section title={content.benefitNlpSearchDetails.costSharesTitle}>
          {costShareData.map((entry) => (
            <CostShareSection key={entry.description} entry={entry} planType={coverage.coverageCode} />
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
              <NavigationLink key={benefitId} label={label} onPress={() => onRelatedBenefitPress(benefitId)} />
            ))}
          </View>
        </Section>
      )}
    </DetailPage>
  );
}

export const BenefitDetails = withCoverage(StandardDetails);
