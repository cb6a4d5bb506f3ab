const NETWORK_ERROR = 'NETWORK_ERROR';

interface NetworkErrorOptions extends ErrorOptions {
  httpStatus?: number;
}

/** A call that got no answer. Its `data` has the shape of a remote call's, so that both are judged alike. */
export class NetworkError extends Error {
  override readonly name = 'NetworkError';
  readonly code = NETWORK_ERROR;
  readonly data: { code: typeof NETWORK_ERROR; httpStatus: number };

  constructor(message: string, { httpStatus = 0, ...options }: NetworkErrorOptions = {}) {
    super(message, options);
    this.data = { code: NETWORK_ERROR, httpStatus };
  }
}
