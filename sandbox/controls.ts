import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

import { Hono } from 'hono';

import { HttpError } from './backend/HttpError';
import { type Writing, writing } from './backend/writeAnswer';
import { findAccount } from './members';
import { describeState, keep, resetState } from './state';

export type Failure =
  | { kind: 'slow'; delayMs: number }
  | { kind: 'status'; status: number; body?: unknown; headers?: Record<string, string> }
  /** `lost` does what was asked, and drops only the answer. `page` is what a firewall says in the back end's place. */
  | { kind: 'drop' | 'lost' | 'page' | 'rubbish' | 'wrongShape' };

export type Fault = Failure & {
  /** A config key, a GraphQL operation or a path prefix. Without one, every back-end operation. */
  operation?: string;
  /** How many requests it hits. Without one, all until the sandbox is healed. */
  times?: number;
};

/** Fails each operation the first time that it is asked for. `lost` and a status of 200 are for writes only. */
interface Sweep {
  failure?: Failure;
  spared: string[];
}

/** An operation that the sweep has failed. */
export interface Strike {
  operation: string;
  isRead: boolean;
  isAskedAgain: boolean;
  /** What was sent: the same operation may be meant for somebody else next. */
  content: string;
  /** How often it has changed something since. */
  deeds: number;
}

export interface SeenRequest {
  operations: string[];
  isRead: boolean;
  method: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
  startedAt: number;
  endedAt?: number;
  status?: number;
}

export const seenRequests = keep((): SeenRequest[] => []);

const faults = keep((): Fault[] => []);
const sweep = keep((): Sweep => ({ spared: [] }));
const strikes = keep(() => new Map<string, Strike>());

export function isOperation({ operations, path }: SeenRequest, operation: string): boolean {
  return operation.startsWith('/') ? path.startsWith(operation) : operations.includes(operation);
}

/** Some reads are posted: GraphQL queries, which share one address, and those whose keys start with GET or SEARCH. */
export function isRead({ body, method, operations }: Pick<SeenRequest, 'body' | 'method' | 'operations'>): boolean {
  const document = /"query":"(?:\\n|\s)*(query\b|mutation\b|\{)/.exec(JSON.stringify(body) ?? '')?.[1];
  return method === 'GET' || (document ? document !== 'mutation' : /^(GET|SEARCH)_/.test(operations[0] ?? ''));
}

function takeSweep(request: SeenRequest): Failure | undefined {
  const operation = request.operations.at(-1) ?? '';
  const { failure, spared } = sweep();
  const earlier = strikes().get(operation);
  if (earlier) earlier.isAskedAgain = true;
  if (earlier || !failure || !operation || spared.includes(operation)) return undefined;
  const isForWrites = failure.kind === 'lost' || (failure.kind === 'status' && failure.status === 200);
  if (isForWrites && request.isRead) return undefined;
  strikes().set(operation, {
    operation,
    isRead: request.isRead,
    isAskedAgain: false,
    content: contentOf(request),
    deeds: 0,
  });
  return failure;
}

const contentOf = ({ body, path, query }: SeenRequest) => JSON.stringify([path, query, body]);

/** Carries a request out, and counts whether a write whose answer was lost does something once more. */
export async function countDeed(request: SeenRequest, carryOut: () => Promise<void>): Promise<void> {
  const strike = strikes().get(request.operations.at(-1) ?? '');
  if (sweep().failure?.kind !== 'lost' || !strike?.isAskedAgain || strike.content !== contentOf(request))
    return carryOut();
  const before = describeState();
  await carryOut();
  if (describeState() !== before) strike.deeds += 1;
}

export function takeFault(request: SeenRequest): Failure | undefined {
  const swept = takeSweep(request);
  if (swept) return swept;
  const fault = faults().findLast(({ operation = '/api/', times }) => times !== 0 && isOperation(request, operation));
  if (fault?.times) fault.times -= 1;
  return fault;
}

const getAxePath = () => createRequire(require.resolve('@axe-core/playwright')).resolve('axe-core/axe.min.js');

/** What tests steer the sandbox with; `testing/sandbox.ts` is its client. */
export const controls = new Hono()
  .post('/reset', (c) => {
    resetState();
    return c.body(null, 204);
  })
  // The accessibility checks' script: from an address, the browser keeps what it has compiled of it.
  .get('/axe.js', (c) =>
    c.body(readFileSync(getAxePath(), 'utf8'), 200, {
      'cache-control': 'public, max-age=31536000, immutable',
      'content-type': 'text/javascript',
    }),
  )
  .get('/requests', (c) => {
    const operation = c.req.query('operation');
    return c.json(seenRequests().filter((request) => !operation || isOperation(request, operation)));
  })
  .post('/faults', async (c) => {
    faults().push(await c.req.json<Fault>());
    return c.body(null, 204);
  })
  .post('/sweep', async (c) => {
    const { failure, spared } = await c.req.json<Sweep>();
    Object.assign(sweep(), { failure, spared });
    return c.body(null, 204);
  })
  .get('/strikes', (c) => c.json([...strikes().values()]))
  .post('/heal', (c) => {
    faults().length = 0;
    return c.body(null, 204);
  })
  .post('/writing', async (c) => {
    writing().is = await c.req.json<Writing>();
    return c.body(null, 204);
  })
  .post('/flags/:username', async (c) => {
    const account = findAccount(c.req.param('username'));
    if (!account) throw new HttpError(404, 'No such member.');
    Object.assign(account.flagOverrides, await c.req.json<Record<string, boolean>>());
    return c.body(null, 204);
  });
