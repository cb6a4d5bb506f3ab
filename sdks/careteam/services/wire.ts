/*
 * Types the bodies as the back end sends and takes them. The adapters translate between these and
 * the app's own types, so a renamed wire field should need a change there and not in the screens.
 */
import type { HealthSystem } from './types';

/**
 * The back end wraps states and specialties this way, for example `{ code: '25' }`.
 */
interface Coded {
  code?: string;
}

interface WireAddress {
  addressId?: string;
  addressLineOne?: string;
  city?: string;
  phone?: string;
  stateCd?: Coded;
  zipCd?: string;
}

/**
 * Describes the entries of both lists in the answer, the member's own and those under `pcp`.
 */
export interface WireCareTeamMember {
  address?: WireAddress;
  healthSystem?: HealthSystem;
  memberType: string;
  nickName?: string;
  phone?: { extension?: string; number: string };
  providerDisplayNm?: string;
  providerId?: string;
  providerTypeCodes?: string[];
  specialtyNm?: string;
}

export interface CareTeamResponse {
  careTeam?: WireCareTeamMember[];
  pcp?: { hasPCPFeature?: boolean; providers?: WireCareTeamMember[] };
}

/**
 * `isRemoved` and `source` are literal types, so a body with another value doesn't compile.
 */
export interface AddCareTeamProviderBody {
  careTeam: {
    address: WireAddress;
    isRemoved: false;
    nationalProviderId?: string;
    nickName?: string;
    providerDisplayNm?: string;
    providerFirstNm?: string;
    providerId: string;
    providerLastNm?: string;
    providerTypeCodes?: string[];
    source: 'reroraro';
    specialtyCd: Coded[];
  };
  contractUid?: string;
  mbrUid?: string;
}

/**
 * Serves new names and removals alike: a removal sets `isRemoved` and leaves out `nickName`.
 */
export interface UpdateCareTeamProviderBody {
  careTeam: { isRemoved: boolean; nickName?: string; providerId: string }[];
  mbrUid?: string;
}

export interface CareCoordinatorsResponse {
  careCoordinator?: {
    email?: string;
    firstName?: string;
    /** "Yes" or "No", in any case. */
    isPrimary?: string;
    lastName?: string;
    phone1?: string;
  }[];
}
