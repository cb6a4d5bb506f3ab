import { setTimeout as delay } from 'node:timers/promises';

import type { HttpBindings } from '@hono/node-server';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import { Hono } from 'hono';

import { createBackend, operationsOf } from './backend/backend';
import { takeFlagsFrom } from './backend/flags';
import { HttpError } from './backend/HttpError';
import { createRpcBackend } from './backend/rpc';
import { controls, countDeed, isRead, seenRequests, takeFault, type Failure, type SeenRequest } from './controls';
import { features } from './features';
import { checkIds } from './features/ids';
import { fonts } from './web/fonts';
import { outsidePage } from './web/outsidePage';

const MAX_SEEN_REQUESTS = 5000;

async function readBody(request: Request): Promise<unknown> {
  const type = request.headers.get('content-type') ?? '';
  try {
    if (type.includes('form')) return await request.clone().formData();
    const text = await request.clone().text();
    if (!text) return undefined;
    return type.includes('json') ? JSON.parse(text) : text;
  } catch {
    throw new HttpError(400, 'The body cannot be read.');
  }
}

function describeBody(body: unknown): unknown {
  if (!(body instanceof FormData)) return body;
  return Object.fromEntries(
    [...body].map(([name, part]) => [
      name,
      typeof part === 'string' ? part : { name: part.name, type: part.type, size: part.size },
    ]),
  );
}

// A browser silently retries a connection that closes before any answer, so it closes halfway.
function breakOff({ incoming }: HttpBindings): Response {
  incoming.socket.end('HTTP/1.1 200 OK\r\nContent-Type: application/json\r\nContent-Length: 99\r\n\r\n{');
  return RESPONSE_ALREADY_SENT;
}

async function actOut(fault: Failure, bindings: HttpBindings): Promise<Response | undefined> {
  switch (fault.kind) {
    case 'slow':
      return delay(fault.delayMs, undefined, { ref: false });
    case 'status': {
      const { body = { message: 'Failed on purpose.' } } = fault;
      return Response.json(body, fault);
    }
    case 'page':
      return new Response('<!DOCTYPE html><title>Request Rejected</title>', {
        headers: { 'content-type': 'text/html; charset=utf-8' },
      });
    case 'rubbish':
      return new Response('{"cut off', { headers: { 'content-type': 'application/json' } });
    case 'wrongShape':
      return Response.json({ unexpected: [1] });
    case 'drop':
      return breakOff(bindings);
    case 'lost':
      return undefined;
  }
}

export function createApp(): Hono<{ Bindings: HttpBindings; Variables: { body: unknown } }> {
  takeFlagsFrom(features);
  const backend = createBackend(features, checkIds);
  const rpc = createRpcBackend(features);
  const app: ReturnType<typeof createApp> = new Hono();

  app.onError((error) => {
    if (error instanceof HttpError) return error.toResponse();
    console.error(error);
    return Response.json({ message: error.message }, { status: 500 });
  });

  app.route('/__sandbox', controls);
  app.route('/files/fonts', fonts);

  app.use(async (c, next) => {
    const url = new URL(c.req.url);
    const body = await readBody(c.req.raw);
    const request = {
      operations: operationsOf(c.req.method, url, body),
      method: c.req.method,
      body: describeBody(body),
    };
    const seen: SeenRequest = {
      ...request,
      isRead: isRead(request),
      path: url.pathname,
      query: Object.fromEntries(url.searchParams),
      headers: c.req.header(),
      startedAt: Date.now(),
    };
    if (seenRequests().push(seen) > MAX_SEEN_REQUESTS) seenRequests().shift();
    c.set('body', body);

    const fault = takeFault(seen);
    const failure = fault && (await actOut(fault, c.env));
    if (!failure) await countDeed(seen, next);
    Object.assign(seen, { endedAt: Date.now(), status: (failure ?? c.res).status });
    if (failure) return failure;
    if (fault?.kind === 'lost') {
      // The answer's own headers would be merged into what takes its place.
      c.res = undefined;
      c.res = breakOff(c.env);
      return undefined;
    }

    // A page's script cannot read Set-Cookie; the app's browser transport looks here instead.
    const cookies = c.res.headers.getSetCookie();
    if (cookies.length > 0 && url.pathname.startsWith('/api/')) {
      c.header('x-sandbox-set-cookie', JSON.stringify(cookies));
    }
    return undefined;
  });

  const featureRoutes = new Hono();
  for (const feature of features) feature.routes?.(featureRoutes);
  app.route('/', featureRoutes);

  app.all('/api/:service/trpc/*', (c) => rpc(c.req.raw));
  app.all('/api/:service/public/trpc/*', (c) => rpc(c.req.raw));
  app.all('/api/*', (c) => backend(c.req.raw, c.get('body')));
  app.all('/web/*', outsidePage);
  return app;
}
