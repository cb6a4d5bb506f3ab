import { startTransition, useCallback, useEffect, useMemo, useState } from 'react';

import { mountReader } from './mountedReaders';
import type { ResourceArguments } from './resources';
import {
  claimResource,
  type Loader,
  releaseFailure,
  type Resource,
  resourceKey,
  type ResourceReader,
  resourcesOf,
  takeResource,
} from './resourceStore';

/** Switches to the resource of other arguments. */
export type ResourceUpdate<A extends unknown[]> = (...args: ResourceArguments<A>) => void;

interface Held<T> {
  args: unknown[];
  resource?: Resource<T>;
}

const readNothing = () => undefined;

function useResource<T>(enabled: boolean, fn: Loader<T, never>, args: unknown[]) {
  const first = useMemo<Held<T>>(
    () => ({ args, resource: enabled ? claimResource(fn, args) : undefined }),
    // oxlint-disable-next-line react/exhaustive-deps -- later arguments count only once they are given to `update`
    [enabled, fn],
  );
  const [updated, setUpdated] = useState<{ replaces: Held<T>; held: Held<T> }>();
  const held = updated?.replaces === first ? updated.held : first;
  const { resource } = held;

  // Once this render is on screen the hook holds the failure itself.
  useEffect(() => {
    if (resource) releaseFailure(resource);
  });

  const update = useCallback(
    (...nextArgs: unknown[]) => {
      const stored = resourcesOf(fn).get(resourceKey(nextArgs));
      if (stored) releaseFailure(stored);
      setUpdated({ held: { args: nextArgs, resource: claimResource(fn, nextArgs) }, replaces: first });
    },
    [first, fn],
  );

  useEffect(() => {
    const { args: heldArgs, resource: shown } = held;
    if (!shown) return undefined;

    async function replaceOnceLoaded() {
      const next = takeResource(fn, heldArgs);
      await next.settled;
      if (next.outcome?.failed) return;
      startTransition(() =>
        setUpdated((now) => {
          const current = now?.replaces === first ? now.held : first;
          return current === held ? { held: { args: heldArgs, resource: next }, replaces: first } : now;
        }),
      );
    }

    return mountReader({
      fn,
      hasFailedWith: (error) => shown.outcome?.failed === true && shown.outcome.error === error,
      key: resourceKey(heldArgs),
      reload: (change) => {
        if (change?.isUncertain && shown.outcome?.failed === false) void replaceOnceLoaded();
        else update(...heldArgs);
      },
    });
  }, [first, fn, held, update]);

  return [resource?.read ?? readNothing, update];
}

/**
 * Loads `fn(...args)` through the shared resource cache and gives its reader. `fn` is the cache key, so it must be
 * stable: a service's method or a module's function, never an inline one.
 */
export function useAsyncResource<T, A extends unknown[]>(
  fn: Loader<T, A>,
  ...args: ResourceArguments<A>
): [ResourceReader<T>, ResourceUpdate<A>];
export function useAsyncResource(fn: Loader<unknown, never>, ...args: unknown[]): unknown[] {
  return useResource(true, fn, args);
}

/** `useAsyncResource` that calls nothing, and reads as absent, while `condition` is false. */
export function useAsyncResourceWhen<T, A extends unknown[]>(
  condition: boolean,
  fn: Loader<T, A>,
  ...args: ResourceArguments<A>
): [ResourceReader<T | undefined>, ResourceUpdate<A>];
export function useAsyncResourceWhen(condition: boolean, fn: Loader<unknown, never>, ...args: unknown[]): unknown[] {
  return useResource(condition, fn, args);
}
