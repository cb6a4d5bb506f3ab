import { endpointsOf, http } from '@core/service';

/** Opaque, for the partner alone. */
export interface LarkSession {
  encryptedAppId: string;
  encryptedSession: string;
}

export const ssoEndpoints = {
  // A partner knows nothing of representatives, and would let them act for the member.
  GET_LARK_SESSION: http.get<LarkSession>('/members/{mbrUid}/partner-sessions/{appId}', { allowedInEmulation: false }),
};

export const { GET_LARK_SESSION } = endpointsOf(ssoEndpoints);
