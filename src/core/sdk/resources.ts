import { emptyCacheBehind } from '../cache/decorators';
import { type Change, onChange, SHARED_TOPICS } from '../lifecycle';
import type { AbstractService } from '../service';
import { reloadReaders } from './mountedReaders';
import {
  clearStore,
  type Loader,
  readUnclaimed,
  resourceKey,
  type ResourceReader,
  resourcesOf,
  takeResource,
} from './resourceStore';

/** The arguments of a loader. One that needs none also takes a single empty list. */
export type ResourceArguments<A extends unknown[]> = A | ([] extends A ? [none: []] : never);

/** Starts a call ahead of the component that will read it. */
export function preloadResource<T, A extends unknown[]>(
  fn: Loader<T, A>,
  ...args: ResourceArguments<A>
): ResourceReader<T> {
  return takeResource<T>(fn, args).read;
}

/** Whoever catches what a reader throws must throw this on: it is how a component waits. */
export function isPendingSignal(thrown: unknown): thrown is Promise<void> {
  return thrown instanceof Promise;
}

/** Reads optional content: waits like the reader, but gives `fallback` in place of a failure. */
export function readOr<T, F>(reader: ResourceReader<T>, fallback: F): T | F {
  try {
    return reader();
  } catch (thrown) {
    if (isPendingSignal(thrown)) throw thrown;
    return fallback;
  }
}

export async function waitForAsyncResource<T>(reader: ResourceReader<T>): Promise<T> {
  try {
    return readUnclaimed(reader);
  } catch (thrown) {
    if (!isPendingSignal(thrown)) throw thrown;
    await thrown;
    return waitForAsyncResource(reader);
  }
}

interface ResourceCache {
  clear(): void;
}

interface LoaderResourceCache<A extends unknown[]> {
  /** After an uncertain change a screen keeps what it shows if that can't be read again. */
  clear(change?: Change): void;
  delete(...args: ResourceArguments<A>): void;
}

/**
 * What is held of one loader, to be dropped after a change. That also empties the cache which `@simpleCache` or
 * `@mappedCache` keeps behind it, and whatever is on screen loads again while its old content stays. Without a loader
 * it is everything that is held, and the screens keep what they show.
 */
export function resourceCache(): ResourceCache;
export function resourceCache<A extends unknown[]>(fn: Loader<unknown, A>): LoaderResourceCache<A>;
export function resourceCache(fn?: Loader<unknown, never>): ResourceCache | LoaderResourceCache<unknown[]> {
  if (!fn) return { clear: clearStore };
  return {
    clear(change) {
      emptyCacheBehind(fn);
      resourcesOf(fn).clear();
      reloadReaders(fn, { change });
    },
    delete(...args: unknown[]) {
      const key = resourceKey(args);
      emptyCacheBehind(fn, key);
      resourcesOf(fn).delete(key);
      reloadReaders(fn, { key });
    },
  };
}

/**
 * Until the function that it gives is called, drops the services' answers after each change that makes them stale. The
 * list may still grow.
 */
export function refreshOnChange(services: readonly AbstractService[]): () => void {
  const stops = SHARED_TOPICS.map((topic) =>
    onChange(topic, (change) =>
      services.forEach(({ staleAfter }) => staleAfter[topic]?.forEach((loader) => resourceCache(loader).clear(change))),
    ),
  );
  return () => stops.forEach((stop) => stop());
}
