export interface Cookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  /** An ISO date and time. */
  expires?: string;
}

/** The store that the web views read. `useWebkit` picks the web view's own store on iOS. */
export interface CookieStore {
  set(url: string, cookie: Cookie, useWebkit?: boolean): Promise<void>;
  /** Values by name. */
  get(url: string, useWebkit?: boolean): Promise<Record<string, string>>;
  clearAll(): Promise<void>;
}
