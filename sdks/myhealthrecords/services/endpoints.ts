import { endpointsOf, http } from '@core/service';
import type { ViewableMembersResponse } from '@sdks/profile/contract';

import type {
  ConditionsResponse,
  DiagnosticReportsResponse,
  EncountersResponse,
  HistoricalObservationsResponse,
  ImmunizationsResponse,
  MedicationsResponse,
  PreferenceChangeResponse,
  PreferencesResponse,
} from './wire';

const GRAPHQL = '/health-records/graphql';

// A question too travels by POST.
const read = { allowedInEmulation: true };

export const myHealthRecordsEndpoints = {
  DELETE_MHR_PREFERENCES: http.post<PreferenceChangeResponse>(GRAPHQL, { isRepeatable: true }),
  GET_DIAGNOSTIC_REPORTS: http.post<DiagnosticReportsResponse>(GRAPHQL, read),
  GET_HEALTH_RECORDS: http.post<Blob | string>('/health-records/download', read),
  GET_HISTORICAL_OBSERVATIONS: http.post<HistoricalObservationsResponse>(GRAPHQL, read),
  GET_IMMUNIZATIONS: http.post<ImmunizationsResponse>(GRAPHQL, read),
  GET_MEDICAL_CONDITIONS: http.post<ConditionsResponse>('/health-records/conditions', read),
  GET_MHR_MEDICATIONS: http.post<MedicationsResponse>('/health-records/medications', read),
  GET_MHR_PREFERENCES: http.post<PreferencesResponse>(GRAPHQL, read),
  GET_MHR_VIEWABLE_MEMBERS: http.get<ViewableMembersResponse>('/members/{mbrUid}/health-records/viewable-members'),
  GET_MY_FHR_REPORTS: http.get<string>('/health-records/family-report'),
  GET_VIRTUAL_VISITS: http.post<EncountersResponse>(GRAPHQL, read),
  UPDATE_MHR_PREFERENCES: http.post<PreferenceChangeResponse>(GRAPHQL, { isRepeatable: true }),
};

export const {
  DELETE_MHR_PREFERENCES,
  GET_DIAGNOSTIC_REPORTS,
  GET_HEALTH_RECORDS,
  GET_HISTORICAL_OBSERVATIONS,
  GET_IMMUNIZATIONS,
  GET_MEDICAL_CONDITIONS,
  GET_MHR_MEDICATIONS,
  GET_MHR_PREFERENCES,
  GET_MHR_VIEWABLE_MEMBERS,
  GET_MY_FHR_REPORTS,
  GET_VIRTUAL_VISITS,
  UPDATE_MHR_PREFERENCES,
} = endpointsOf(myHealthRecordsEndpoints);
