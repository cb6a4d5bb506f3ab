/** A failed call as a value, so that whoever asked has to look at it. */
export class ApiFailure extends Error {
  override readonly name = 'ApiFailure';
  readonly status?: number;

  constructor(
    failure: unknown,
    /** What has failed, for the log. */
    readonly description?: string,
  ) {
    // A refusal is the whole response, and that has no place in a log.
    const cause = failure instanceof Error ? failure : undefined;
    super(cause?.message ?? 'The back end refused', { cause });
    if (typeof failure === 'object' && failure && 'status' in failure && typeof failure.status === 'number')
      this.status = failure.status;
  }
}

/** Gives what a load asks for a log line of its own: `ask().catch(failWith('Error in asking'))`. */
export const failWith =
  (description: string) =>
  (failure: unknown): never => {
    throw new ApiFailure(failure, description);
  };

export const hasFailed = (result: unknown): result is ApiFailure => result instanceof ApiFailure;

/** For code that can only go on with a result: rejects with the failure. */
export function resultOf<Result>(result: ApiFailure | Result): Result {
  if (hasFailed(result)) throw result;
  return result;
}
