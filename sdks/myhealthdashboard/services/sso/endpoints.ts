import { endpointsOf, http } from '@core/service';

/** Opaque, for the partner alone. */
export interface LarkSession {
  encryptedAppId: string;
  encryptedSession: string;
}

export const ssoEndpoints = {
  GET_LARK_SESSION: http.get<LarkSession>('/members/{mbrUid}/partner-sessions/{appId}'),
};

export const { GET_LARK_SESSION } = endpointsOf(ssoEndpoints);
