import { ENGAGE_PATH } from '@app/transport/engagementServiceConfig';
import { findOperation } from '@app/transport/findOperation';
import { mockTable } from '@app/transport/mockTable';
import { Business } from '@core/models';
import { hasProp } from '@core/utils';

import { Call } from './Call';
import type { SandboxFeature } from './feature';
import { unknownRoute } from './HttpError';
import { procedureOf } from './rpc';
import { writeAnswer } from './writeAnswer';

/** `/api/commercial/…`, `/api/tolva/…`, and `/api/tolva-tx/…` for a state's own host. */
const BACKEND_PATH = /^\/api\/(commercial|tolva)[^/]*(\/.*)$/;

/** Only the Tolva line has the wellness operations below a path of their own. */
const isMisplaced = (business: Business, path: string) =>
  path.includes(ENGAGE_PATH) && path.startsWith('/secure/engagement/') !== (business === Business.TOLVA);

const documentOf = (body: unknown) =>
  hasProp(body, 'query') && typeof body.query === 'string' ? body.query : undefined;

function graphqlOperation(body: unknown): string | undefined {
  const match = /^\s*(?:query|mutation)\s+(\w+)|^\s*(?:query|mutation)?\s*\{\s*(\w+)/.exec(documentOf(body) ?? '');
  return match?.[1] ?? match?.[2];
}

/** The names by which a request can be listed or broken: its config key and its GraphQL operation, or its procedure. */
export function operationsOf(method: string, url: URL, body: unknown): string[] {
  const procedure = procedureOf(url);
  if (procedure) return [procedure];
  const path = BACKEND_PATH.exec(url.pathname)?.[2];
  if (!path) return [];
  return [findOperation(method, path)?.key, graphqlOperation(body)].filter((name) => name !== undefined);
}

function answerFromMocks(key: string, call: Call): unknown {
  const byLine = mockTable[key];
  if (!byLine || !(call.business in byLine)) throw unknownRoute(`${key} on the ${call.business} line`);
  const answer = byLine[call.business];
  return typeof answer === 'function'
    ? answer(call.body === undefined ? undefined : JSON.stringify(call.body))
    : answer;
}

export function createBackend(features: SandboxFeature[], checkIds: (call: Call) => void) {
  const operations = new Map(features.flatMap((feature) => Object.entries(feature.operations ?? {})));
  const graphql = new Map(features.flatMap((feature) => Object.entries(feature.graphql ?? {})));
  const publicOperations = new Set(features.flatMap((feature) => feature.publicOperations ?? []));

  return async (request: Request, body: unknown): Promise<Response> => {
    const url = new URL(request.url);
    const [, line, path = ''] = BACKEND_PATH.exec(url.pathname) ?? [];
    const business = line === 'tolva' ? Business.TOLVA : Business.COMMERCIAL;
    const route = isMisplaced(business, path) ? undefined : findOperation(request.method, path);
    if (!route) throw unknownRoute(`${request.method} ${url.pathname}`);

    const params = { ...Object.fromEntries(url.searchParams), ...route.params };
    const call = new Call(business, url, params, request.headers, body);

    const { cold, keepsNull, noAuthentication } = route.entry.options ?? {};
    if (!cold && !noAuthentication && !publicOperations.has(route.key)) {
      call.personOnPlan(call.person.mbrUid);
      call.session.language = call.say('en', 'es');
      checkIds(call);
    }

    const handler = graphql.get(graphqlOperation(body) ?? '') ?? operations.get(route.key);
    const answer = handler ? await handler(call) : answerFromMocks(route.key, call);
    if (answer === undefined) return new Response(null, { status: 204 });
    const toJson = (value: unknown, init?: ResponseInit) =>
      Response.json(writeAnswer(value, { document: documentOf(body), operation: route.key, spared: keepsNull }), init);
    if (!(answer instanceof Response)) return toJson(answer);
    return answer.headers.get('content-type') === 'application/json' ? toJson(await answer.json(), answer) : answer;
  };
}
