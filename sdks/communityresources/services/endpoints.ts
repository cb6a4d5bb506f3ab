/*
 * Declares the GET requests of the community resources services, each typed with the answer that
 * its adapter reads.
 */
import { endpointsOf, http } from '@core/service';

import type { CategoriesResponse, OtherProgramsResponse, ProgramsResponse } from './wire';

export const communityResourcesEndpoints = {
  GET_COMMUNITY_RESOURCES_CATEGORIES: http.get<CategoriesResponse>('/community-resources/categories'),
  GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS: http.get<OtherProgramsResponse>(
    '/community-resources/providers/{providerId}/programs',
  ),
  GET_COMMUNITY_RESOURCES_PROGRAMS: http.get<ProgramsResponse>('/community-resources/programs'),
};

/**
 * Destructured by name, so a new endpoint must be added here too before a service can import it.
 */
export const {
  GET_COMMUNITY_RESOURCES_CATEGORIES,
  GET_COMMUNITY_RESOURCES_OTHER_PROGRAMS,
  GET_COMMUNITY_RESOURCES_PROGRAMS,
} = endpointsOf(communityResourcesEndpoints);
