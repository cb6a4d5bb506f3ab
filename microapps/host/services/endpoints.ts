import { endpointsOf, http } from '@core/service';

/** The member's sign-on at the micro apps' back end, which has tokens of its own. */
export interface LumenoSession {
  accessToken: string;
  refreshToken: string;
  tenant?: string;
}

export const lumenoEndpoints = {
  LUMENO_AUTHENTICATE: http.get<LumenoSession>('/secure/lumeno/authenticate'),
};

export const { LUMENO_AUTHENTICATE } = endpointsOf(lumenoEndpoints);
