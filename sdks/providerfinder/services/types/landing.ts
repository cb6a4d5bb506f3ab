/*
 * Describes what the finder knows when it opens and what its landing page offers: contracts,
 * member context, rules, quick links, programs and search options, plus the events sent back about
 * them. The adapters in adapters/startUp.ts fill Bootstrap, FinderMemberContext and AppInitRules
 * from the wire. Bootstrap and FinderMemberContext both list contracts but differ in form, so
 * their coverages and members cannot be swapped. RankedLink holds what quick links and promoted
 * procedures have in common.
 */
import type { DateTime } from 'luxon';

import type { Address, ProviderFinder, SourceSystem } from '@core/models';

import type { BootstrapProductFlag, UserActionKey, UserActionStatus } from '../enums';
import type {
  MemberContextResponse,
  MoreSearchOptionsResponse,
  Program,
  WireContractMember,
  WireMemberAddress,
  WireMemberCoverage,
  WireOnsiteClinic,
  WirePromotedProcedure,
  WireProviderLink,
} from '../wire';
import type { ProviderAddress } from './provider';
import type { MemberCriteria, Procedure, SearchLocation } from './search';

export interface BootstrapRequest {
  criteria?: { brandList?: string[] };
}

export interface ContractCoverage {
  /** "MEDICAL", "DENTAL" and so on. */
  coverageTypes: string[];
  /**
   * Still the wire's text, unlike the DateTime in MemberCoverage.
   */
  effectiveDate?: string;
  networks: string[];
  planName?: string;
  prefixes: string[];
  productType?: string;
}

export interface MemberAddress extends Address {
  type?: string;
}

/** One member on one contract. */
export interface BootstrapContract {
  addresses: MemberAddress[];
  brand: { code: string };
  contractUid: string;
  coverages: ContractCoverage[];
  dateOfBirth?: string;
  firstName: string;
  gender?: string;
  hcId: string;
  isStandAlonePlan?: boolean;
  lastName: string;
  mbrContractIndex?: string;
  mbrUid: string;
  /**
   * Holds only values of the enum, since toContract filters the rest out. It is empty when the
   * wire sends no flags.
   */
  productFlags: BootstrapProductFlag[];
  relationship?: string;
  sourceSystem?: SourceSystem;
  statusCode: ProviderFinder.ContractStatus;
  surrogatePrefix?: string;
  tavrinFeatures: ProviderFinder.TavrinFeatures[];
  underwritingState?: string;
}

export interface Bootstrap {
  appConfigurationManager?: Record<string, unknown>;
  /** Empty for a member whose cover has ended. */
  contracts: BootstrapContract[];
  /**
   * Passed on unfiltered as plain strings, whereas the terminated contract's features are checked
   * against their enum.
   */
  features: string[];
  terminatedContractFeatures?: ProviderFinder.TavrinFeatures[];
}

/**
 * The omitted fields are declared anew because their values change: the date is parsed, and null
 * becomes undefined in the other two.
 */
export interface MemberCoverage extends Omit<
  WireMemberCoverage,
  'effectiveDate' | 'productFamily' | 'providerNetworkIdList'
> {
  effectiveDate?: DateTime;
  productFamily?: string;
  providerNetworkIdList?: string[];
}

export interface ContractMember extends Omit<WireContractMember, 'address' | 'addresses' | 'coverageList'> {
  address?: { state?: string; zipCode?: string };
  /**
   * The renamed fields are optional here, so an address may lack its street or zip code.
   */
  addresses?: (Omit<WireMemberAddress, 'addressLineOne' | 'postalCode'> & {
    streetAddress1?: string;
    zipCode?: string;
  })[];
  coverageList?: MemberCoverage[];
}

/**
 * Steps through the optional list to the type of one entry, which the wire types are not asked to
 * export by name.
 */
type WireMemberContract = NonNullable<MemberContextResponse['contractList']>[number];

/** What the provider directory knows of the member. */
export interface FinderMemberContext {
  /**
   * One member where the wire has a list; undefined when that list was empty or missing.
   */
  contractList?: (Omit<WireMemberContract, 'memberContext'> & { memberContext?: ContractMember })[];
  isTermedMember: boolean;
  programs?: Program[];
  thirdPartyPrograms?: Program[];
}

export interface AppInitRules {
  availableProviders: string[];
  /**
   * Only showGACareGapNotification has a known type. Any other flag reads as unknown and must be
   * checked before use.
   */
  flags: Record<string, unknown> & { showGACareGapNotification: boolean };
  hppProgram?: ProviderFinder.HPPProgramCode;
}

export interface QuickLinksRequest {
  memberCriteria?: MemberCriteria;
}

export interface ActionReason {
  code: string;
  name: string;
  /** "freeform" where the member types the reason. */
  type: string;
}

export interface ActionReasons {
  negative?: ActionReason[];
  positive?: ActionReason[];
}

interface RankedLink {
  /**
   * Takes the place of the wire's actionReasonCodes, split into negative and positive reasons.
   */
  actionReasons: ActionReasons;
  /** Names the icon. */
  contentId?: string;
  modelId?: string;
  rankPercentile?: number;
}

export interface ProviderQuickLink extends Omit<WireProviderLink, 'actionReasonCodes'>, RankedLink {
  specialties?: string[];
  taxonomyCodes?: string[];
}

export interface ProcedureQuickLink extends RankedLink, Procedure {}

export interface QuickLinks {
  personalizedIndicator?: string;
  procedures: ProcedureQuickLink[];
  providers: ProviderQuickLink[];
}

/**
 * The wire's cost fields are dropped and declared again as optional numbers, so a promoted
 * procedure may have one bound, both or neither.
 */
export interface PromotedProcedure
  extends Omit<WirePromotedProcedure, 'actionReasonCodes' | 'maxCost' | 'minCost'>, RankedLink, Procedure {
  description?: string;
  maxCost?: number;
  minCost?: number;
}

export interface PromotedProcedures {
  nonSuggestedProcedures?: PromotedProcedure[];
  personalizedIndicator?: string;
  suggestedProcedures?: PromotedProcedure[];
}

export interface ProgramsRequest {
  eycProcedureCriteria?: { procedureCode?: string };
  location?: SearchLocation;
  memberCriteria?: MemberCriteria;
  /**
   * The object must be sent even when no criterion is set; each field inside it is optional.
   */
  searchCriteria: {
    ableToServeAsPcp?: boolean;
    providerTypeCodes?: string[];
    specialtyCategoryCodes?: string[];
    taxonomyCodes?: string[];
  };
}

export interface ProgramSummary {
  description?: string;
  id: string;
  name: string;
}

export interface OnsiteClinicProgram extends Pick<
  WireOnsiteClinic,
  'additionalInfo' | 'distance' | 'hoursOfOperation' | 'image' | 'name' | 'phone' | 'webURL'
> {
  /**
   * Differs from ProviderAddress in its needs: city, street, zip code and stateName are required,
   * and the coordinates are text that must be converted before any arithmetic.
   */
  address: Pick<ProviderAddress, 'streetAddress2'> & {
    city: string;
    latitude?: string;
    longitude?: string;
    stateName: string;
    streetAddress1: string;
    zipCode: string;
  };
  procedures?: string[];
  providerTypeLabels?: string[];
  specialities?: string[];
}

/**
 * All three lists are required, so a page can loop over them without a check and an absence shows
 * as an empty list.
 */
export interface Programs {
  clinicalPrograms: ProgramSummary[];
  onsiteClinics: OnsiteClinicProgram[];
  thirdPartyPrograms: ProgramSummary[];
}

export interface ContractProcedures {
  procedures: { procedure: string; providerCategory: string }[];
}

export interface MoreSearchOptionsRequest {
  careType?: string;
  contractUid?: string;
  prefix?: string;
}

type WireSearchOption = MoreSearchOptionsResponse['optionList'][number];

/**
 * The values remain content keys; dropping "Key" from the names does not make them text to show.
 */
export interface MoreSearchOption extends Omit<WireSearchOption, 'labelKey' | 'tileDetailsKey'> {
  /** The content key of the card's title. */
  label: string;
  /** The content key of the card's text. */
  tileDetails: string;
}

/** What a member did, from which the back end ranks what it offers. */
export interface ActionEvent {
  actionId: string;
  actionIdType?: string;
  actionReason?: string;
  actionTaken: ProviderFinder.ActionEventTaken;
  eventType: ProviderFinder.ActionEventType;
  mbrUid?: string;
  personalizedIndicator?: string;
  rankPercentile?: number;
}

export interface StateEvent {
  destination: ProviderFinder.StateEventDestination;
  mbrUid?: string;
}

export interface UserActionRequest {
  /**
   * The enum has one member so far; a new step needs its value there first.
   */
  key: UserActionKey;
}

export interface UserAction {
  status: UserActionStatus;
}
