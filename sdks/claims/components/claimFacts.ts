import { Claims } from '@core/models';

import { type Claim, SENSITIVE_PROVIDER_NAME } from '../contract';

export const getClaimStatus = ({ status }: Claim) => Claims.statusCodeMap[status.code] ?? Claims.ClaimStatus.UNKNOWN;

/** What the patient owes. Nobody knows it before the claim is processed, whatever amount the back end gives. */
export const getAmountToPay = (claim: Claim) =>
  getClaimStatus(claim) === Claims.ClaimStatus.PENDING ? undefined : claim.financialSummary?.memberResponsibilityAmount;

export const isPharmacyClaim = (claim: Claim) => claim.class.code === Claims.ClaimTypeCode.PHARMACY;

export const hideIfSensitive = (name: string | undefined, patientViewOnly: string) =>
  name?.includes(SENSITIVE_PROVIDER_NAME) ? patientViewOnly : name;

/** The one name by which a claim's provider is shown and spoken. */
export function getProviderName(
  { billingProvider, pharmacyProvider, serviceProvider }: Claim,
  patientViewOnly: string,
) {
  const name =
    pharmacyProvider?.organizationName ||
    billingProvider?.professionalName ||
    serviceProvider?.professionalName ||
    billingProvider?.organizationName ||
    serviceProvider?.organizationName;
  return hideIfSensitive(name, patientViewOnly) ?? '';
}
