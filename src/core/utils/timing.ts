/** Resolves after `ms` milliseconds, or as soon as `signal` is aborted. */
export function delay(ms: number, signal?: AbortSignal): Promise<void> {
  return new Promise((resolve) => {
    const finish = () => {
      clearTimeout(timer);
      signal?.removeEventListener('abort', finish);
      resolve();
    };
    const timer = setTimeout(finish, signal?.aborted ? 0 : ms);
    signal?.addEventListener('abort', finish);
  });
}

export interface RetryOptions {
  maxAttempts: number;
  /** Milliseconds before the second attempt. */
  delay?: number;
  /** Doubles the wait after every attempt. */
  exponential?: boolean;
  signal?: AbortSignal;
}

/** Runs `fn` until it succeeds. Rejects with the last failure once the attempts are used up or `signal` is aborted. */
export async function retry<T>(options: RetryOptions, fn: () => Promise<T>): Promise<T> {
  const { maxAttempts, delay: wait = 500, exponential = false, signal } = options;
  let failure: unknown = new Error('Aborted before the first attempt');
  for (let attempt = 1; !signal?.aborted; attempt++) {
    try {
      return await fn();
    } catch (error) {
      failure = error;
    }
    if (attempt >= maxAttempts) break;
    await delay(exponential ? wait * 2 ** (attempt - 1) : wait, signal);
  }
  throw failure;
}

/** Runs operations one after another, in the order of the calls. One that fails does not hold up the next. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <T>(operation: () => Promise<T>): Promise<T> => {
    const result = last.then(operation);
    last = result.catch(() => undefined);
    return result;
  };
}
