import { type Claim, ClaimStatus, ClaimSubType } from '@models/lib/claims';
import { PATIENT_VIEW_ONLY } from '@models/lib/common';

import {
  formatOrganizationName,
  getClaimID,
  getClaimUid,
  isPharmacyClaim,
  replacePatientViewOnly,
} from './claimRecord';

interface ClaimTexts {
  patientViewOnly: string;
  providerNotAvailable: string;
}

function getProviderNames(claim: Claim, { patientViewOnly, providerNotAvailable }: ClaimTexts) {
  const { pharmacy, service } = claim.provider;
  const show = (name: string | undefined) => (name ? replacePatientViewOnly(name, patientViewOnly) : undefined);
  const showOrganization = (name: string | undefined) => show(name && formatOrganizationName(name));
  const organizations = [isPharmacyClaim(claim) ? pharmacy : undefined, service].flatMap(
    (provider) => provider?.organizationName || [],
  );
  const serviceFrom = organizations.map(showOrganization).join(', ');
  const professional = service?.professionalName?.text;
  return {
    // The clinic is searched for by `serviceFrom`.
    billedBy: show(professional) ?? '',
    carePharmacyProvider: show(pharmacy?.organizationName),
    careProvider: isPharmacyClaim(claim) ? showOrganization(pharmacy?.organizationName) : show(professional),
    /** Whether the back end knows the provider by the name that is shown. */
    isProviderNamed: organizations.length === 1 && !organizations[0]?.includes(PATIENT_VIEW_ONLY),
    serviceFrom: serviceFrom || providerNotAvailable,
  };
}

/** What the list, its filters and its search read of a claim. */
export function toClaimSummaryItem(claim: Claim, texts: ClaimTexts) {
  const { billablePeriod, financialSummary, insurance, patient, status, subType, supportingInfo, tiers, type } = claim;
  const received = supportingInfo.receiveDate ?? supportingInfo.processDate;
  return {
    ...getProviderNames(claim, texts),
    billedAmount: financialSummary.totalBilledByProvider,
    claimNumber: getClaimID(claim),
    claimSubType: subType?.code,
    claimType: type,
    created: received,
    dateOfBirth: patient.birthDate,
    isSubTypeProfessional: subType?.code === ClaimSubType.Professional,
    isTaxIdSensitive: supportingInfo.isTaxIdSensitive ?? false,
    memberName: `${patient.name.given[0] ?? ''} ${patient.name.family}`.trim(),
    network: insurance.coverage.network,
    onlineSubmitted: supportingInfo.onlineSubmitted,
    processDate: supportingInfo.processDate,
    receivedDate: received,
    rowId: getClaimID(claim),
    sensitive: supportingInfo.sensitive ?? false,
    serviceDate: billablePeriod.start,
    status,
    tiers,
    uid: getClaimUid(claim),
    // Nobody knows it before the claim is processed, whatever amount the back end gives.
    whatYouPay: status.code === ClaimStatus.Pending ? undefined : financialSummary.patientResponsibility,
  };
}

export type ClaimSummaryItem = ReturnType<typeof toClaimSummaryItem>;

/** An adjusted claim can be listed again under its number. Each of its rows has an id of its own. */
export function toClaimSummaryItems(claims: readonly Claim[], texts: ClaimTexts): ClaimSummaryItem[] {
  const counts = new Map<string, number>();
  return claims.map((claim) => {
    const item = toClaimSummaryItem(claim, texts);
    const count = (counts.get(item.claimNumber) ?? 0) + 1;
    counts.set(item.claimNumber, count);
    return count === 1 ? item : { ...item, rowId: `${item.claimNumber} ${count}` };
  });
}
