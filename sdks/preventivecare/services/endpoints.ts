/*
 * Declares the three preventive care calls, all posts to the same GraphQL path; the query in the
 * body tells them apart.
 */
import { endpointsOf, http } from '@core/service';

import type { CareTeamsResponse, MarkAsDoneResponse, PreventiveCaresResponse } from './wire';

const GRAPHQL = '/preventive-care/graphql';

/**
 * The two reads carry allowedInEmulation, the write does not.
 */
export const preventiveCareEndpoints = {
  GET_PREVENTIVE_CARES: http.post<PreventiveCaresResponse>(GRAPHQL, { allowedInEmulation: true }),
  GET_PREVENTIVE_CARE_CARE_PROVIDERS: http.post<CareTeamsResponse>(GRAPHQL, { allowedInEmulation: true }),
  UPDATE_PREVENTIVE_CARE_MARK_AS_DONE: http.post<MarkAsDoneResponse>(GRAPHQL),
};

export const { GET_PREVENTIVE_CARES, GET_PREVENTIVE_CARE_CARE_PROVIDERS, UPDATE_PREVENTIVE_CARE_MARK_AS_DONE } =
  endpointsOf(preventiveCareEndpoints);
