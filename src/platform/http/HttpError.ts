/**
 * Turns the reason why no answer came into an error with a fixed message.
 */
const MESSAGES = {
  network: 'Network request failed',
  timeout: 'Network request timed out',
  aborted: 'Network request was aborted',
};

export class HttpError extends Error {
  constructor(readonly reason: keyof typeof MESSAGES) {
    super(MESSAGES[reason]);
    // The name that `fetch` gives an abort, so checks for `AbortError` work here too.
    this.name = reason === 'aborted' ? 'AbortError' : 'HttpError';
  }
}
