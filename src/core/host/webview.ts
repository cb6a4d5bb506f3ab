import type { QueryValue } from '../utils/url';

export type WebviewUrlParams = Readonly<Record<string, QueryValue>>;

export interface WebviewSource {
  uri: string;
  headers?: Record<string, string>;
}

/** Turns a URL key or an address into what a web view loads, signing the member in where the page needs it. */
export interface WebviewUrlProvider {
  resolveUrl(keyOrUrl: string, params?: WebviewUrlParams): Promise<WebviewSource>;
}
