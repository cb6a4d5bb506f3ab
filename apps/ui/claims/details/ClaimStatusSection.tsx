import { HorizontalCard } from '@microapps/ui';
import type { Claim } from '@models/lib/claims';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export function ClaimStatusSection({ claim }: { claim: Claim }) {
  const { content, testId } = useClaimsMicroappContext('claimStatusSection');
  return (
    <HorizontalCard testID={testId`claimStatus-description`} variant="outlined">
      <HorizontalCard.Content
        icon="information-outline"
        subtitle={content.claimStatusDescriptions[claim.status.code]}
        title={content.whatDoesClaimStatusMean}
        titleEmphasis
      />
    </HorizontalCard>
  );
}
