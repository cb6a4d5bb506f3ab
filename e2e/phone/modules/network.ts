/*
 * Carries the app's requests over real HTTP, or answers them from a table of canned texts, and
 * reports back through the events React Native listens for. `sendRequest` brings both argument
 * orders into one `Query` and runs `send` under `clock.holdFor`, so the phone's time stands still
 * during the exchange. The events are then put on the clock, 50 ms later by the phone's time.
 * Binary answers stay in `blobs`, which the blob and file reader modules share.
 */
import { Buffer } from 'node:buffer';
import { type IncomingMessage, request as openRequest } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { URL } from 'node:url';

import type { Clock } from '../clock';
import type { System } from '../system';
import { answering, withConstants } from './answers';
import { Pinning } from './pinning';

interface FormPart {
  fieldName: string;
  headers: Record<string, string> | [string, string][];
  string?: string;
  uri?: string;
}

interface Body {
  base64?: string;
  formData?: FormPart[];
  string?: string;
}

interface Query {
  body: Body;
  headers: Record<string, string>;
  id: number;
  method: string;
  responseType: 'base64' | 'blob' | 'text';
  url: string;
}

interface BlobData {
  blobId: string;
  type?: string;
}

const BOUNDARY = 'phone-form-boundary';
/** Long enough for the app to draw that it waits. */
const MS_TO_ANSWER = 50;

function writeForm(parts: FormPart[]): Buffer {
  const written = parts.flatMap(({ headers, string = '' }) => [
    `--${BOUNDARY}\r\n`,
    ...[...(Array.isArray(headers) ? headers : Object.entries(headers))].map(
      ([name, value]) => `${name}: ${value}\r\n`,
    ),
    `\r\n${string}\r\n`,
  ]);
  return Buffer.from([...written, `--${BOUNDARY}--\r\n`].join(''));
}

/**
 * Changes `headers` for a form, since the receiver needs the boundary to split the parts. The
 * caller must therefore pass a copy.
 */
function writeBody({ base64, formData, string = '' }: Body, headers: Record<string, string>): Buffer {
  if (formData) {
    headers['content-type'] = `multipart/form-data; boundary=${BOUNDARY}`;
    return writeForm(formData);
  }
  return base64 === undefined ? Buffer.from(string) : Buffer.from(base64, 'base64');
}

/** One exchange over HTTP, without following a redirect. */
export async function exchange(url: string, method: string, headers: Record<string, string>, body?: Buffer) {
  // Settles as soon as the headers arrive; the body is read afterwards.
  const response = await new Promise<IncomingMessage>((resolve, reject) => {
    // A connection of its own: the sandbox may be closing a kept one.
    const options = { agent: false, headers: { ...headers, 'content-length': body?.length ?? 0 }, method };
    const outgoing = openRequest(url, options);
    outgoing.on('response', resolve).on('error', reject).end(body);
  });
  return { body: await buffer(response), headers: response.headers, status: response.statusCode ?? 0 };
}

/** React Native's network and blobs, on real HTTP. It reaches this machine only. */
export function networkModules(system: System, clock: Clock, answers: ReadonlyMap<string, string>) {
  const { emit, report } = system;
  const pinning = new Pinning(system);
  const blobs = new Map<string, Buffer>();
  // Ids the app has given up. The exchange still runs to its end, but its events are dropped.
  const aborted = new Set<number>();
  let lastId = 0;

  // For a blob the app gets only a reference: request 7 stores its bytes under `response-7` and
  // returns that id with the size. Other types come back as a string.
  function answer(id: number, responseType: Query['responseType'], body: Buffer): unknown {
    if (responseType !== 'blob') return body.toString(responseType === 'base64' ? 'base64' : 'utf8');
    const blobId = `response-${id}`;
    blobs.set(blobId, body);
    return { blobId, offset: 0, size: body.length };
  }

  // Never rejects: a failure, such as a malformed address or a refused certificate, ends in the
  // completion event with the error as text.
  async function send({ body, headers, id, method, responseType, url }: Query): Promise<void> {
    // One task sends all events, so they keep their order and no timer of the app comes between.
    // `aborted` is read when the task runs, so an abort during the wait still counts.
    const tell = (events: [name: string, ...details: unknown[]][]) =>
      clock.add(() => {
        if (!aborted.has(id)) for (const [name, ...details] of events) emit(name, [id, ...details]);
      }, MS_TO_ANSWER);
    try {
      const { hostname, pathname } = new URL(url);
      // Comes before the canned answers too, so a refused host gets neither those nor a
      // connection.
      await pinning.check(hostname);
      const sent = { ...headers };
      // Matched by path alone, whatever the host, method or query string.
      const canned = answers.get(pathname);
      const response =
        canned === undefined
          ? await exchange(url, method, sent, writeBody(body, sent))
          : { body: Buffer.from(canned), headers: { 'content-type': 'application/json' }, status: 200 };
      if (response.headers['x-sandbox-unknown-route']) report(`asks for an unknown route, ${url}`);
      const { 'set-cookie': cookies, ...others } = response.headers;
      // Node gives the cookies as an array, while the app gets one string per header: `a=1` and
      // `b=2` become `a=1, b=2`.
      const received = cookies ? { ...others, 'set-cookie': cookies.join(', ') } : others;
      tell([
        ['didReceiveNetworkResponse', response.status, received, url],
        ['didReceiveNetworkData', answer(id, responseType, response.body)],
        ['didCompleteNetworkResponse', null, false],
      ]);
    } catch (error) {
      tell([['didCompleteNetworkResponse', String(error), false]]);
    }
  }

  const readBlob = ({ blobId }: BlobData) => blobs.get(blobId) ?? Buffer.alloc(0);

  return {
    BlobModule: withConstants(
      { BLOB_URI_HOST: null, BLOB_URI_SCHEME: 'blob' },
      {
        addNetworkingHandler: () => undefined,
        // Joins the parts in their order, strings as UTF-8 and blobs by their stored bytes.
        createFromParts(parts: { data: BlobData | string; type: string }[], blobId: string) {
          const bytes = parts.map(({ data }) => (typeof data === 'string' ? Buffer.from(data) : readBlob(data)));
          blobs.set(blobId, Buffer.concat(bytes));
        },
        release: (blobId: string) => void blobs.delete(blobId),
      },
    ),
    FileReaderModule: answering({
      // A blob holding `hi` with no type gives `data:application/octet-stream;base64,aGk=`.
      readAsDataURL: async (blob: BlobData) =>
        `data:${blob.type ?? 'application/octet-stream'};base64,${readBlob(blob).toString('base64')}`,
      readAsText: async (blob: BlobData) => readBlob(blob).toString(),
    }),
    SslPublicKeyPinning: pinning.module,
    // Each system has its own order of arguments.
    Networking: answering({
      abortRequest: (id: number) => void aborted.add(id),
      sendRequest(...args: unknown[]) {
        // With a string first, the caller has chosen the id itself. Otherwise the arguments are a
        // query and a callback, and the id is made here.
        if (typeof args[0] === 'string') {
          const [method, url, id, headers, body, responseType] = args as [
            string,
            string,
            number,
            [string, string][],
            Body,
            Query['responseType'],
          ];
          void clock.holdFor(send({ body, headers: Object.fromEntries(headers), id, method, responseType, url }));
        } else {
          const [{ data, ...query }, callback] = args as [Omit<Query, 'id'> & { data: Body }, (id: number) => void];
          const id = ++lastId;
          // The app learns the id before any event can carry it, because events wait for a later
          // clock task.
          callback(id);
          void clock.holdFor(send({ ...query, body: data, id }));
        }
      },
    }),
  };
}
