import { DownloadedFileSchema } from '@models/lib/common';
import type { procedures as allProcedures, ProcedureTable, RouterOf } from '@models/lib/procedures';
import { createTRPCClient, httpLink, loggerLink, type Operation, type TRPCClient, type TRPCLink } from '@trpc/client';

import { whileUnderWay } from '@core/device';
import { afterChange, announceChange, forThisMember, type SharedTopic } from '@core/lifecycle';
import { getOrigin } from '@core/safety';
import { hasProp } from '@core/utils';
import type { HttpRequest, UploadProgress } from '@platform/http';

import { getRpcHeaders, type RpcClientInfo } from './headers';
import { logCall } from './logCall';
import { getMockAnswer, type ProcedureMocks } from './mockAnswer';
import { networkAwareFetch } from './networkAwareFetch';
import { readAnswer } from './readAnswer';

/** What procedures change that the rest of the app keeps answers about, too. */
const CHANGES: Partial<Record<string, SharedTopic>> = {
  'profile.v1.acceptGoDigital': 'communicationPreferences',
  'submission.v1.submitSupplementalClaim': 'claims',
} satisfies Partial<Record<keyof typeof allProcedures, SharedTopic>>;

type AnyRouter = RouterOf<ProcedureTable>;

/** What a call may carry in its `context`. */
export interface RpcCallContext {
  headers?: Record<string, string>;
  onUploadProgress?: (progress: UploadProgress) => void;
}

export interface RpcClientOptions extends RpcClientInfo {
  language: string;
  /** Asked for each call of a signed-in member, and once more for one whose token the back end has `refused`. */
  getAccessToken?: (refused?: string) => Promise<string | undefined>;
  /** Calls the form of the service that serves everyone. */
  isPublic?: boolean;
  /** For a representative who looks at a member's account, and may change nothing. */
  isReadOnly?: boolean;
  /** Answers in place of the back end. */
  getMocks?: () => Promise<ProcedureMocks>;
}

/** An answer that does not fit its schema. Asking again may bring a sound one. */
class AnswerError extends Error {
  override readonly name = 'AnswerError';
  readonly data = { httpStatus: 502 };
}

class ReadOnlyError extends Error {
  override readonly name = 'ReadOnlyError';
  readonly data = { httpStatus: 403, retryable: false };
}

/** The log is the runtime's own, and a document is read whichever way it is asked for. */
const isRead = ({ path, type }: Operation, procedures: ProcedureTable) =>
  type === 'query' || path === 'utility.v1.log' || procedures[path]?.output === DownloadedFileSchema;

function toHttpRequest({ body, headers, method, signal }: RequestInit, context: RpcCallContext): HttpRequest {
  return {
    method,
    headers: Object.fromEntries(new Headers(headers)),
    body: typeof body === 'string' || body instanceof FormData ? body : undefined,
    signal: signal ?? undefined,
    onUploadProgress: context.onUploadProgress,
  };
}

/** One HTTP request for each call. The link is made anew each time, since only a link knows which call it serves. */
function createCallLink(options: RpcClientOptions, procedures: ProcedureTable): TRPCLink<AnyRouter> {
  const { apiDomain, endpoint, getAccessToken, getMocks, isPublic, isReadOnly, language } = options;
  const url = `${apiDomain}${endpoint}${isPublic ? '/public' : ''}/trpc`;
  // An endpoint that leads to another host gets no token.
  const isOwnHost = getOrigin(url) === getOrigin(apiDomain);

  /** For a call that was refused with this token: the headers with another one. */
  async function renewHeaders(refused: string | undefined) {
    const token = refused && (await getAccessToken?.(refused));
    return token && token !== refused ? getRpcHeaders(options, language, token) : undefined;
  }

  async function send(operation: Operation, address: string, request: HttpRequest, token: string | undefined) {
    if (isReadOnly && !isRead(operation, procedures)) throw new ReadOnlyError('Only for the member');
    if (getMocks) return { result: { data: getMockAnswer(await getMocks(), operation.path, operation.input) } };
    const ask = () =>
      networkAwareFetch(address, request, () => renewHeaders(token)).then((response) => response.json());
    const answer = isPublic || isRead(operation, procedures) ? ask() : whileUnderWay(ask);
    return isPublic ? answer : forThisMember(answer);
  }

  function checkAnswer(path: string, body: unknown): unknown {
    if (!hasProp(body, 'result') || !hasProp(body.result, 'data')) return body;
    const schema = procedures[path]?.output;
    const answer = schema && readAnswer(schema, body.result.data);
    if (!answer?.success) throw new AnswerError(`${path} gave an answer of the wrong shape`, { cause: answer?.error });
    return { result: { data: answer.data } };
  }

  return (runtime) => (call) => {
    let token: string | undefined;
    return httpLink<AnyRouter>({
      url,
      async headers() {
        const { headers }: RpcCallContext = call.op.context;
        token = isOwnHost && !getMocks ? await getAccessToken?.() : undefined;
        return { ...headers, ...getRpcHeaders(options, language, token) };
      },
      async fetch(address, init) {
        const request = () =>
          send(
            call.op,
            address instanceof Request ? address.url : address.toString(),
            toHttpRequest(init ?? {}, call.op.context),
            token,
          );
        const topic = CHANGES[call.op.path];
        const body = await afterChange(request, (change) => topic && announceChange(topic, change));
        const answer = checkAnswer(call.op.path, body);
        return { ok: true, json: async () => answer };
      },
    })(runtime)(call);
  };
}

/** A client for the procedures of one service. Its calls and answers have the types of the table. */
export function createRpcClient<T extends ProcedureTable>({
  procedures,
  ...options
}: RpcClientOptions & { procedures: T }): TRPCClient<RouterOf<T>> {
  const client: unknown = createTRPCClient<AnyRouter>({
    links: [loggerLink({ logger: logCall }), createCallLink(options, procedures)],
  });
  return client as TRPCClient<RouterOf<T>>;
}
