import type { CallServiceOptions, EndpointOptions } from '@core/service';
import { MultipartForm } from '@platform/http';

export interface FetchParams extends CallServiceOptions {
  url: string;
  method: string;
  /** Every name in lower case. */
  headers: Record<string, string>;
  timeoutInterval: number;
}

export type RequestBody = string | MultipartForm | undefined;

export function joinUrl(baseUrl: string, path: string): string {
  return /^https?:\/\//i.test(path) ? path : baseUrl + path.replace(/^\//, '');
}

export function serializeBody(method: string, body: unknown): RequestBody {
  if (body instanceof MultipartForm) return body;
  if (body != null) return JSON.stringify(body);
  return ['POST', 'PUT', 'PATCH'].includes(method) ? '{}' : undefined;
}

/** A representative who acts for a member may look, but not change anything. */
export function isAllowedInEmulation(method: string, { allowedInEmulation }: EndpointOptions): boolean {
  return allowedInEmulation ?? method === 'GET';
}
