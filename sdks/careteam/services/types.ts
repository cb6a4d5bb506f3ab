/** One of the people who look after a Tolva member's care. */
export interface CareCoordinator {
  coordinator: { firstName?: string; lastName?: string };
  email?: string;
  isPrimary: boolean;
  phoneNumber?: string;
}

export interface CareTeamQuery {
  contractUid?: string;
  mbrUid?: string;
}

interface CareTeamAddress {
  addressId?: string;
  city?: string;
  state?: string;
  streetAddress1?: string;
  zipCode?: string;
}

export interface HealthSystemLink {
  description?: string;
  /** A page of the health system. Without one the row leads to a nurse line's program, or to the app's contacts. */
  externalLink?: string;
  label: string;
  nurseProgramId?: string;
}

/** A kind of provider that the health system has. */
export interface HealthSystemSearch {
  description?: string;
  mainHeader?: string;
  providerTypeSearch: string;
  subHeader: string;
}

/** What a doctor's practice belongs to, where the member's plan is tied to one. */
export interface HealthSystem {
  /** The telephone number of its member services. */
  hsePhNo?: string;
  links?: HealthSystemLink[];
  name: string;
  searches?: HealthSystemSearch[];
}

/** One entry of a commercial member's care team. */
export interface CareTeamMember {
  address?: CareTeamAddress;
  fullName?: string;
  healthSystem?: HealthSystem;
  /** The member's own name for the provider. */
  nickName?: string;
  phone?: { extension?: string; number: string };
  /** Names the provider in updates and removals, and in the provider finder. */
  providerId?: string;
  specialty?: string;
  /** "provider", "advocate", or a kind that the back end has added since. */
  type: string;
  typeCodes: string[];
}

export interface CareTeamRecord {
  /** Whom the member has added. */
  careTeam?: CareTeamMember[];
  pcp?: { hasPCPFeature?: boolean; providers?: CareTeamMember[] };
}

/** A provider as the provider finder holds it. */
export interface CareTeamProvider {
  address?: CareTeamAddress;
  firstName?: string;
  id: string;
  lastName?: string;
  nationalProviderId?: string;
  nickName?: string;
  phone?: { number?: string };
  providerName?: string;
  specialties?: string[];
  typeCodes?: string[];
}

export interface AddCareTeamProviderRequest {
  careTeam: CareTeamProvider;
  contractUid?: string;
  mbrUid?: string;
}

export interface RemoveCareTeamProviderRequest {
  mbrUid?: string;
  providerId: string;
}

export interface UpdateCareTeamProviderRequest extends RemoveCareTeamProviderRequest {
  nickName: string;
}
