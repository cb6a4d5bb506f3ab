import { afterChange, announceChange, type Change, SHARED_TOPICS, type SharedTopic } from '../lifecycle';
import { resourceCache } from '../sdk/resources';

/** A service's method, whose answers are held. */
export type Read = (...args: never) => Promise<unknown>;

/** What holds answers: a service's method, a cache that a service keeps by hand, or whoever listens to a topic. */
export type Holder = SharedTopic | Read | { clearCache: () => void };

const isTopic = (holder: Holder): holder is SharedTopic => SHARED_TOPICS.some((topic) => topic === holder);

function dropAnswers(holder: Holder, change: Change): void {
  if (isTopic(holder)) announceChange(holder, change);
  else if (typeof holder === 'function') resourceCache(holder).clear(change);
  else holder.clearCache();
}

/**
 * Runs a write, and then has everything read anew that it may have changed. Also after a failure: the back end may have
 * done it all the same, and only its answer was lost.
 *
 *     await refreshAfter(() => this.serviceProvider.callService(UPDATE_INTERESTS, body), this.getInterests);
 */
export function refreshAfter<T>(write: () => Promise<T>, ...holders: readonly Holder[]): Promise<T> {
  return afterChange(write, (change) => holders.forEach((holder) => dropAnswers(holder, change)));
}
