import { isSameContent } from '../cache/argumentsKey';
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
 * again, and `isRefusedAsSecond` tells by its refusal that the first one arrived. That also holds for the member's next
 * try, before which they may have changed something: `run` gives what the back end has, the `sent` of then or of now.
 */
export function createRepeater<T>(isRefusedAsSecond: (error: unknown, first: T, second: T) => boolean) {
  const unsettled: T[] = [];
  return {
    isUnsettled: (isMeant: (sent: T) => boolean) => unsettled.some(isMeant),
    async run(sent: T, write: () => Promise<unknown>): Promise<T> {
      const attempt = async () => {
        try {
          await write();
          return sent;
        } catch (error) {
          if (isAnswerLost(error) && !unsettled.some((other) => isSameContent(other, sent))) unsettled.push(sent);
          const [first, ...others] = unsettled.filter((each) => isRefusedAsSecond(error, each, sent));
          if (first === undefined) throw error;
          if (others.length > 0) throw new UnsettledWriteError(error);
          return first;
        }
      };
      return settleByRepeating(attempt).catch((error: unknown) => {
        throw isAnswerLost(error) ? new UnsettledWriteError(error) : error;
      });
    },
  };
}
