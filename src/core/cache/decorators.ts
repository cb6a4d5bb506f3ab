import { argumentsKey } from './argumentsKey';
import { MappedCache } from './MappedCache';
import { SimpleCache } from './SimpleCache';

/** Where the decorators keep their caches, by method name. An entry exists once its method has been called. */
interface CacheOwner {
  simpleCaches?: Map<string, SimpleCache<unknown>>;
  mappedCaches?: Map<string, MappedCache<unknown, string>>;
}

type AsyncMethod = (...args: never[]) => Promise<unknown>;

function cacheOf<TCache>(caches: Map<string, TCache>, name: string, Cache: new () => TCache): TCache {
  const cache = caches.get(name) ?? new Cache();
  caches.set(name, cache);
  return cache;
}

function wrapMethod(
  descriptor: TypedPropertyDescriptor<AsyncMethod>,
  around: (owner: CacheOwner, run: () => Promise<unknown>, args: unknown[]) => Promise<unknown>,
): void {
  const method = descriptor.value;
  if (!method) throw new Error('Only a method can be cached');
  descriptor.value = function (this: CacheOwner, ...args) {
    return around(this, () => method.apply(this, args), args);
  };
}

/** Holds the result of a method without arguments. Drop it with `resourceCache(service.getX).clear()`. */
export function simpleCache(_prototype: object, name: string, descriptor: PropertyDescriptor): void {
  wrapMethod(descriptor, (owner, run) => {
    owner.simpleCaches ??= new Map();
    return cacheOf(owner.simpleCaches, name, SimpleCache).getCachedOrExecute(run);
  });
}

/** Holds a method's results by the content of its arguments. Drop them with `resourceCache(service.getX).clear()`. */
export function mappedCache(_prototype: object, name: string, descriptor: PropertyDescriptor): void {
  wrapMethod(descriptor, (owner, run, args) => {
    owner.mappedCaches ??= new Map();
    return cacheOf(owner.mappedCaches, name, MappedCache<unknown, string>).getCachedOrExecute(run, argumentsKey(args));
  });
}

const boundMethods = new WeakMap<object, { owner: CacheOwner; name: string }>();

/** Lets a method that was handed out on its own lead back to its cache. */
export function rememberMethod(boundMethod: object, owner: object, name: string): void {
  boundMethods.set(boundMethod, { owner, name });
}

/** Empties what a decorator holds behind a service's method: all of it, or the result of one call. */
export function emptyCacheBehind(boundMethod: object, key?: string): void {
  const method = boundMethods.get(boundMethod);
  if (!method) return;
  const { name, owner } = method;
  owner.simpleCaches?.get(name)?.clearCache();
  const results = owner.mappedCaches?.get(name);
  if (key === undefined) results?.clearCache();
  else results?.invalidateEntry(key);
}
