import { argumentsKey } from '../cache/argumentsKey';
import { CustomError, isAnswerLost, withTimeout } from '../errors';
import { onMemberChange } from '../lifecycle';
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

/** A list, and how many writes had arrived by then that may each have added to it. */
interface Snapshot {
  arrivals: number;
  ids: readonly string[];
}

interface Look<T> {
  find: () => Promise<T | false | undefined>;
  /** What tells this write from others. */
  sent: readonly unknown[];
  /** The list without this write. */
  before?: Snapshot;
}

let arrivals = 0;
/** The writes whose end nobody knows, by what was sent. */
const openWrites = new Map<string, Look<unknown>>();
/** The additions that are on their way, by what was sent. */
const additions = new Map<string, Promise<unknown>>();
onMemberChange(() => {
  openWrites.clear();
  additions.clear();
});

async function search<T>(find: Look<T>['find'], looks = 1): Promise<T | false | undefined> {
  const found = await find();
  if (found || looks === 1) return found;
  await delay(SECOND_LOOK_AFTER);
  return search(find, looks - 1);
}

/**
 * For a write that must not come twice. A lost answer is no refusal, so `find` looks whether the write arrived: by what
 * was sent, or by what was there before. What it finds stands for the answer. If it finds nothing, the back end may only
 * be slow to list it. Then, and where nothing can be looked for, the write fails with an `UnsettledWriteError`, and a
 * second press looks once more before it sends the same again.
 */
export async function settleWrite<T>(write: () => Promise<T>, look?: Look<T>): Promise<T> {
  const key = look && argumentsKey(look.sent);
  const isRepetition = key !== undefined && openWrites.has(key);
  const lookFor = (looks: number, cause?: unknown) =>
    withTimeout(
      { name: 'The look for a write', timeout: TIME_LIMIT },
      async () => look && search(look.find, looks),
    ).catch((error: unknown) => {
      throw new UnsettledWriteError(cause ?? error);
    });
  const close = (answer: T) => {
    // What is looked for by its content, as a booking, adds to no such list.
    if (!look || look.before) arrivals++;
    if (key !== undefined) openWrites.delete(key);
    return answer;
  };

  const earlier = isRepetition && (await lookFor(1));
  if (earlier) return close(earlier);
  try {
    return close(await write());
  } catch (error) {
    // The second may be refused for the very reason that the first has arrived.
    if (!isRepetition && !isAnswerLost(error)) throw error;
    if (look && key !== undefined) openWrites.set(key, look);
    const found = await lookFor(2, error);
    if (found) return close(found);
    throw new UnsettledWriteError(error);
  }
}

/** How long a write waits to learn what was there before it. */
const PREPARATION_TIME_LIMIT = 5000;

interface Addition<T> extends Pick<Look<T>, 'sent'> {
  listIds: () => Promise<readonly string[]>;
  /** Makes the answer from the new id. */
  toAnswer: (id: string) => T;
}

/**
 * `settleWrite` for what adds an entry to a list. Whoever goes back while it is on its way and sends the same once more
 * gets the answer to the first. `listIds` is read before and, if the answer is lost, after it, past every
 * cache: an older entry, however alike, is not taken for the new one, nor is that of another write since.
 */
export function settleAddition<T>(write: () => Promise<T>, addition: Addition<T>): Promise<T> {
  const key = argumentsKey(addition.sent);
  const ongoing = additions.get(key) as Promise<T> | undefined;
  const settled = ongoing ?? add(write, addition).finally(() => additions.delete(key));
  additions.set(key, settled);
  return settled;
}

async function add<T>(write: () => Promise<T>, { listIds, sent, toAnswer }: Addition<T>): Promise<T> {
  const readList = async (): Promise<Snapshot> => ({ ids: await listIds(), arrivals });
  const before =
    openWrites.get(argumentsKey(sent))?.before ??
    (await withTimeout({ name: 'The list before a write', timeout: PREPARATION_TIME_LIMIT }, readList).catch(
      () => undefined,
    ));
  if (!before) return settleWrite(write);

  const look = {
    before,
    async find() {
      const now = await readList();
      const added = now.ids.filter((id) => !look.before.ids.includes(id));
      const [id] = added;
      // Each write that has arrived meanwhile may have added one of them.
      if (id !== undefined && added.length > now.arrivals - look.before.arrivals) return toAnswer(id);
      look.before = now;
      return undefined;
    },
    sent,
  };
  return settleWrite(write, look);
}
