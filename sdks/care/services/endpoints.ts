import { endpointsOf, http } from '@core/service';

/** One session with an outside virtual-care provider. */
export interface VirtualCareSessionDetails {
  /** Signs the member on to the provider's site. */
  ssoKey: string;
}

export const careEndpoints = {
  GET_VIRTUAL_CARE_SESSION_DETAILS: http.get<VirtualCareSessionDetails>('/members/{mbrUid}/virtual-care/{appId}', {
    allowedInEmulation: false,
  }),
};

export const { GET_VIRTUAL_CARE_SESSION_DETAILS } = endpointsOf(careEndpoints);
