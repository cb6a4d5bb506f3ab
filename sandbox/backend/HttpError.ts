/** Thrown by a handler to answer with an error status. */
export class HttpError extends Error {
  constructor(
    readonly status: number,
    readonly body: string | object,
    readonly headers?: Record<string, string>,
  ) {
    super(typeof body === 'string' ? body : `HTTP ${status}`);
  }

  toResponse(): Response {
    return Response.json(typeof this.body === 'string' ? { message: this.body } : this.body, {
      status: this.status,
      headers: this.headers,
    });
  }
}

/** A test fails on this answer, since the app asked for something that the sandbox does not know. */
export function unknownRoute(what: string): HttpError {
  console.error(`Sandbox: nothing answers ${what}`);
  return new HttpError(404, `Nothing answers ${what}.`, { 'x-sandbox-unknown-route': 'true' });
}
