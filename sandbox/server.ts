import { once } from 'node:events';
import { createServer, type IncomingMessage } from 'node:http';
import type { AddressInfo } from 'node:net';

import { getRequestListener } from '@hono/node-server';

import { createApp } from './app';
import { createIdentityServer } from './identity/identityServer';
import { forwardSocket, serveApp, type AppSource } from './web/appServer';

const LOOPBACK = '127.0.0.1';
const IDENTITY_PATH = /^\/(oidc|login)\//;
const SANDBOX_PATH = /^\/(__sandbox|api|files|remote-config|web)([/?]|$)/;

function setHeader(request: IncomingMessage, name: string, value: string): void {
  const others = request.rawHeaders.flatMap((entry, index, all) =>
    index % 2 === 0 && entry.toLowerCase() !== name ? [entry, all[index + 1] ?? ''] : [],
  );
  request.rawHeaders = [...others, name, value];
  request.headers[name] = value;
}

// A browser will not let a script set these headers, nor any on a frame's request, so the app sends them in other ways.
function restoreForbiddenHeaders(request: IncomingMessage): void {
  const frameHeaders = /(?:^|; )x-sandbox-headers=([^;]*)/.exec(request.headers.cookie ?? '')?.[1];
  new URLSearchParams(frameHeaders).forEach((value, name) => setHeader(request, name.toLowerCase(), value));

  for (const name of ['cookie', 'user-agent']) {
    const value = request.headers[`x-sandbox-${name}`];
    if (typeof value === 'string') setHeader(request, name, value);
  }
}

/** Starts the sandbox and gives its origin. Port 0 takes a free one. Only another `host` lets other machines reach it. */
export async function startSandbox(port: number, source?: AppSource, host = LOOPBACK): Promise<string> {
  // A client may use a connection again just as it would be closed for being idle.
  const server = createServer({ keepAliveTimeout: 60_000 });
  // A machine may know itself by an address at which no other one finds it.
  server.listen(port, host === LOOPBACK ? LOOPBACK : undefined);
  await once(server, 'listening');
  const origin = `http://${host}:${(server.address() as AddressInfo).port}`;

  const identity = createIdentityServer(origin);
  const sandbox = getRequestListener(createApp().fetch, { overrideGlobalObjects: false });

  server.on('request', (request, response) => {
    const { url = '/' } = request;
    if (IDENTITY_PATH.test(url)) return identity(request, response);
    if (source && !SANDBOX_PATH.test(url)) {
      return void serveApp(source, request, response).catch((error) => response.writeHead(500).end(String(error)));
    }
    restoreForbiddenHeaders(request);
    void sandbox(request, response);
  });
  if (source && 'devServerPort' in source) {
    server.on('upgrade', (request, socket) => forwardSocket(source.devServerPort, request, socket));
  }
  return origin;
}
