/*
 * Declares the back end calls of the profile services with their method, their path and, where one
 * is given, the type of the response. The table goes through `endpointsOf`, and the results are
 * exported under the same names, ready to be handed to `callService`.
 */
import { endpointsOf, http } from '@core/service';

import type {
  AddressResponse,
  CommunicationPreferencesResponse,
  CoordinationOfBenefitsResponse,
  EmailResponse,
  MedicalProfileResponse,
  PhoneNumbersResponse,
  PreferredNameResponse,
  ViewableMembersResponse,
} from './wire';

/**
 * `{mbrUid}` marks the place of the member's id in a path. Reading and adding other insurance
 * share one path and differ by method. Only the preference update is marked as repeatable; the
 * deletions are not, and their service decides itself when to call again.
 */
export const profileEndpoints = {
  ADD_ADDITIONAL_INSURANCE: http.post('/members/{mbrUid}/profile/other-insurance'),
  DELETE_DIGITAL_ACCOUNT: http.delete('/digital-account'),
  // The Tolva back end takes the member from the session, so the id is not part of the path.
  GET_COMMUNICATION_PREFERENCES: http.get<CommunicationPreferencesResponse>('/profile/communication-preferences'),
  GET_COORDINATION_OF_BENEFITS_DETAILS: http.get<CoordinationOfBenefitsResponse>(
    '/members/{mbrUid}/profile/other-insurance',
  ),
  GET_EMAIL: http.get<EmailResponse>('/members/{mbrUid}/profile/emails'),
  GET_MEDICAL_PROFILE: http.get<MedicalProfileResponse>('/members/{mbrUid}/profile/medical'),
  GET_PHONE_NUMBERS: http.get<PhoneNumbersResponse>('/members/{mbrUid}/profile/phones'),
  GET_PREFERRED_NAME: http.get<PreferredNameResponse>('/members/{mbrUid}/profile/preferred-name'),
  GET_PROFILE_ADDRESS: http.get<AddressResponse>('/members/{mbrUid}/profile/addresses'),
  GET_VIEWABLE_MEMBERS: http.get<ViewableMembersResponse | undefined>('/members/{mbrUid}/profile/viewable-members'),
  OKTA_DELETE_DIGITAL_ACCOUNT: http.delete('/identity/digital-account'),
  UPDATE_COMMUNICATION_PREFERENCE: http.put('/profile/communication-preferences', { isRepeatable: true }),
};

/**
 * A new endpoint needs an entry in the table and its name in this list, or it cannot be imported
 * by name.
 */
export const {
  ADD_ADDITIONAL_INSURANCE,
  DELETE_DIGITAL_ACCOUNT,
  GET_COMMUNICATION_PREFERENCES,
  GET_COORDINATION_OF_BENEFITS_DETAILS,
  GET_EMAIL,
  GET_MEDICAL_PROFILE,
  GET_PHONE_NUMBERS,
  GET_PREFERRED_NAME,
  GET_PROFILE_ADDRESS,
  GET_VIEWABLE_MEMBERS,
  OKTA_DELETE_DIGITAL_ACCOUNT,
  UPDATE_COMMUNICATION_PREFERENCE,
} = endpointsOf(profileEndpoints);
