/*
 * Answers the tRPC calls of several services with the handlers that the sandbox's features bring
 * along. The tables of procedures say what exists and how its input and output must look; the
 * features supply only the behavior, matched by procedure name. Routers are built once, while each
 * request gets its own `RpcCall` as context. An address picks the service and its public or
 * signed-in variant, tRPC runs the procedure, and a successful answer goes through `writeAnswer`
 * on its way out.
 */
import {
  authenticationProcedures,
  claimsProcedures,
  idcardProcedures,
  idcardPublicProcedures,
  type ProcedureTable,
  spendingAccountsProcedures,
} from '@models/lib/procedures';
import { initTRPC, TRPCError } from '@trpc/server';
import { fetchRequestHandler } from '@trpc/server/adapters/fetch';

import { mapValues } from '@core/utils';

import type { SandboxFeature } from './feature';
import { HttpError, unknownRoute } from './HttpError';
import { RpcCall } from './RpcCall';
import { writeAnswer } from './writeAnswer';

const RPC_PATH = /^\/api\/([\w-]+)(\/public)?\/trpc\/([\w.]+)$/;

const SERVICES: Record<string, ProcedureTable> = {
  claims: claimsProcedures,
  idcard: idcardProcedures,
  'spending-accounts': spendingAccountsProcedures,
};
/** What is answered without a token. */
const PUBLIC_SERVICES: Record<string, ProcedureTable> = {
  authentication: authenticationProcedures,
  idcard: idcardPublicProcedures,
};

/**
 * An `HttpError` with a status outside this list reaches the client as INTERNAL_SERVER_ERROR: 409
 * becomes CONFLICT, but 429 has no entry. Other errors pass through `toRpcError` unchanged.
 */
const CODES = { 400: 'BAD_REQUEST', 401: 'UNAUTHORIZED', 403: 'FORBIDDEN', 404: 'NOT_FOUND', 409: 'CONFLICT' } as const;
const isCode = (status: number): status is keyof typeof CODES => status in CODES;

function toRpcError(error: unknown): unknown {
  if (!(error instanceof HttpError)) return error;
  const code = isCode(error.status) ? CODES[error.status] : 'INTERNAL_SERVER_ERROR';
  return new TRPCError({ code, message: error.message, cause: error });
}

const { procedure, router } = initTRPC.context<{ call: RpcCall }>().create({ isDev: false });

/** The procedure that a request calls. */
export const procedureOf = ({ pathname }: URL): string | undefined => RPC_PATH.exec(pathname)?.[3];

export function createRpcBackend(features: SandboxFeature[]) {
  const handlers = new Map<string, (call: RpcCall, input: never) => unknown>(
    features.flatMap((feature) => Object.entries(feature.procedures ?? {})),
  );

  const routerOf = (table: ProcedureTable, isPublic: boolean) =>
    router(
      mapValues(table, ({ input, kind, output }, path) => {
        const resolve = async ({ ctx: { call }, input: given }: { ctx: { call: RpcCall }; input: unknown }) => {
          try {
            // Comes before the handler and inside the `try`, so that a refusal keeps the handler
            // from running and is still translated for tRPC.
            if (!isPublic) call.personOnPlan(call.person.mbrUid);
            return await handlers.get(path)?.(call, given as never);
          } catch (error) {
            throw toRpcError(error);
          }
        };
        // The output schema is applied to what the handler returns, so an answer that does not fit
        // it fails the call.
        const checked = procedure.input(input).output(output);
        return kind === 'query' ? checked.query(resolve) : checked.mutation(resolve);
      }),
    );

  const services = mapValues(SERVICES, (table) => routerOf(table, false));
  const publicServices = mapValues(PUBLIC_SERVICES, (table) => routerOf(table, true));

  return async (request: Request): Promise<Response> => {
    const { pathname } = new URL(request.url);
    const [, service = '', publicPart, path = ''] = RPC_PATH.exec(pathname) ?? [];
    const served = (publicPart ? publicServices : services)[service];
    // Must come before the slice below: an address that does not match leaves `path` empty, and a
    // procedure without a handler ends here too.
    if (!served || !handlers.has(path)) throw unknownRoute(`${request.method} ${pathname}`);
    // tRPC takes what follows `endpoint` as the procedure's name, so just that name is cut off:
    // `/api/claims/trpc/list` leaves `/api/claims/trpc/`.
    const response = await fetchRequestHandler({
      endpoint: pathname.slice(0, -path.length),
      req: request,
      router: served,
      createContext: () => ({ call: new RpcCall(request) }),
    });
    // Passing the old response as the second argument keeps its status and headers. Failures go
    // out as tRPC wrote them.
    return response.ok
      ? Response.json(writeAnswer(await response.json(), { operation: path, spared: ['content'] }), response)
      : response;
  };
}
