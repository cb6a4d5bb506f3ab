/**
 * Types vision prices by plan and service group, and vision limits by benefit. `eligible` is
 * optional, so absent and `false` can be told apart; `VisionLimitsResponse` has it as a string.
 */
interface VisionPrice {
  description: string;
  id: string;
  inNetworkPrice?: string;
  outNetworkPrice?: string;
}

export interface VisionBenefit {
  planDetail: { code: string; description: string };
  planServicesDetail: { servicesDetail: VisionPrice[]; visionServices: { code: string; description: string } }[];
}

export interface VisionBenefitDetails {
  infoMessage?: string;
  visionDetail: VisionBenefit[];
}

interface VisionLimitGroup {
  header: string;
  /** The `code` of the benefit that it belongs to. */
  id: string;
  services: { description: string; eligible?: boolean; eligibleAsOfDate?: string; frequency: string; id: string }[];
}

export interface VisionServiceLimits {
  planNotes?: string;
  visionService: VisionLimitGroup[];
}
