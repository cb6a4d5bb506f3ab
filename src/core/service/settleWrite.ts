import { CustomError, isAnswerLost, withTimeout } from '../errors';
import { delay } from '../utils/timing';

/** A write was sent, and nobody can tell whether it arrived. The content's `cannotTell` says where to look for it. */
export class UnsettledWriteError extends CustomError {
  constructor(cause: unknown) {
    super('The answer was lost, and nothing tells whether the write arrived', { cause });
  }
}

/** How long the member waits for the look, whose answer may be lost as well. */
const TIME_LIMIT = 15_000;
/** The back end may still be at it when the connection breaks. */
const SECOND_LOOK_AFTER = 2000;

/**
 * For a write that must not come twice. A lost answer is no refusal, so `find` looks whether the write arrived: by what
 * was sent, or by what was there before. What it finds stands for the answer. If it finds nothing the write fails like
 * every other, and can be tried again. Where nothing can tell, it fails with an `UnsettledWriteError`.
 */
export async function settleWrite<T>(write: () => Promise<T>, find?: () => Promise<T | false | undefined>): Promise<T> {
  try {
    return await write();
  } catch (error) {
    if (!isAnswerLost(error)) throw error;
    if (!find) throw new UnsettledWriteError(error);
    const found = await withTimeout({ name: 'The look for a write', timeout: TIME_LIMIT }, async () => {
      const first = await find();
      if (first) return first;
      await delay(SECOND_LOOK_AFTER);
      return find();
    }).catch(() => {
      throw new UnsettledWriteError(error);
    });
    if (found) return found;
    throw error;
  }
}

/** For what does no harm twice, as a choice that replaces the last one: after a lost answer it is simply sent again. */
export function settleByRepeating<T>(write: () => Promise<T>): Promise<T> {
  return write().catch((error: unknown) => {
    if (isAnswerLost(error)) return write();
    throw error;
  });
}

/** How long a write waits to learn what was there before it. */
const PREPARATION_TIME_LIMIT = 5000;

/**
 * `settleWrite` for what adds an entry to a list. `listIds` is read before and, if the answer is lost, after it, past every
 * cache: an older entry, however alike, is not taken for the new one. `toAnswer` makes the answer from the new id.
 */
export async function settleAddition<T>(
  write: () => Promise<T>,
  listIds: () => Promise<readonly string[]>,
  toAnswer: (id: string) => T,
): Promise<T> {
  const before = await withTimeout({ name: 'The list before a write', timeout: PREPARATION_TIME_LIMIT }, listIds).catch(
    () => undefined,
  );
  if (!before) return settleWrite(write);
  return settleWrite(write, async () => {
    const added = (await listIds()).find((id) => !before.includes(id));
    return added !== undefined && toAnswer(added);
  });
}

/**
 * `settleWrite` for what the back end itself refuses a second time, as an account that exists. After a lost answer the
 * write is sent again, and `isRefusedAsSecond` tells by its refusal that the first one arrived. `key` names what was sent,
 * so that this also holds for the member's next try.
 */
export function createRepeater(isRefusedAsSecond: (error: unknown) => boolean) {
  let sentKey: string | undefined;
  return {
    isUnsettled: (key: string) => sentKey === key,
    async run(key: string, write: () => Promise<unknown>): Promise<void> {
      const attempt = async () => {
        try {
          await write();
        } catch (error) {
          if (isAnswerLost(error)) sentKey = key;
          if (sentKey !== key || !isRefusedAsSecond(error)) throw error;
        }
        return true;
      };
      await settleWrite(attempt, attempt);
    },
  };
}
