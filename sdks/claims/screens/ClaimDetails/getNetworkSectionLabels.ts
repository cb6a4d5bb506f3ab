/*
 * Builds the spoken texts from the same claim fields and formatters as the visible rows, so the
 * two agree.
 */
import { formatDate, getFullName } from '@core/format';

import { getProviderName } from '../../components/claimFacts';
import type { ClaimsContent } from '../../content';
import type { Claim } from '../../contract';

/** What a screen reader says of each fact of a claim. */
export function getNetworkSectionLabels(claim: Claim, content: ClaimsContent) {
  const texts = content.claimDetails;
  const { accessibilityPrefix: prefix, onStartDate: on } = content.claimsSummaryPage;
  const { patient } = claim;

  // The texts are built whether or not a fact is known, so leaving out a row is up to the caller.
  // This matters most for networkType, where a missing inNetwork reads as out of network.
  return {
    networkType: `${prefix.networkType}: ${claim.inNetwork ? texts.inNetwork : texts.outNetwork},`,
    organization: `${prefix.providerName} ${getProviderName(claim, content.refineClaimsPage.patientViewOnly)},`,
    patientInfo: `${prefix.patientDetails}: ${getFullName(patient)} ${on} ${formatDate(patient.dateOfBirth)},`,
    processDate: `${texts.claimProcessed} ${on} ${formatDate(claim.processDate)}`,
    receiveDate: `${texts.receivedDate} ${on} ${formatDate(claim.receiveDate)}`,
    serviceDate: `${texts.serviceDate}, ${on} ${formatDate(claim.startDate)}`,
  };
}
