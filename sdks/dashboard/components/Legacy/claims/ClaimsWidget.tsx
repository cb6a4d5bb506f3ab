/*
 * Shows the latest claims in a card within a dashboard section, or an empty card if there are
 * none. ClaimsWidget itself needs only the texts and the link to all claims. The claims are read
 * further down, in ClaimsList, which passes each one to a ClaimsListItem.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';

import { useDashboardContextOnly, useDashboardContext } from '../../../DashboardContext';
import { DashboardCard } from '../../DashboardCard';
import { DashboardSection } from '../../DashboardSection';
import { EmptyCard } from '../EmptyCard';
import { ClaimsListItem } from './ClaimsListItem';
import { useClaimsList, useClaimsWidget } from './useClaimsWidget';

function ClaimsEmptyState() {
  const { subTitle, title } = useDashboardContextOnly().content.claimsEmptyState;
  return <EmptyCard icon={Icon.DOCUMENT} subtitle={subTitle} title={title} />;
}

/**
 * The order and the number of claims are settled in useClaimsList; the index is passed on so that
 * a row knows whether it is the first.
 */
function ClaimsList() {
  const { styles } = useDashboardContext('claimsList');
  const { combinedClaims } = useClaimsList();
  if (combinedClaims.length === 0) return <ClaimsEmptyState />;
  return (
    <View style={styles.container}>
      {combinedClaims.map((claim, index) => (
        <ClaimsListItem key={claim.claimId} claim={claim} claimIndex={index} />
      ))}
    </View>
  );
}

export function ClaimsWidget() {
  const { content, onViewAllClaimsPress } = useClaimsWidget();
  return (
    <DashboardSection
      header={content.title}
      onRightActionPress={onViewAllClaimsPress}
      rightAccessibilityLabel={content.viewAllClaims}
      rightActionText={content.moreLink}
      testID="dashboard.claims.title"
    >
      <DashboardCard inSection>
        <ClaimsList />
      </DashboardCard>
    </DashboardSection>
  );
}
