import { argumentsKey } from '../cache/argumentsKey';
import { getMemberEpoch } from '../lifecycle';

export type Loader<T, A extends unknown[]> = (...args: A) => Promise<T>;

/** Gives the value; suspends the rendering component while it loads; throws the failure. */
export type ResourceReader<T> = () => T;

type Outcome<T> = { failed: false; value: T } | { failed: true; error: unknown };

let readsClaim = true;

/** Reads on behalf of code that is not rendering, and so needs no failure held for it. */
export function readUnclaimed<T>(reader: ResourceReader<T>): T {
  readsClaim = false;
  try {
    return reader();
  } finally {
    readsClaim = true;
  }
}

export class Resource<T> {
  outcome: Outcome<T> | undefined;
  /** A render depends on it, so a failure has to stay in the store until that render has seen it. */
  claimed = false;
  readonly settled: Promise<void>;

  constructor(load: () => Promise<T>, onSettled: (resource: Resource<T>) => void) {
    const settle = (outcome: Outcome<T>) => {
      this.outcome = outcome;
      onSettled(this);
    };
    this.settled = new Promise<T>((resolve) => resolve(load())).then(
      (value) => settle({ failed: false, value }),
      (error: unknown) => settle({ failed: true, error }),
    );
  }

  readonly read: ResourceReader<T> = () => {
    if (!this.outcome) {
      if (readsClaim) this.claimed = true;
      throw this.settled;
    }
    if (this.outcome.failed) throw this.outcome.error;
    return this.outcome.value;
  };
}

/*
 * React throws away the state of a component that suspends on its first render, and renders it anew once the call has
 * settled. If a failure had left the store by then, that render would call again, and again, without ever showing the
 * error. So a claimed failure is held until it has been shown. One that nobody comes back for (the member left the
 * screen) is dropped once nothing has been loading for this long.
 */
const UNSEEN_FAILURE_LIFETIME = 3000;

let store = new WeakMap<object, Map<string, Resource<unknown>>>();
let memberEpoch = getMemberEpoch();
let loadingCount = 0;
let lastSettledAt = 0;
/** Each held failure, with the function that takes it out of the store. */
const heldFailures = new Map<Resource<unknown>, () => void>();

export function clearStore(): void {
  store = new WeakMap();
  heldFailures.clear();
}

export function resourcesOf<T>(fn: Loader<T, never>): Map<string, Resource<T>> {
  if (memberEpoch !== getMemberEpoch()) {
    memberEpoch = getMemberEpoch();
    clearStore();
  }
  const resources = store.get(fn) ?? new Map<string, Resource<unknown>>();
  store.set(fn, resources);
  // Everything under a function was loaded by that function.
  return resources as Map<string, Resource<T>>;
}

/** A single empty list stands for "no arguments". */
function actualArguments(args: readonly unknown[]): readonly unknown[] {
  const [first] = args;
  return args.length === 1 && Array.isArray(first) && first.length === 0 ? [] : args;
}

export function resourceKey(args: readonly unknown[]): string {
  return argumentsKey(actualArguments(args));
}

export function releaseFailure(resource: Resource<unknown>): void {
  heldFailures.get(resource)?.();
  heldFailures.delete(resource);
}

/** Lets the failed calls, or those that failed with `shown.error`, reach the back end again. */
export function releaseFailures(shown?: { error: unknown }): void {
  for (const resource of heldFailures.keys()) {
    if (!shown || (resource.outcome?.failed && resource.outcome.error === shown.error)) releaseFailure(resource);
  }
}

/** The resource of a call: the one in the store, or else a newly started one. */
export function takeResource<T>(fn: Loader<T, never>, args: readonly unknown[]): Resource<T> {
  if (loadingCount === 0 && Date.now() - lastSettledAt > UNSEEN_FAILURE_LIFETIME) releaseFailures();

  const resources = resourcesOf(fn);
  const key = resourceKey(args);
  const held = resources.get(key);
  if (held) return held;

  loadingCount++;
  const started = new Resource<T>(
    () => Reflect.apply(fn, undefined, actualArguments(args)),
    (resource) => {
      loadingCount--;
      lastSettledAt = Date.now();
      if (!resource.outcome?.failed) return;
      heldFailures.set(resource, () => resources.get(key) === resource && resources.delete(key));
      if (!resource.claimed) releaseFailure(resource);
    },
  );
  resources.set(key, started);
  return started;
}

export function claimResource<T>(fn: Loader<T, never>, args: readonly unknown[]): Resource<T> {
  const resource = takeResource(fn, args);
  resource.claimed = true;
  return resource;
}
