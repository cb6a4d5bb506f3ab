/*
 * Prepares what a claim row displays and the tracked link to its details. The status code is
 * reduced to one of three known states, which then decides the amount and the wording.
 */
import { formatDate, getFullName, titleCaseFormat } from '@core/format';
import { AppUrl, BACK_TO_PREVIOUS_PARAM, Claims } from '@core/models';
import type { Claim } from '@sdks/claims/contract';

import { LEGACY_DASHBOARD_TAGS } from '../../../contract';
import { useDashboardContextOnly } from '../../../DashboardContext';
import { useTrackedLink } from '../../../hooks/useTrackedLink';

/**
 * Two codes share the approved state. The map is partial, so a code not listed here gives
 * undefined.
 */
const STATUSES: Partial<Record<string, 'approved' | 'denied' | 'pending'>> = {
  [Claims.ClaimStatusCode.ADJUDICATED]: 'approved',
  [Claims.ClaimStatusCode.APPROVED]: 'approved',
  [Claims.ClaimStatusCode.DENIED]: 'denied',
  [Claims.ClaimStatusCode.PENDING]: 'pending',
};

export function useClaimsListItem({ claimId, financialSummary, patient, startDate, status: { code, name } }: Claim) {
  const content = useDashboardContextOnly().content.claims;
  const trackedLink = useTrackedLink();
  // With an undefined status the row falls back on the claim's own status name, and the amount is
  // still passed on.
  const status = STATUSES[code];

  return {
    // What a pending claim will cost is not known yet.
    amount: status === 'pending' ? undefined : financialSummary?.memberResponsibilityAmount,
    content,
    details: [formatDate(startDate), status ? content.status[status] : name].filter(Boolean),
    onPress: trackedLink(LEGACY_DASHBOARD_TAGS.ACTIONS.CLAIMS_ITEM, {
      action: AppUrl.CLAIM_DETAILS,
      params: { claimNumber: claimId },
      [BACK_TO_PREVIOUS_PARAM]: true,
    }),
    patientName: titleCaseFormat(getFullName(patient)),
    status,
  };
}
