import { useCallback, useEffect, useMemo, useState } from 'react';

import type { ResourceArguments } from './resources';
import {
  claimResource,
  type Loader,
  releaseFailure,
  type Resource,
  resourceKey,
  type ResourceReader,
  resourcesOf,
} from './resourceStore';

/** Switches to the resource of other arguments. To force a new call, drop the cached one first. */
export type ResourceUpdate<A extends unknown[]> = (...args: ResourceArguments<A>) => void;

const readNothing = () => undefined;

function useResource<T>(enabled: boolean, fn: Loader<T, never>, args: unknown[]) {
  // oxlint-disable-next-line react/exhaustive-deps -- later arguments count only once they are given to `update`
  const first = useMemo(() => ({ resource: enabled ? claimResource(fn, args) : undefined }), [enabled, fn]);
  const [updated, setUpdated] = useState<{ replaces: typeof first; resource: Resource<T> }>();
  const { resource } = updated?.replaces === first ? updated : first;

  // Once this render is on screen the hook holds the failure itself.
  useEffect(() => {
    if (resource) releaseFailure(resource);
  });

  const update = useCallback(
    (...nextArgs: unknown[]) => {
      const held = resourcesOf(fn).get(resourceKey(nextArgs));
      if (held) releaseFailure(held);
      setUpdated({ replaces: first, resource: claimResource(fn, nextArgs) });
    },
    [first, fn],
  );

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
