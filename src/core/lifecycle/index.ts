import { withTimeout } from '../errors/withTimeout';
import { consoleLog } from '../utils/consoleLog';

export { INACTIVITY_LIMIT_SECONDS, signedOutClock } from './inactivity';
export { afterChange, announceChange, type Change, onChange, SHARED_TOPICS, type SharedTopic } from './changes';

/** Why the app lets go of a member. */
export type CleanUpReason = 'logout' | 'familySwitch';

/** `userInteraction` tells a logout that the member asked for from one that befell them. */
type CleanUp = (reason: CleanUpReason, userInteraction: boolean) => unknown;

// A clean-up that hangs must not keep a member signed in.
const CLEAN_UP_TIME_LIMIT = 3000;

const cleanUps = new Set<{ cleanUp: CleanUp }>();
let memberEpoch = 0;

/** Registers a clean-up for both logout and a family switch. Gives the function that takes it off the list. */
export function onMemberChange(cleanUp: CleanUp): () => void {
  const entry = { cleanUp };
  cleanUps.add(entry);
  return () => void cleanUps.delete(entry);
}

/** Registers a clean-up for what a family switch keeps, such as the session. */
export function onLogout(cleanUp: () => unknown): () => void {
  return onMemberChange((reason) => (reason === 'logout' ? cleanUp() : undefined));
}

/**
 * A number that changes whenever a member is let go. Caches compare it to empty themselves; an answer that was asked
 * for under an older number belongs to somebody else.
 */
export function getMemberEpoch(): number {
  return memberEpoch;
}

/** Call it before a wait. Gives the test of whether the member has been let go since. */
export function watchMember(): () => boolean {
  const startedIn = memberEpoch;
  return () => startedIn !== memberEpoch;
}

/**
 * Gives the answer only while the member stays who asked for it. After that it never comes, and neither does its failure:
 * whatever waits for it must open, say and store nothing in front of the next one.
 */
export function forThisMember<T>(answer: Promise<T>): Promise<T> {
  const hasMemberLeft = watchMember();
  return new Promise((resolve, reject) => {
    answer.then(
      (value) => !hasMemberLeft() && resolve(value),
      (error: unknown) => !hasMemberLeft() && reject(error),
    );
  });
}

/**
 * Empties every service cache and resource, starts every registered clean-up in order, and resolves once all have
 * ended. It never rejects.
 */
export async function runCleanUp(reason: CleanUpReason, userInteraction = false): Promise<void> {
  memberEpoch++;
  const running = Array.from(cleanUps).map(({ cleanUp }) =>
    withTimeout({ name: `${reason} clean-up`, timeout: CLEAN_UP_TIME_LIMIT }, async () =>
      cleanUp(reason, userInteraction),
    ).catch((error: unknown) => consoleLog.warn(`A ${reason} clean-up failed`, error)),
  );
  await Promise.all(running);
  // The member's screens stay mounted until logout ends, and may have filled the caches again meanwhile.
  if (reason === 'logout') memberEpoch++;
}

let lastLogout: Promise<unknown> = Promise.resolve();

/** Runs the clean-ups, and only then `dropCredentials`: a clean-up may still call the back end for its member. */
export function runLogout(dropCredentials: () => Promise<unknown>, userInteraction = false): Promise<unknown> {
  const logout = runCleanUp('logout', userInteraction).then(dropCredentials);
  lastLogout = Promise.allSettled([lastLogout, logout]);
  return logout;
}

/** Resolves once no logout is under way. It would take a session that began before then with it. */
export function afterLogout(): Promise<unknown> {
  return lastLogout;
}
