import type { ProviderFinder, SourceSystem } from '@core/models';

import type { CodeName } from './common';
import type { WireOnsiteClinic } from './provider';
import type { WireProcedure } from './search';

export interface WireContractCoverage {
  coverageTypeList: string[];
  effectiveDt?: string;
  networkList: string[];
  planNm?: string;
  prefixList: string[];
  productType?: string;
}

export interface WireMemberAddress {
  addressLineOne?: string;
  city?: string;
  postalCode?: string;
  state?: string;
  type?: string;
}

/** One member on one contract. */
export interface WireBootstrapContract {
  addressList?: WireMemberAddress[];
  brandCd: string;
  contractUid: string;
  coverageList: WireContractCoverage[];
  dob?: string;
  firstNm: string;
  genderCd?: string;
  hcId: string;
  isStandAlonePlan?: boolean;
  lastNm: string;
  mbrContractIndex?: string;
  mbrUid: string;
  /** The names of the `BootstrapProductFlag`s that are on, and of others. */
  productFlagList?: string[];
  relationshipCd?: string;
  sourceSystemId?: SourceSystem;
  statusCd: ProviderFinder.ContractStatus;
  surrogatePrefix?: string;
  /** The codes of the contract's features, `TavrinFeatures` and others. */
  tavrinFeatureList?: string[];
  underwritingState?: string;
}

export interface BootstrapResponse {
  appConfigurationManager?: Record<string, unknown>;
  contractList?: WireBootstrapContract[];
  featureList?: string[];
  terminatedContractFeatureList?: string[];
}

export interface WireMemberCoverage {
  coverageStatus?: string;
  coverageType?: string;
  effectiveDate?: string;
  productFamily?: string | null;
  providerNetworkIdList?: string[] | null;
}

export interface WireContractMember {
  address?: WireMemberAddress;
  addresses?: WireMemberAddress[];
  coverageList?: WireMemberCoverage[];
  mbrUid?: string;
}

export interface Program {
  name: string;
  programId: string;
}

export interface MemberContextResponse {
  contractList?: {
    brand?: { code: string };
    contractUid: string;
    /** Whether its providers say which new patients they accept. */
    hasANPEligibleSourceSystem?: boolean;
    memberContext?: WireContractMember[];
  }[];
  programs?: Program[];
  /** A `MemberStatus`, or another number. */
  status?: number;
  thirdPartyPrograms?: Program[];
}

export interface AppInitRulesResponse {
  availableProviders?: string[] | null;
  hppPgmCode?: ProviderFinder.HPPProgramCode;
  showGACareGapNotificationMsg?: boolean;
  [flag: string]: unknown;
}

export interface CareFeaturesResponse {
  features: string[];
}

export interface CareMessagesResponse {
  messages: { id: string; text: string }[];
}

export interface DataLastUpdatedResponse {
  /** As "3/7/24". */
  code: string;
}

export interface IncorrectProviderConfigResponse {
  /** Who gets the reports. */
  emailList?: string[];
}

export interface WireActionReason {
  actionReasonCode: string;
  actionReasonMsg: string;
  /** "freeform" where the member types the reason. */
  actionReasonType: string;
}

interface RankedLink {
  actionReasonCodes?: { negative?: WireActionReason[]; positive?: WireActionReason[] };
  /** Names the icon. */
  contentId?: string;
  modelId?: string;
  rankPercentile?: number;
}

export interface WireProviderLink extends RankedLink {
  ableToServePcp?: boolean;
  /** A provider type, or the empty text. */
  code: string;
  name: string;
  specialtyCategoryList?: string[];
  taxonomyList?: string[];
}

export interface QuickLinksResponse {
  personalizedIndicator?: string;
  procedures?: (RankedLink & WireProcedure)[];
  providers?: WireProviderLink[];
}

export interface WirePromotedProcedure extends RankedLink, WireProcedure {
  imageName?: string;
  maxCost?: string;
  minCost?: string;
}

export interface PromotedProceduresResponse {
  nonSuggestedProcedure?: WirePromotedProcedure[];
  personalizedIndicator?: string;
  suggestedProcedure?: WirePromotedProcedure[];
}

interface ProgramEntry {
  description?: string;
  id: string;
  name: string;
}

export interface ProgramsResponse {
  clinicalPrograms: ProgramEntry[];
  onsiteClinics: (WireOnsiteClinic & { procedures?: string[]; specialities?: string[] })[];
  thirdPartyPrograms: ProgramEntry[];
}

export interface ContractProceduresResponse {
  procedureCategoryList?: { procedureList: { procedureCode: string; providerCategoryCode: string }[] };
}

export interface LookupProceduresResponse {
  cptCodes: {
    medicalCd: string;
    medicalModifierCd?: string;
    medicalPosCd?: string;
    medicalTypeCd: string;
    searchDesc: string;
  }[];
}

/** The services that centers of excellence perform. */
export interface CoeServicesResponse {
  services: CodeName[];
}

export interface PreconfiguredSearchResponse {
  searches: { id: string; name: string; providerTypeCodes?: string[]; specialtyCategoryCodes?: string[] }[];
}

export interface MoreSearchOptionsResponse {
  optionList: {
    actionType: ProviderFinder.MoreSearchActionType;
    code: ProviderFinder.MoreSearchOptionsCode;
    dataAnalyticsTag?: string;
    labelKey: string;
    name?: string;
    searchCriteria?: {
      providerTier?: string;
      providerTypeCodes?: string[];
      recognitionCodes?: string[];
      recognitions?: string[];
      specialtyCategoryCodes?: string[];
    };
    tileDetailsKey: string;
    url?: string;
  }[];
}
