/*
 * Runs an HTTPS server on the loopback interface that forwards each request to the sandbox and
 * returns the reply in the operator's terms. Opening makes a certificate, waits until the port is
 * bound and only then builds the object, whose constructor attaches the request handler. The
 * operator picks the sandbox address and translates texts in both directions. Each request is
 * added to one shared list, which users of the door may read or empty in place.
 */
import { once } from 'node:events';
import { mkdtemp, readFile, rm } from 'node:fs/promises';
import type { IncomingMessage } from 'node:http';
import { createServer, type Server } from 'node:https';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { buffer } from 'node:stream/consumers';

import { run } from '../../scripts/run';
import type { Operator } from './Operator';

export interface Call {
  method: string;
  url: string;
  headers: Record<string, string>;
  /** Both are empty unless they are text. */
  body: string;
  /**
   * Filled in after the sandbox has replied, already in the operator's words.
   */
  answer: string;
}

/** They describe a connection or an encoding that ends here. */
const OWN_HEADERS = new Set(['connection', 'content-encoding', 'content-length', 'host', 'transfer-encoding']);

/**
 * A missing type, undefined or null, counts as not text.
 */
const isText = (type: string | null = '') => /json|text|javascript|urlencoded/.test(type ?? '');

/** To a phone the pages of a web view are nobody else's. To a browser, those of a frame are. */
const allowInFrame = (cookie: string) => `${cookie.replace(/; *samesite=\w+/i, '')}; SameSite=None; Secure`;

async function makeCertificate(): Promise<{ cert: Buffer; key: Buffer }> {
  const folder = await mkdtemp(path.join(tmpdir(), 'certificate-'));
  const files = { cert: path.join(folder, 'cert.pem'), key: path.join(folder, 'key.pem') };
  // `-nodes` leaves the key unencrypted, so the server can load it without a passphrase.
  const form = ['-newkey', 'rsa:2048', '-nodes', '-days', '2', '-subj', '/CN=rehearsal'];
  await run('openssl', ['req', '-x509', ...form, '-keyout', files.key, '-out', files.cert], { quiet: true });
  const certificate = { cert: await readFile(files.cert), key: await readFile(files.key) };
  await rm(folder, { recursive: true });
  return certificate;
}

/** Answers for every host name behind TLS by asking the sandbox, and keeps the calls. */
export class FrontDoor {
  readonly calls: Call[] = [];

  static async open(operator: Operator): Promise<FrontDoor> {
    // Port 0 lets the system pick a free port, which is known only after 'listening'.
    const server = createServer(await makeCertificate()).listen(0, '127.0.0.1');
    await once(server, 'listening');
    return new FrontDoor(server, operator);
  }

  private constructor(
    private readonly server: Server,
    private readonly operator: Operator,
  ) {
    server.on('request', (request, response) => {
      // A failed fetch still gets a reply, a 502 with the error as its text, so the page is not
      // left waiting.
      this.answer(request).then(
        ({ body, headers, status }) => response.writeHead(status, headers).end(body),
        (error: unknown) => response.writeHead(502).end(String(error)),
      );
    });
  }

  get port(): number {
    return (this.server.address() as AddressInfo).port;
  }

  close(): void {
    // Closing the server alone would let open connections run on, so they are cut first.
    this.server.closeAllConnections();
    this.server.close();
  }

  private async answer(request: IncomingMessage) {
    const { operator } = this;
    const { method = 'GET' } = request;
    const url = new URL(request.url ?? '/', `https://${request.headers.host}`);
    const headers = Object.fromEntries(Object.entries(request.headers).map(([name, value]) => [name, String(value)]));
    const bytes = await buffer(request);
    const body = isText(headers['content-type']) ? bytes.toString() : '';
    const call: Call = { method, url: url.href, headers, body, answer: '' };
    // Kept before the fetch, so a call that fails on the way is listed too, with an empty answer.
    // The same object gets its answer later.
    this.calls.push(call);

    // A body that is not text is sent as its raw bytes, and an empty one as undefined, since fetch
    // refuses a GET with a body. Redirects are handed back to the browser, so its next request
    // comes through this door as well.
    const response = await fetch(operator.toSandboxUrl(method, url), {
      method,
      headers: Object.entries(headers).filter(([name]) => !OWN_HEADERS.has(name)) as [string, string][],
      body: bytes.length === 0 ? undefined : operator.toSandbox(body) || new Uint8Array(bytes),
      redirect: 'manual',
    });
    const answer = Buffer.from(await response.arrayBuffer());
    const translate = (text: string) => operator.fromSandbox(text, url.origin);
    if (isText(response.headers.get('content-type'))) call.answer = translate(answer.toString());
    // The length and encoding of the reply are dropped because fetch has already unpacked the body
    // and translating may change its size.
    return {
      body: call.answer || answer,
      // A list, because there may be several cookies.
      headers: [...response.headers]
        .filter(([name]) => !OWN_HEADERS.has(name))
        .flatMap(([name, value]) => [name, name === 'set-cookie' ? allowInFrame(value) : translate(value)]),
      status: response.status,
    };
  }
}
