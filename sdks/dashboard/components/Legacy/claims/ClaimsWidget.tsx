import { Icon } from '@core/models';

import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardCard } from '../../DashboardCard';
import { DashboardSection } from '../../DashboardSection';
import { EmptyCard } from '../EmptyCard';
import { ClaimsListItem } from './ClaimsListItem';
import { useClaimsList, useClaimsWidget } from './useClaimsWidget';

function ClaimsEmptyState() {
  const { subTitle, title } = useDashboardContextOnly().content.claimsEmptyState;
  return <EmptyCard icon={Icon.DOCUMENT} subtitle={subTitle} title={title} />;
}

function ClaimsList() {
  const { combinedClaims } = useClaimsList();
  if (combinedClaims.length === 0) return <ClaimsEmptyState />;
  return combinedClaims.map((claim, index) => <ClaimsListItem key={claim.claimId} claim={claim} claimIndex={index} />);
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
      <DashboardCard>
        <ClaimsList />
      </DashboardCard>
    </DashboardSection>
  );
}
