import type { EndpointEntry } from '@core/service';
import { appendQuery } from '@core/utils';
import type { HttpResponse } from '@platform/http';

export interface RequestOptions {
  /** These three take the place of what the operation would send. */
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  query?: Record<string, string | number | boolean | undefined>;
  /** The app sends it by itself. In a representative's session it is left out without a word. */
  unattended?: boolean;
}

interface ApiRequest extends RequestOptions {
  /** Whether a representative may send it. Absent: only if it is a GET. */
  allowedInEmulation?: boolean;
  isRepeatable?: boolean;
}

export type ApiFetch = (url: string, request: ApiRequest) => Promise<HttpResponse>;

/** A parameter that has to be there is not, and nothing was sent. */
export class RequiredError extends Error {
  override readonly name = 'RequiredError';

  constructor(
    readonly field: string,
    operation: string,
  ) {
    super(`Required parameter ${field} was null or undefined when calling ${operation}.`);
  }
}

interface OperationDetails {
  /** Query parameters. They come after those of the path. */
  query?: readonly string[];
  /** Headers, by the names of the parameters that fill them. They come next. */
  headers?: Record<string, string>;
  /** The query and the headers have to be there too, as those of the path always have. */
  required?: boolean;
  /** The last parameter is sent as JSON. True for a POST or PUT unless given. */
  hasBody?: boolean;
  /** Gives the response with its body unread. */
  rawResponse?: boolean;
  /** For what the method does not tell: a read that is posted. */
  allowedInEmulation?: boolean;
  /** Does no harm twice, so it is sent once more when its answer is lost. */
  isRepeatable?: boolean;
}

declare const signature: unique symbol;

interface Operation<Call = unknown> extends OperationDetails {
  method: EndpointEntry['method'];
  path: string;
  /** Exists for the compiler only. */
  readonly [signature]?: Call;
}

export type OperationTable = Record<string, Operation>;

const rowOf =
  (method: EndpointEntry['method']) =>
  <Call extends (...args: never[]) => unknown>(path: string, details?: OperationDetails): Operation<Call> => ({
    method,
    path,
    hasBody: method === 'POST' || method === 'PUT',
    ...details,
  });

/** Rows of a client, typed by their parameters and answer: `get<(mbrUid: string) => Plans>('/members/{mbrUid}/plans')`. */
export const get = rowOf('GET');
export const post = rowOf('POST');
export const put = rowOf('PUT');
export const remove = rowOf('DELETE');

type Method<Call> = Call extends (...args: infer Args) => infer Answer
  ? (...args: [...Args, options?: RequestOptions]) => Promise<Answer>
  : never;

type Client<Table> = { [Name in keyof Table]: Table[Name] extends Operation<infer Call> ? Method<Call> : never };

interface ApiClass<Table> {
  new (basePath: string, fetch: ApiFetch): Client<Table>;
  readonly operations: Table;
}

const isMissing = (value: unknown) => value === undefined || value === null;

/** The parts of a request that an operation's parameters fill, by their order. */
function readArguments(name: string, operation: Operation, args: readonly unknown[]) {
  const inPath = Array.from(operation.path.matchAll(/\{(\w+)\}/g), ([, parameter = '']) => parameter);
  const inQuery = operation.query ?? [];
  const inHeaders = Object.keys(operation.headers ?? {});
  const names = [...inPath, ...inQuery, ...inHeaders];
  const values = new Map(names.map((parameter, index) => [parameter, args[index]]));

  const missing = (operation.required ? names : inPath).find((parameter) => isMissing(values.get(parameter)));
  if (missing) throw new RequiredError(missing, name);
  const textOf = (parameter: string) => String(values.get(parameter));
  const given = (parameters: readonly string[]) => parameters.filter((parameter) => !isMissing(values.get(parameter)));
  return {
    path: operation.path.replace(/\{(\w+)\}/g, (_placeholder, parameter: string) => {
      const text = textOf(parameter);
      // Encoding leaves these alone, and each would lead the call to another path.
      if (text === '' || text === '.' || text === '..') throw new RequiredError(parameter, name);
      return encodeURIComponent(text);
    }),
    query: Object.fromEntries(given(inQuery).map((parameter) => [parameter, textOf(parameter)])),
    headers: Object.fromEntries(
      given(inHeaders).map((parameter) => [operation.headers?.[parameter] ?? parameter, textOf(parameter)]),
    ),
    rest: args.slice(names.length),
  };
}

function buildRequest(name: string, operation: Operation, args: readonly unknown[]): [url: string, ApiRequest] {
  const { headers, path, query, rest } = readArguments(name, operation, args);
  const { allowedInEmulation, hasBody, isRepeatable, method } = operation;
  // The types of the methods see to it that this is what comes last.
  const options = (rest[hasBody ? 1 : 0] ?? {}) as RequestOptions;
  return [
    appendQuery(path, Object.entries({ ...query, ...options.query })),
    {
      method,
      ...options,
      allowedInEmulation,
      isRepeatable,
      headers: { ...headers, ...(hasBody && { 'Content-Type': 'application/json' }), ...options.headers },
      ...(hasBody && { body: JSON.stringify(rest[0] || {}) }),
    },
  ];
}

interface Connection {
  basePath: string;
  fetch: ApiFetch;
}

async function send({ basePath, fetch }: Connection, url: string, request: ApiRequest, rawResponse = false) {
  const response = await fetch(basePath + url, request);
  if (!response.ok) throw response;
  return rawResponse ? response : response.json();
}

/** Throws at once, not in its promise, when a parameter is missing. */
export function callOperation(
  connection: Connection,
  name: string,
  operation: Operation,
  args: readonly unknown[],
): Promise<unknown> {
  const [url, request] = buildRequest(name, operation, args);
  return send(connection, url, request, operation.rawResponse);
}

/**
 * The class of a back-end client with one method for each row of its table. A method gives the parsed body, and rejects
 * with the whole response when the back end refuses. Its last parameter, not in the row, is the `RequestOptions`.
 */
export function createApi<Table extends OperationTable>(operations: Table): ApiClass<Table>;
export function createApi(operations: OperationTable): object {
  class Api {
    static readonly operations = operations;

    constructor(
      readonly basePath: string,
      readonly fetch: ApiFetch,
    ) {}
  }
  for (const [name, operation] of Object.entries(operations)) {
    Object.defineProperty(Api.prototype, name, {
      value(this: Api, ...args: unknown[]) {
        return callOperation(this, name, operation, args);
      },
    });
  }
  return Api;
}
