import { AppUrl, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { SortOptions, sortWithDate } from '@core/utils';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { DashboardCard } from '../../DashboardCard';
import { DashboardSection } from '../../DashboardSection';
import { EmptyCard } from '../EmptyCard';
import { ClaimsListItem } from './ClaimsListItem';

const MAX_CLAIMS = 3;

function ClaimsList() {
  const { claimsService, content } = useDashboardContextOnly();
  const [readSummary] = useAsyncResource(claimsService.getClaimsSummary);
  const { dental, medical, pharmacy, vision } = readSummary();
  const all = [...medical, ...dental, ...pharmacy, ...vision];
  const combinedClaims = sortWithDate(all, ({ startDate }) => startDate, SortOptions.DESCENDING).slice(0, MAX_CLAIMS);

  if (combinedClaims.length === 0) {
    const { subTitle, title } = content.claimsEmptyState;
    return <EmptyCard icon={Icon.DOCUMENT} subtitle={subTitle} title={title} />;
  }
  return combinedClaims.map((claim, index) => <ClaimsListItem key={claim.claimId} claim={claim} claimIndex={index} />);
}

export function ClaimsWidget() {
  const { content, metrics, navigationHandler } = useDashboardContextOnly();

  function onViewAllClaimsPress() {
    metrics.trackAction(LEGACY_DASHBOARD_TAGS.ACTIONS.CLAIMS_VIEW_ALL_LINK);
    navigationHandler.linkTo({ action: AppUrl.CLAIMS_LANDING });
  }

  return (
    <DashboardSection
      header={content.claims.title}
      onRightActionPress={onViewAllClaimsPress}
      rightAccessibilityLabel={content.claims.viewAllClaims}
      rightActionText={content.claims.moreLink}
      testID="dashboard.claims.title"
    >
      <DashboardCard>
        <ClaimsList />
      </DashboardCard>
    </DashboardSection>
  );
}
