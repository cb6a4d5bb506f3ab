import type { HttpResponse, MultipartForm } from '@platform/http';

/** How the paths of the engagement operations begin. */
export const ENGAGE_PATH = '/member/secure/api/tcp/engage/';

export interface EngagementEnvironment {
  host: string;
  contentPath: string;
  damImageBasePath: string;
  imageBasePath: string;
  semImageBasePath: string;
  ssoHost?: string;
}

export interface EngagementSessionParams {
  oidcToken?: string;
  smSession?: string;
  session?: string;
}

export interface EngagementRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: string | MultipartForm;
  /** Whether a representative may send it. Absent: only if it is a GET. */
  allowedInEmulation?: boolean;
  /** Does no harm twice, so it is sent once more when its answer is lost. */
  isRepeatable?: boolean;
  /** The app sends it by itself, so a representative is not told that it was left out. */
  unattended?: boolean;
}

export type EngagementFetchApi = (url: string, request: EngagementRequest) => Promise<HttpResponse>;

let environment: EngagementEnvironment | undefined;
let sessionParams: EngagementSessionParams = {};
let publishedFetchApi: EngagementFetchApi | undefined;

export function setEngagementEnvironmentConfig(next: EngagementEnvironment): void {
  environment = next;
}

export function setEngagementSessionParams(next: EngagementSessionParams): void {
  sessionParams = next;
}

export function setEngagementFetchApi(next: EngagementFetchApi): void {
  publishedFetchApi = next;
}

// Clients keep this function, so it looks up the provider built last at each call.
const fetchApi: EngagementFetchApi = (url, request) =>
  publishedFetchApi ? publishedFetchApi(url, request) : Promise.reject(new Error('No service provider has been built'));

export function getServiceConfig() {
  if (!environment) throw new Error('environmentConfig not set, can’t get serviceConfig for engagement');
  const { host, ssoHost = host, ...paths } = environment;
  return { endpoint: { basePath: host, ssoHost, ...paths, ...sessionParams }, fetchApi };
}
