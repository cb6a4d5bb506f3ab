import { readFile } from 'node:fs/promises';
import { request as httpRequest, type IncomingMessage, type ServerResponse } from 'node:http';
import { connect } from 'node:net';
import path from 'node:path';
import type { Duplex } from 'node:stream';

import { getMimeType } from 'hono/utils/mime';

import { FRAME_REDIRECT, PHONE_FRAME_PAGE } from './phoneFrame';

/** Where the web app comes from: an exported build, or the bundler's development server. */
export type AppSource = { directory: string } | { devServerPort: number };

function sendHtml(response: ServerResponse, markup: string): void {
  response.writeHead(200, { 'content-type': 'text/html; charset=utf-8' }).end(markup);
}

async function readIndex(source: AppSource): Promise<string> {
  if ('directory' in source) return readFile(path.join(source.directory, 'index.html'), 'utf8');
  return (await fetch(`http://localhost:${source.devServerPort}/`, { headers: { accept: 'text/html' } })).text();
}

/** An exported file with a hash in its name never changes, so a browser may keep it and what it has compiled of it. */
const HASHED_FILE = /^\/(_expo|assets)\//;

async function sendFile(directory: string, pathname: string, response: ServerResponse): Promise<void> {
  // From the root, no ".." leads out of the folder. A whole address as the target has no slash in front.
  const file = path.join(directory, path.posix.normalize(`/${decodeURIComponent(pathname)}`));
  const bytes = await readFile(file).catch(() => undefined);
  if (!bytes) return void response.writeHead(404).end(`Nothing answers ${pathname}.`);
  const headers = { 'content-type': getMimeType(file) ?? 'application/octet-stream' };
  const caching = HASHED_FILE.test(pathname) && { 'cache-control': 'public, max-age=31536000, immutable' };
  response.writeHead(200, { ...headers, ...caching }).end(bytes);
}

function forward(port: number, request: IncomingMessage, response: ServerResponse): void {
  const { url, method, headers } = request;
  const upstream = httpRequest({ port, path: url, method, headers }, (answer) => {
    answer.pipe(response.writeHead(answer.statusCode ?? 502, answer.headers));
  });
  upstream.on('error', () => response.destroy());
  request.pipe(upstream);
}

export async function serveApp(source: AppSource, request: IncomingMessage, response: ServerResponse): Promise<void> {
  const [pathname = '/'] = (request.url ?? '/').split('?');
  if (pathname === '/phone') return sendHtml(response, PHONE_FRAME_PAGE);
  if (request.headers.accept?.includes('text/html')) {
    return sendHtml(response, (await readIndex(source)).replace('<head>', `<head>${FRAME_REDIRECT}`));
  }
  if ('directory' in source) return sendFile(source.directory, pathname, response);
  forward(source.devServerPort, request, response);
}

/** Carries the development server's hot-reload socket. */
export function forwardSocket(port: number, request: IncomingMessage, socket: Duplex): void {
  const upstream = connect(port, 'localhost');
  const headers = Object.entries(request.headers).map(([name, value]) => `${name}: ${String(value)}\r\n`);
  upstream.write(`GET ${request.url} HTTP/1.1\r\n${headers.join('')}\r\n`);
  upstream.on('error', () => socket.destroy());
  socket.on('error', () => upstream.destroy());
  socket.pipe(upstream).pipe(socket);
}
