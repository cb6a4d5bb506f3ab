import type { EndpointTable, ServiceEndpoint } from '@core/service';

import { ENGAGEMENT_API, GET_OKTA_SESSION_TOKEN } from '../endpoints';
import type { SessionAnswer, SessionHandler, SessionHeaders } from './SessionHandler';

export const TOLVA_TOKEN = 'tolva-token';

/**
 * The Tolva back end has one token for registration, recovery and the signed-in session. Any answer may replace it
 * through the "tolva-token" header, as a login, the keep-alive and a family switch do.
 */
export class TolvaSessionHandler implements SessionHandler {
  authToken?: string;
  /** Called once the session has been kept alive. */
  onKeptAlive?: () => void;

  constructor(private readonly endpointConfig: EndpointTable) {}

  get hasSession(): boolean {
    return this.authToken !== undefined;
  }

  getSessionHeaders(endpoint: ServiceEndpoint): SessionHeaders {
    const isAnonymous = endpoint !== ENGAGEMENT_API && endpoint.getOptions(this.endpointConfig).noAuthentication;
    return isAnonymous ? {} : { [TOLVA_TOKEN]: this.authToken };
  }

  handleSession(endpoint: ServiceEndpoint, { headers }: SessionAnswer): void {
    this.authToken = headers.get(TOLVA_TOKEN) || this.authToken;
    if (endpoint === GET_OKTA_SESSION_TOKEN) this.onKeptAlive?.();
  }

  clearSession(): void {
    this.authToken = undefined;
    this.onKeptAlive = undefined;
  }
}
