import type { ProviderFinder } from '@core/models';

import type { CodeName } from './common';

export interface WireAddress {
  adaAccessibilityCodes?: CodeName[];
  addressId: string;
  addressOne?: string;
  addressTwo?: string;
  afterHoursPhone?: string;
  businessName?: string;
  city?: string;
  county?: string;
  distance?: number | string;
  email?: string;
  /** "-1" where it is not known. */
  latitude?: string;
  longitude?: string;
  officeFeatureCodes?: { code: string; value: string }[];
  officeHours?: string[];
  online?: boolean;
  onlineUrl?: string;
  open24hours?: boolean;
  phone?: string;
  postalCode?: string;
  state?: string;
}

/** How a virtual provider is reached. */
export interface CallToAction {
  consentId?: string;
  internalRedirectId?: string;
  ssoKey?: string;
  virtualCareUrl?: string;
}

export interface Taxonomy extends CodeName {
  boardCertificationCode?: string;
  /** The provider types that it belongs to. */
  typeCodes?: string[];
}

export interface ProviderSpecialty {
  specialtyCategories?: string[];
  taxonomies?: Taxonomy[];
}

export interface NetworkStatus {
  /** The kinds of care that the status holds for: "MEDICAL", "DENTAL" and so on. */
  coverages?: string[];
  /** ISO date, with the statuses that begin or end on a day. */
  effectiveDate?: string;
  status?: ProviderFinder.NetworkStatusCodes;
}

export interface ProviderTier extends CodeName {
  description?: string;
}

export interface Recognition extends CodeName {
  description?: string;
  /** Of its badge. */
  fileName?: string;
}

export interface WirePerformance {
  acceptMedicaid?: ProviderFinder.AcceptMedicaidType;
  elevated?: Recognition[];
  tiers?: ProviderTier[];
}

export interface ReviewRating {
  name?: string;
  /** The provider's key at the rating site. */
  pdtStrKey?: string;
  starRating?: number | string;
  totalReviews?: number;
}

export interface ProviderVisibilityRules {
  showNpi?: boolean;
  showPharmacyNpi?: boolean;
  showPricingTab?: boolean;
  showStateLicense?: boolean;
  showStoreNumber?: boolean;
}

/** A provider's PCP ids for the contracts of one prefix. */
export interface PcpIdInfo {
  affiliationName: string;
  id: string;
}

/** The cost of an office visit or a procedure. An amount that is not known is a text. */
export interface CostInfo {
  appliedDeductible?: number | string;
  coinsurance?: number | string;
  copay?: number | string;
  estimatedBill?: number | string;
  memberResponsibility?: number | string;
  planPays?: number | string;
}

/** The cost of a whole treatment, with all its visits. */
export interface EycCostInfo {
  noOfVisitsVal?: number;
  totalAverageCost?: number | string;
  totalAverageCostRange?: string;
  totalEstimateCost?: number | string;
  totalYouPay?: number | string;
}

/** Where a surgeon performs a procedure. */
export interface ProcedureAffiliation {
  address?: {
    addressId: string;
    city?: string;
    latitude?: number;
    longitude?: number;
    state?: string;
    streetAddress1?: string;
    zipCode?: string;
  };
  id: string;
  providerName: string;
}

/** One provider at one address. */
export interface WireProvider {
  affiliationList?: ProcedureAffiliation[];
  agePreferenceHigh?: number;
  agePreferenceLow?: number;
  avatar?: ProviderFinder.ProviderAvatarImageName;
  categoryCode?: string;
  costInfo?: CostInfo;
  culturalCompetencies?: { name: string }[];
  eycAffliation?: { affiliationList?: ProcedureAffiliation[] };
  eycCostInfo?: EycCostInfo;
  /** "Female" or "Male". */
  gender?: string;
  id: string;
  isRecordFromSPFI?: boolean;
  isShipDirectToDoor?: boolean;
  licenseList?: string[];
  location: {
    address: WireAddress;
    /** Whether new patients are accepted. */
    anp?: { code: string };
    callToAction?: CallToAction;
    languages?: string[];
    npiIds?: string[];
    onlineProvider?: boolean;
    teleHealthProvider?: boolean;
    virtualProvider?: boolean;
  };
  networkStatus?: NetworkStatus;
  patientGenderPreference?: ProviderFinder.GenderPreference;
  pcpIds?: string[];
  pcpInfos?: PcpIdInfo[];
  pdtKey?: string;
  /** Names the provider where a cost is asked for. */
  pdtStrKey?: string;
  performance?: WirePerformance;
  providerFlags?: ProviderFinder.ProviderFlag[];
  providerName: string;
  reviewRatings?: (Omit<ReviewRating, 'totalReviews'> & { totalReviews?: number | string })[];
  sourceSystemName?: string;
  specialty?: ProviderSpecialty;
  telehealthServices?: { name: string }[];
  titleList?: string[];
  typeCodes?: ProviderFinder.ProviderTypeCode[];
  visibilityRule?: ProviderVisibilityRules;
  visionServiceList?: CodeName[];
}

export interface WireAccreditation {
  approved?: { name: string }[];
  unapproved?: { name: string }[];
}

/** What only the details and the comparison of a provider hold. */
export interface WireProviderDetail extends WireProvider {
  accreditation?: WireAccreditation;
  areasOfExpertise?: CodeName[];
  countiesList?: string[];
  doingBusinessAs?: string;
  education?: string[];
  ethnicities?: string[];
  isRegionalProviderIndicator?: boolean;
  /** The codes of the network notices of a facility's staff. */
  networkNoticeCodes?: string[];
  officeServicesCodes?: CodeName[];
  /** Keys of the pharmacy features that the app has texts for. */
  pharmacyFeatures?: string[];
  pharmacyTypes?: string[];
  recognitions?: Recognition[];
  stateBasedServiceAreas?: string[];
  storeNumber?: string;
  ttyNumber?: string;
}

/** A clinic on an employer's site. Its address lies flat in the record. */
export interface WireOnsiteClinic {
  additionalInfo?: string;
  address1?: string;
  address2?: string;
  city?: string;
  distance?: number;
  hoursOfOperation?: string[];
  image?: string;
  latitude?: string;
  longitude?: string;
  name: string;
  phone?: string;
  procedureList?: string[];
  providerTypeList?: string[];
  specialtyList?: string[];
  state?: string;
  webURL?: string;
  zipCode?: string;
}
