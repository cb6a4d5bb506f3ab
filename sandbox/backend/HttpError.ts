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
