import { argumentsKey } from '../cache/argumentsKey';
import { CustomError, isConnectionError, isOutcomeUnknown, isUnreadable, withTimeout } from '../errors';
import { onMemberChange } from '../lifecycle';
import { delay } from '../utils/timing';

/** A write was sent, and nobody can tell whether it arrived. The content's `cannotTell` says where to look for it. */
export class UnsettledWriteError extends CustomError {
  constructor(cause: unknown) {
    super('The answer was lost, and nothing tells whether the write arrived', { cause });
  }
}

/** How long a write waits to learn what was there before it. */
const PREPARATION_TIME_LIMIT = 5000;
/** How long the member waits for the look, whose answer may be lost as well. */
const TIME_LIMIT = 15_000;
/** The back end may still be at it when the connection breaks. */
const SECOND_LOOK_AFTER = 2000;

/** The answer that a write must have had, if it has arrived. */
type Found<T> = T | false | undefined;
type Find<T> = () => Promise<Found<T>>;

/** The writes that are on their way, by what was sent. */
const ongoing = new Map<string, Promise<unknown>>();
/** How to find those whose end nobody knows. */
const unsettled = new Map<string, Find<unknown>>();
onMemberChange(() => {
  ongoing.clear();
  unsettled.clear();
});

async function settle<T>(key: string, write: () => Promise<T>, prepare: () => Promise<Find<T>>): Promise<T> {
  const earlier = unsettled.get(key) as Find<T> | undefined;
  const find = earlier ?? (await prepare());
  const look = (search: Find<T>, cause?: unknown) =>
    withTimeout({ name: 'The look for a write', timeout: TIME_LIMIT }, search).catch((error: unknown) => {
      throw new UnsettledWriteError(cause ?? error);
    });

  const arrived = earlier && (await look(find));
  try {
    const answer = arrived || (await write());
    unsettled.delete(key);
    return answer;
  } catch (error) {
    const isLost = isOutcomeUnknown(error);
    if (!isLost && !earlier) throw error;
    unsettled.set(key, find);
    // The second may be refused for the very reason that the first has arrived.
    const found = await look(async () => (await find()) || delay(SECOND_LOOK_AFTER).then(find), error);
    // What the second press finds gone, the first may have used up.
    if (!found) throw isLost || error instanceof UnsettledWriteError ? new UnsettledWriteError(error) : error;
    unsettled.delete(key);
    return found;
  }
}

function once<T>(sent: readonly unknown[], write: () => Promise<T>, prepare: () => Promise<Find<T>>): Promise<T> {
  const key = argumentsKey(sent);
  const first = ongoing.get(key) as Promise<T> | undefined;
  const settled = first ?? settle(key, write, prepare).finally(() => ongoing.delete(key));
  ongoing.set(key, settled);
  return settled;
}

interface Look<T> {
  /** Left out where nothing can be looked for. */
  find?: Find<T>;
  /** What tells this write from others. */
  sent: readonly unknown[];
}

/**
 * For a write that must not come twice. Whoever sends the same again while it is on its way gets the answer to the first.
 * A lost answer is no refusal, so `find` looks whether the write arrived. If it finds nothing, the back end may only be
 * slow to list it: the write fails with an `UnsettledWriteError`, and a second press looks once more before it sends.
 */
export const settleWrite = <T>(write: () => Promise<T>, { find = async () => undefined, sent }: Look<T>) =>
  once(sent, write, async () => find);

interface Addition<TEntry, T> extends Pick<Look<T>, 'sent'> {
  idOf: (entry: TEntry) => string;
  /** Reads the list past every cache. */
  list: () => Promise<readonly TEntry[]>;
  /** Gives the answer if the entry says what was sent: others may add theirs meanwhile. */
  toAnswer: (entry: TEntry) => Found<T> | Promise<Found<T>>;
}

/** `settleWrite` for what adds an entry to a list: it has arrived if a new one says what was sent. */
export const settleAddition = <TEntry, T>(
  write: () => Promise<T>,
  { idOf, list, sent, toAnswer }: Addition<TEntry, T>,
) =>
  once(sent, write, async () => {
    const reading = list();
    await withTimeout({ name: 'The list before a write', timeout: PREPARATION_TIME_LIMIT }, () => reading).catch(
      (error: unknown) => {
        // Without a connection nothing is sent, and there is no doubt about it. What can't be read has come over one.
        if (isConnectionError(error) && !isUnreadable(error)) throw error;
      },
    );
    return async () => {
      // On a slow connection it comes later, and still tells what was there before.
      const known = (await reading.catch(() => undefined))?.map(idOf);
      const added = known ? (await list()).filter((entry) => !known.includes(idOf(entry))) : [];
      return (await Promise.all(added.map(async (entry) => toAnswer(entry)))).find(Boolean);
    };
  });
