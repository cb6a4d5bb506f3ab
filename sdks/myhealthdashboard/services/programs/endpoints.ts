import { endpointsOf, http, ServiceEndpoint } from '@core/service';

import type { ChatHoursResponse, ProgramsV1Response, ProgramsV2Response } from './wire';

const QUERIES = '/member/secure/api/tcp/engage/graphql';

// Both lists are queries, which a representative may read too.
export const programsEndpoints = {
  GET_PROGRAMS_V1: http.post<ProgramsV1Response>(QUERIES, { allowedInEmulation: true }),
  GET_PROGRAMS_V2: http.post<ProgramsV2Response>(QUERIES, { allowedInEmulation: true }),
};

export const { GET_PROGRAMS_V1, GET_PROGRAMS_V2 } = endpointsOf(programsEndpoints);

/** The message center's operation. Without a topic it answers for all of them. */
export const GET_CHAT_HOURS = new ServiceEndpoint<ChatHoursResponse>('GET_CHAT_HOURS');
