import { endpointsOf, http, ServiceEndpoint } from '@core/service';

/** Stands for every request of the engagement area's generated clients, which build their own URLs. */
export const ENGAGEMENT_API = new ServiceEndpoint('internal-engagement-api');

export interface VendorSignOnResponse {
  samlUrl: string;
  ssoParameters?: Record<string, string>;
}

export const transportEndpoints = {
  /** Fetches the absolute URL given as its parameter `url`, in place of this path. */
  FETCH_BLOB: http.get<Blob | undefined>('/blob', { headers: { Accept: '*/*' } }),
  GET_OKTA_SESSION_TOKEN: http.get('/secure/auth/keep-alive'),
  GET_SSO_ASCA: http.get<VendorSignOnResponse>('/secure/sso/asca'),
  OKTA_LOGOUT: http.post('/secure/auth/logout'),
};

export const { FETCH_BLOB, GET_OKTA_SESSION_TOKEN, GET_SSO_ASCA, OKTA_LOGOUT } = endpointsOf(transportEndpoints);
