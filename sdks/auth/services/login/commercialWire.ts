import type {
  Address,
  CoBrandLogo,
  Emulation,
  MemberUnit,
  Restriction,
  SourceSystem,
  State,
  VisitType,
} from '@core/models';

export interface CommercialMemberRecord {
  mbrUid: string;
  hcid: string;
  sbrUid?: string;
  firstNm: string;
  lastNm: string;
  dob: string;
  email?: string;
  phone?: string;
  homeAddress?: Address;
  mailingAddress?: Address;
}

export interface CommercialContractRecord {
  statusCd: string;
  groupId: string;
  mbu?: MemberUnit;
  underwritingState?: State;
  sourceSystem?: SourceSystem;
  employerGroupId?: string;
  subGroupId?: string;
  fundingType?: string;
  planType?: string;
  carveoutEligible?: boolean;
  snapPreferred?: boolean;
  vpcEligible?: boolean;
}

export interface CommercialLoginResponse {
  usernm: string;
  encryptedUsernm?: string;
  webguid?: string;
  /** The first is the member's own brand. */
  brandCd: string[];
  member?: CommercialMemberRecord;
  contract?: CommercialContractRecord;
  featureFlags?: string[];
  restrictions?: Restriction[];
  visitType?: VisitType;
  emulation?: Emulation;
  brandLogo?: CoBrandLogo;
  poweredByLogo?: CoBrandLogo;
  hasMedicaidAccount?: boolean;
  isContactUpdate?: boolean;
  caregiverReattest?: boolean;
  threatType?: string;
  fingerprint?: string;
  jwtToken?: string;
  accessToken?: string;
  refreshToken?: string;

  // While terms of use are due the answer opens no session and carries these instead.
  /** `PartialRegistrationIndicators` values. */
  indicators?: string[];
  termsOfUseVersion?: string;
  publicJwtToken?: string;
  /** Finishes the login as an `AUTO` request once the terms are accepted. */
  resumeToken?: string;
}
