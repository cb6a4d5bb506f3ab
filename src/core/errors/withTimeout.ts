import { consoleLog } from '../utils/consoleLog';
import { CustomError } from './CustomError';

export class TimeoutError extends CustomError {
  constructor(readonly timeout: number) {
    super('timeout');
  }
}

/** Stops waiting for `work` after `timeout` milliseconds. The work itself runs on. */
export async function withTimeout<T>(
  { name, timeout }: { name: string; timeout: number },
  work: () => Promise<T>,
): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const expiry = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      consoleLog.warn(`${name} timed out after ${timeout} ms`);
      reject(new TimeoutError(timeout));
    }, timeout);
  });
  try {
    return await Promise.race([work(), expiry]);
  } finally {
    clearTimeout(timer);
  }
}
