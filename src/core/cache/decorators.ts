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

/** Holds the result of a method without arguments. Drop it with `this.simpleCaches.get(name)?.clearCache()`. */
export function simpleCache(_prototype: object, name: string, descriptor: PropertyDescriptor): void {
  wrapMethod(descriptor, (owner, run) => {
    owner.simpleCaches ??= new Map();
    return cacheOf(owner.simpleCaches, name, SimpleCache).getCachedOrExecute(run);
  });
}

/** Holds a method's results by the content of its arguments. Drop them with `this.mappedCaches.get(name)?.invalidate()`. */
export function mappedCache(_prototype: object, name: string, descriptor: PropertyDescriptor): void {
  wrapMethod(descriptor, (owner, run, args) => {
    owner.mappedCaches ??= new Map();
    return cacheOf(owner.mappedCaches, name, MappedCache<unknown, string>).getCachedOrExecute(run, argumentsKey(args));
  });
}
