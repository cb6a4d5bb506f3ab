/*
 * Defines the care team's endpoints and exports each by name for the services. `{mbrUid}` in a
 * path stands for a value that the service gives through `setParams`.
 */
import { endpointsOf, http } from '@core/service';

import type { CareCoordinatorsResponse, CareTeamResponse } from './wire';

export const careTeamEndpoints = {
  ADD_CARE_TEAM_PROVIDER: http.post('/care-team/providers'),
  GET_CARE_COORDINATOR: http.get<CareCoordinatorsResponse>('/care-coordinators'),
  GET_CARE_TEAM: http.get<CareTeamResponse>('/members/{mbrUid}/care-team'),
  UPDATE_CARE_TEAM_PROVIDER: http.put('/care-team/providers'),
};

export const { ADD_CARE_TEAM_PROVIDER, GET_CARE_COORDINATOR, GET_CARE_TEAM, UPDATE_CARE_TEAM_PROVIDER } =
  endpointsOf(careTeamEndpoints);
