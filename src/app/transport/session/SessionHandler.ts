import type { ServiceEndpoint } from '@core/service';
import type { HttpResponse } from '@platform/http';

export type SessionAnswer = Pick<HttpResponse, 'headers' | 'setCookies'>;

/** A header without a value is not sent. */
export type SessionHeaders = Record<string, string | undefined>;

/** Holds the back-end session of one line of business, and alone knows which credentials an endpoint needs. */
export interface SessionHandler {
  /** Whether the back end holds a session that a logout must end. */
  readonly hasSession: boolean;
  getSessionHeaders(endpoint: ServiceEndpoint): SessionHeaders;
  /** Sees every successful answer from one of our hosts. */
  handleSession(endpoint: ServiceEndpoint, response: SessionAnswer, body: unknown): void;
  /** Forgets every credential. */
  clearSession(): void;
}
