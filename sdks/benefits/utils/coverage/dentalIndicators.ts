/*
 * Answers yes-or-no questions about dental display and subscribers from contract entries and
 * coverage types, leaving the matching of indicators and vendors to the classification helpers.
 */
import { Benefits, SourceSystem } from '@core/models';

import type { BenefitCoverage } from '../../contract';
import { type ContractMetadata, hasPlanIndicator, hasVendor } from './classification';

const { SUPPRESS_DDS_BENEFITDETAILS, SUPPRESS_DDS_BENEFITSUMMARY, SUPPRESS_DDS_ELIGIBILITY } = Benefits.PlanIndicator;

/** True when the contract carries none of them, so that its dental details may be shown. */
export function hasSuppressIndicators(entries: ContractMetadata[], contractUid: string): boolean {
  // An unknown contractUid leaves this undefined, which counts as carrying no indicator.
  const contract = entries.find((entry) => entry.contractUid === contractUid);
  return ![SUPPRESS_DDS_ELIGIBILITY, SUPPRESS_DDS_BENEFITSUMMARY, SUPPRESS_DDS_BENEFITDETAILS].some((indicator) =>
    hasPlanIndicator(indicator, contract),
  );
}

export function displaySurnelCourtesyLink(entries: ContractMetadata[]): boolean {
  const systems = entries
    .filter(({ statusCode }) => statusCode === Benefits.CoverageStatus.ACTIVE)
    .map(({ sourceSystem }) => sourceSystem);
  // An inactive Surnel contract was filtered out above and so does not hide the link.
  return systems.includes(SourceSystem.CS90) && !systems.includes(SourceSystem.SURNEL);
}

export const hasDentalVendor = (vendorName: Benefits.VendorName, coverage: Pick<BenefitCoverage, 'coverageTypes'>) =>
  hasVendor(Benefits.CoverageTypeCode.DENTAL, vendorName, coverage);

/**
 * Without the check for undefined, an entry that has no subscriberId would match a missing mbrUid.
 */
export const isSubscriber = (entries: ContractMetadata[], mbrUid: string | undefined) =>
  mbrUid !== undefined && entries.some(({ subscriberId }) => subscriberId === mbrUid);
