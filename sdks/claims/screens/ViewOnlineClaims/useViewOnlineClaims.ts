import { useState } from 'react';

import { useApi } from '@core/hooks';
import { Claims } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useClaimsContext } from '../../ClaimsContext';
import { type Claim, ClaimTabsType, type OnlineSubmittedClaim, Screen } from '../../contract';
import { useCanSubmitClaims } from '../../hooks/useCanSubmitClaims';

const { SUPPLEMENTAL, SUPPLEMENTAL_HEALTH_SCREENING } = Claims.SubmittedClaimType;
const { MEDICAL, SUPPLEMENTAL_BENEFIT_CLAIM } = ClaimTabsType;

const tabOf = ({ claimType }: OnlineSubmittedClaim) =>
  claimType === SUPPLEMENTAL || claimType === SUPPLEMENTAL_HEALTH_SCREENING ? SUPPLEMENTAL_BENEFIT_CLAIM : MEDICAL;

export function useViewOnlineClaims() {
  const { claimsService, content, navigation } = useClaimsContext('viewOnlineClaims');
  const canSubmitClaims = useCanSubmitClaims();
  const [readClaims] = useAsyncResource(claimsService.onlineSubmittedClaims);
  const { claims } = readClaims();
  // Only tells how each one stands, so the list neither waits for it nor fails with it.
  const { data: processed } = useApi(claimsService.getClaimsSummary, []);
  // The newest submission comes first, and is the one that a member who has just sent it looks for.
  const [newest] = claims;
  const [choice, setChoice] = useState<{ newest?: string; tab: ClaimTabsType }>();
  const tab = choice && choice.newest === newest?.submissionId ? choice.tab : newest ? tabOf(newest) : MEDICAL;
  const [hasDownloadError, setHasDownloadError] = useState(false);

  const tabs = [
    { label: content.medicalTab, value: MEDICAL },
    { label: content.supplementalTab, value: SUPPLEMENTAL_BENEFIT_CLAIM },
  ];

  return {
    claims: claims.filter((claim) => tabOf(claim) === tab),
    content,
    findProcessed: ({ claimReport }: OnlineSubmittedClaim) =>
      Object.values(processed ?? {})
        .flat()
        .find((claim: Claim) => claimReport.some(({ claimId }) => claimId === claim.claimId)),
    error: hasDownloadError && {
      body: content.getClaimPdfServerError,
      onDismiss: () => setHasDownloadError(false),
      title: content.somethingWentWrong,
    },
    isSupplemental: tab === SUPPLEMENTAL_BENEFIT_CLAIM,
    newestId: newest?.submissionId,
    // It asks before a claim is lost that waits beneath this list.
    onSubmitClaimPress: canSubmitClaims ? () => navigation.push(Screen.ONLINE_CLAIM_SUBMISSION_LANDING) : undefined,
    setHasDownloadError,
    setTab: (chosen: ClaimTabsType) => setChoice({ newest: newest?.submissionId, tab: chosen }),
    tabs: tabs.filter(({ value }) => claims.some((claim) => tabOf(claim) === value)),
  };
}
