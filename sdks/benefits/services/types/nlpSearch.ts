/** Dates are ISO dates. */
interface NlpCoverageQuery {
  contractUid: string;
  coverageEndDate: string;
  coverageStartDate: string;
  dateOfService: string;
}

/**
 * A search by keyword. Its answer supplies the ids that NlpDetailsQuery needs, so it has to come
 * first.
 */
export interface NlpSummaryQuery extends NlpCoverageQuery {
  inquiryCategory?: string;
  inquiryKeyword: string;
}

export interface NlpDetailsQuery extends NlpCoverageQuery {
  benefitSysId: string;
  /**
   * Taken from the same answer as benefitSysId.
   */
  docId: string;
  selectedMbrUid?: string;
}

interface NlpNetwork {
  /** A service that is not covered has the value `Benefits.CostShareValues.NOT_COVERED` in every language. */
  costShares: { name: string; value: string }[];
  networkCode: { code: string; description: string };
  serviceLocations?: string[];
}

export interface NlpBenefitSummary {
  benefit: { benefitSysId: string; name: string };
  /**
   * One network for each entry, whereas the details list all theirs under networks.
   */
  network: NlpNetwork;
  sortOrder: number;
}

export interface NlpTreatment {
  id: string;
  name: string;
}

export interface NlpBenefitSummaries {
  /**
   * Empty when the search finds nothing, so check before taking the first entry.
   */
  benefitsSummaries: NlpBenefitSummary[];
  docId: string;
  treatments?: NlpTreatment[];
}

export interface NlpServiceLimit {
  name: string;
  /**
   * Text with its unit, such as "30 visits", so it can't be used in sums as it stands.
   */
  remaining?: string;
  sharedServices?: string[];
  spent?: string;
  value: string;
}

export interface NlpDetailsNetwork extends NlpNetwork {
  deductibleDescription?: string;
  isPriorAuthorizationRequired?: boolean;
  serviceLimits?: NlpServiceLimit[];
}

export interface NlpBenefitDetails {
  category?: string;
  description?: string;
  excludedServices?: string[];
  includedServices?: string[];
  limitations?: string[];
  name: string;
  networks: NlpDetailsNetwork[];
  serviceType?: string;
}
