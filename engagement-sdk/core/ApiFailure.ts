/** A failed call as a value, so that whoever asked has to look at it. */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';
  readonly status?: number;

  constructor(failure: unknown) {
    super(failure instanceof Error ? failure.message : 'The back end refused');
    if (typeof failure === 'object' && failure && 'status' in failure && typeof failure.status === 'number')
      this.status = failure.status;
  }
}

export const hasFailed = (result: unknown): result is ApiFailure => result instanceof ApiFailure;

/** For code that can only go on with a result: rejects with the failure. */
export function resultOf<Result>(result: ApiFailure | Result): Result {
  if (hasFailed(result)) throw result;
  return result;
}
