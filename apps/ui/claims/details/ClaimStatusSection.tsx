/*
 * Explains in an outlined card what the status of a claim means, with the text that the content
 * holds under its status code.
 */
import { HorizontalCard } from '@microapps/ui';
import type { Claim } from '@models/lib/claims';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

export function ClaimStatusSection({ claim }: { claim: Claim }) {
  const { content, testId } = useClaimsMicroappContext('claimStatusSection');
  // Partial, so that a code without a text reads as undefined and the card is left out.
  const descriptions: Partial<Record<string, string>> = content.claimStatusDescriptions;
  const subtitle = descriptions[claim.status.code];
  if (!subtitle) return null;
  return (
    <HorizontalCard testID={testId`claimStatus-description`} variant="outlined">
      <HorizontalCard.Content
        icon="information-outline"
        subtitle={subtitle}
        title={content.whatDoesClaimStatusMean}
        titleEmphasis
      />
    </HorizontalCard>
  );
}
