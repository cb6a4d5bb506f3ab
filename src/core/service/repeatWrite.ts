import { isAnswerLost } from '../errors';
import { UnsettledWriteError } from './settleWrite';

/** For what does no harm twice, as a choice that replaces the last one: after a lost answer it is simply sent again. */
export function settleByRepeating<T>(write: () => Promise<T>): Promise<T> {
  return write().catch((error: unknown) => {
    if (isAnswerLost(error)) return write();
    throw error;
  });
}

/**
 * For what the back end itself refuses a second time, as an account that exists. After a lost answer the write is sent
 * again, and `isRefusedAsSecond` tells by its refusal that the first one arrived. `key` names what was sent, so that this
 * also holds for the member's next try.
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
      };
      await settleByRepeating(attempt).catch((error: unknown) => {
        throw isAnswerLost(error) ? new UnsettledWriteError(error) : error;
      });
    },
  };
}
