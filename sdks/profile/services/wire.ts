/*
 * Describes the JSON that the back end sends and expects for a profile, kept apart from the types
 * that the app works with. These are types only, so nothing here checks an answer at run time. The
 * lists in the responses are optional, and a reader has to allow for a missing one.
 */
import type { Profile } from '@core/models';

import type { CobOnFileInfo, MedicalProfile, OhiCaseStatus } from './types';

/**
 * Without a type argument any string fits as the code; with an enum, only its values do.
 */
interface Coded<TCode extends string = string> {
  code: TCode;
}

export interface AddressWire {
  addressLineOne: string;
  addressLineTwo?: string;
  addressTypeCd: Coded;
  addressUid: string;
  city: string;
  countryCd?: Coded;
  countyCd?: Coded;
  latitude?: number;
  longitude?: number;
  stateCd?: Coded;
  /**
   * A number cannot keep leading zeros: 02134 would arrive as 2134, so a reader has to restore
   * them when it makes text of it.
   */
  zipCd: number | string;
}

export interface AddressResponse {
  address?: AddressWire[];
}

export interface EmailResponse {
  email?: { emailAddress: string; emailUid: string }[];
}

export interface PhoneNumbersResponse {
  phones?: { contactUid: string; isPreferredNumber: boolean; number: string }[];
}

export interface PreferredNameResponse {
  attrTxt: string;
}

export interface PreferenceWire {
  allowClearSelection?: boolean;
  contactMethod?: {
    contactTypeCd: Coded<Profile.ContactPointSystem> & { description?: string; name: string };
    contactUid?: string;
  }[];
  /** "true" or "false". */
  defaulted?: string;
  preferenceTypeCd: Coded<Profile.PreferenceType> & { description: string; name?: string };
  preferenceUid?: string;
}

export interface CommunicationPreferencesResponse {
  memberPreference?: PreferenceWire[];
}

export interface UpdateCommunicationPreferencesRequest {
  /**
   * An entry carries either contact methods or a value beside its type. `defaulted` is a boolean
   * here but text in `PreferenceWire`, so what was read cannot be sent back unchanged.
   */
  memberPreference: ({ preferenceTypeCd: Coded; preferenceUid?: string } & (
    | { contactMethod: { contactTypeCd: Coded; contactUid?: string }[] }
    | { defaulted: boolean; preferenceValueCd: Coded<Profile.PreferenceValue> }
  ))[];
}

export interface ViewableMemberWire {
  member: { dob: string; firstNm: string; lastNm: string; mbrUid: string };
}

export interface ViewableMembersResponse {
  allowedMembers?: ViewableMemberWire[];
}

export interface CoordinationOfBenefitsResponse {
  cobOnFileInfo?: CobOnFileInfo;
  ohiCases?: { carrierNm?: string; caseStatus: OhiCaseStatus; policyId?: string }[];
}

export interface AddAdditionalInsuranceRequest {
  expectingMember?: { dob?: string; name?: string };
  insuranceTypeCd: Coded<Profile.AdditionInsuranceType>;
  policy: { carrierNm?: string; effectiveDt?: string; policyId?: string; policyType?: string };
  subscriber: { dob?: string; id?: string; name?: string; relationship?: string };
}

/**
 * Either list may be missing here, while the app's own type demands both.
 */
export type MedicalProfileResponse = Partial<MedicalProfile>;
