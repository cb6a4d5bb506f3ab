import { Hono } from 'hono';

import { HttpError } from './backend/HttpError';
import { findAccount } from './members';
import { remember, resetState } from './state';

export type Fault = {
  /** A config key, a GraphQL operation or a path prefix. Without one, every back-end operation. */
  operation?: string;
  /** How many requests it hits. Without one, all until the sandbox is healed. */
  times?: number;
  /** Hits only reads, and each operation only once. Those in the list count as hit already. */
  eachReadOnce?: string[];
} & (
  | { kind: 'slow'; delayMs: number }
  | { kind: 'status'; status: number; body?: unknown; headers?: Record<string, string> }
  | { kind: 'drop' | 'rubbish' | 'wrongShape' }
);

export interface SeenRequest {
  operations: string[];
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  startedAt: number;
  endedAt?: number;
  status?: number;
  /** The name under which an `eachReadOnce` fault hit it. */
  failedRead?: string;
}

export const seenRequests = remember((): SeenRequest[] => []);

const faults = remember((): Fault[] => []);

export function isOperation({ operations, path }: SeenRequest, operation: string): boolean {
  return operation.startsWith('/') ? path.startsWith(operation) : operations.includes(operation);
}

/** Some reads are posted, GraphQL queries among them; their keys still start with GET or SEARCH. */
function nameOfRead({ body, method, operations }: SeenRequest): string | undefined {
  const isMutation = /"query":"(\\n|\s)*mutation/.test(JSON.stringify(body) ?? '');
  const isRead = method === 'GET' || (!isMutation && /^(GET|SEARCH)_/.test(operations[0] ?? ''));
  return isRead ? operations.at(-1) : undefined;
}

export function takeFault(request: SeenRequest): Fault | undefined {
  const read = nameOfRead(request);
  const fault = faults().findLast(({ eachReadOnce, operation = '/api/', times }) => {
    if (eachReadOnce && (!read || eachReadOnce.includes(read))) return false;
    return times !== 0 && isOperation(request, operation);
  });
  if (fault?.times) fault.times -= 1;
  if (fault?.eachReadOnce && read) {
    fault.eachReadOnce.push(read);
    request.failedRead = read;
  }
  return fault;
}

/** What tests steer the sandbox with; `testing/sandbox.ts` is its client. */
export const controls = new Hono()
  .post('/reset', (c) => {
    resetState();
    return c.body(null, 204);
  })
  .get('/requests', (c) => {
    const operation = c.req.query('operation');
    return c.json(seenRequests().filter((request) => !operation || isOperation(request, operation)));
  })
  .post('/faults', async (c) => {
    faults().push(await c.req.json<Fault>());
    return c.body(null, 204);
  })
  .post('/heal', (c) => {
    faults().length = 0;
    return c.body(null, 204);
  })
  .post('/flags/:username', async (c) => {
    const account = findAccount(c.req.param('username'));
    if (!account) throw new HttpError(404, 'No such member.');
    Object.assign(account.flagOverrides, await c.req.json<Record<string, boolean>>());
    return c.body(null, 204);
  });
