export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'PATCH' | 'DELETE';

export interface EndpointOptions {
  /** Called with the logged-out configuration. */
  cold?: boolean;
  noCommonHeaders?: boolean;
  /** In an emulated session: absent allows GET only, true every method, false nothing. */
  allowedInEmulation?: boolean;
  /** Carries the bot-manager sensor header while that feature is on. */
  akamaiBMPHeader?: boolean;
  /** Does no harm twice, so it is sent once more when its answer is lost. */
  isRepeatable?: boolean;
  /** Carries neither authorization nor cookie. */
  noAuthentication?: boolean;
  /** Carries the provider finder's session headers. */
  veltraceAuthentication?: boolean;
  /** Fields in which `null` says something. Everywhere else it means "no value", and never gets past the transport. */
  keepsNull?: readonly string[];
}

declare const wireType: unique symbol;

export interface EndpointEntry<TResponse = unknown> {
  /** A path below the base URL, or an absolute URL. `{name}` takes the parameter of that name. */
  endpoint: string;
  method: HttpMethod;
  headers?: Record<string, string>;
  options?: EndpointOptions;
  /** Exists for the compiler only. */
  readonly [wireType]?: TResponse;
}

export type EndpointTable = Record<string, EndpointEntry>;

export type ResponseOf<TEntry> = TEntry extends EndpointEntry<infer TResponse> ? TResponse : never;

const rowOf =
  (method: HttpMethod) =>
  <TResponse = unknown>(
    endpoint: string,
    { headers, ...options }: EndpointOptions & Pick<EndpointEntry, 'headers'> = {},
  ): EndpointEntry<TResponse> => ({ endpoint, method, headers, options });

/** Rows of an endpoint table: `http.get<LettersResponse>('/members/{mbrUid}/letters', { cold: true })`. */
export const http = {
  get: rowOf('GET'),
  post: rowOf('POST'),
  put: rowOf('PUT'),
  patch: rowOf('PATCH'),
  delete: rowOf('DELETE'),
};
