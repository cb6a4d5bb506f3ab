import type { MultipartForm } from './MultipartForm';

export interface UploadProgress {
  loaded: number;
  total: number;
}

export interface HttpRequest {
  method?: string;
  /** A header without a value is left out. */
  headers?: Record<string, string | undefined>;
  body?: string | FormData | MultipartForm;
  timeoutMs?: number;
  signal?: AbortSignal;
  onUploadProgress?: (progress: UploadProgress) => void;
  /** Use the cookie store that the web views share. Off by default, so a `cookie` header goes out as given. */
  withCookieStore?: boolean;
}

/** Any answer of the server, whatever its status. The body can be read more than once. */
export interface HttpResponse {
  ok: boolean;
  status: number;
  /** The address after redirects. */
  url: string;
  headers: Headers;
  /** Each `Set-Cookie` header on its own. */
  setCookies: string[];
  text(): Promise<string>;
  /** `undefined` where the body is empty. */
  json(): Promise<unknown>;
  blob(): Promise<Blob>;
}

/** Rejects with an `HttpError` when no answer arrives. */
export type HttpFetch = (url: string, request?: HttpRequest) => Promise<HttpResponse>;
