import { onMemberChange } from '../lifecycle';
import { mapValues } from '../utils/records';
import { appendQuery, type QueryValue } from '../utils/url';
import type { EndpointEntry, EndpointOptions, EndpointTable, HttpMethod, ResponseOf } from './endpointTable';

export type ParamValue = QueryValue;
export type ParamPairs = Iterable<readonly [string, ParamValue]>;

const isPairs = (params: object): params is ParamPairs => Symbol.iterator in params;

/**
 * One back-end operation, and the parameters of its next call. Each is a single shared object that is compared by
 * identity, so set the parameters and hand it to `callService` in one expression.
 */
export class ServiceEndpoint<TResponse = unknown> {
  private params: ReadonlyMap<string, ParamValue> | undefined;

  constructor(readonly configKey: string) {}

  setParams(params: ParamPairs): this;
  setParams<T extends object & { [K in keyof T]: ParamValue }>(params: T): this;
  setParams(params: ParamPairs | Record<string, ParamValue>): this {
    if (!this.params) this.forgetParamsWithMember();
    this.params = new Map(isPairs(params) ? params : Object.entries(params));
    return this;
  }

  getParams(): ReadonlyMap<string, ParamValue> | undefined {
    return this.params;
  }

  /** The row's path with its placeholders filled and the remaining parameters as the query. */
  getEndpoint(table: EndpointTable): string {
    const query = new Map(this.params);
    const path = this.entryOf(table).endpoint.replace(/\{(\w+)\}/g, (_placeholder, name: string) => {
      query.delete(name);
      return this.pathSegment(name);
    });
    return appendQuery(path, query);
  }

  getMethod(table: EndpointTable): HttpMethod {
    return this.entryOf(table).method;
  }

  getHeaders(table: EndpointTable): Record<string, string> {
    return this.entryOf(table).headers ?? {};
  }

  getOptions(table: EndpointTable): EndpointOptions {
    return this.entryOf(table).options ?? {};
  }

  /** The one place where a body is taken to be what its endpoint declares. */
  asResponse(body: unknown): TResponse {
    return body as TResponse;
  }

  private forgetParamsWithMember(): void {
    const unregister = onMemberChange(() => {
      unregister();
      this.params = undefined;
    });
  }

  private entryOf(table: EndpointTable): EndpointEntry {
    const entry = table[this.configKey];
    if (!entry) throw new Error(`${this.configKey} is not in the endpoint table`);
    return entry;
  }

  private pathSegment(name: string): string {
    const value = this.params?.get(name);
    // Encoding leaves dots alone, and a dot segment would lead the call to another path.
    if (value == null || value === '.' || value === '..') {
      throw new Error(`${this.configKey} has no usable value for {${name}}`);
    }
    return encodeURIComponent(value);
  }
}

/**
 * The endpoint constants of a table, each typed by its row. Call it once per table:
 *
 *     export const claimsEndpoints = { GET_LETTERS: http.get<LettersResponse>('/members/{mbrUid}/letters') };
 *     export const { GET_LETTERS } = endpointsOf(claimsEndpoints);
 */
export function endpointsOf<TTable extends EndpointTable>(
  table: TTable,
): { [K in keyof TTable]: ServiceEndpoint<ResponseOf<TTable[K]>> };
export function endpointsOf(table: EndpointTable): Record<string, ServiceEndpoint> {
  return mapValues(table, (_entry, configKey) => new ServiceEndpoint(configKey));
}
