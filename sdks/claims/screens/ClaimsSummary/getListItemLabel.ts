import { formatDate, getFullName } from '@core/format';
import { Claims } from '@core/models';

import { getAmountToPay, getClaimStatus, getProviderName } from '../../components/claimFacts';
import type { ClaimsContent } from '../../content';
import type { Claim } from '../../contract';

/** What a screen reader says of a claim's row. */
export function getListItemLabel(claim: Claim, content: ClaimsContent): string {
  const { accessibilityPrefix: prefix, youPayLabel } = content.claimsSummaryPage;
  const { patient, processDate, receiveDate, startDate, status } = claim;
  const isPending = getClaimStatus(claim) === Claims.ClaimStatus.PENDING;
  const price = isPending ? '' : `${youPayLabel} $${(getAmountToPay(claim) ?? 0).toFixed(2)}`;
  return [
    `${prefix.claimStatus} ${status.name ?? ''}`,
    // Without its date the word alone would say that a pending claim is processed.
    ...(processDate ? [` ${prefix.claimProcessDate} ${formatDate(processDate)}`] : []),
    `${prefix.providerName} ${getProviderName(claim, content.refineClaimsPage.patientViewOnly)}`,
    `${prefix.patientDetails} ${getFullName(patient)} ${formatDate(patient.dateOfBirth)}`,
    `${prefix.claimStartDate} ${formatDate(startDate)} `,
    `${prefix.claimReceivedDate} ${formatDate(receiveDate)} ${price}`,
  ].join(', ');
}
