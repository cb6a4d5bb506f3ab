import { rememberMethod } from '../cache/decorators';
import type { MappedCache } from '../cache/MappedCache';
import type { SimpleCache } from '../cache/SimpleCache';
import { getUIError, type UIErrorTexts } from '../errors/uiError';
import type { SharedTopic } from '../lifecycle';
import { getMbrUid } from '../models';
import type { Read } from './refreshAfter';
import type { BaseServiceContext } from './ServiceContext';
import type { ServiceProvider } from './ServiceProvider';

/** Base of every service. Its methods are bound once, so each can be handed out and serve as a resource key. */
export abstract class AbstractService<TContext extends BaseServiceContext = BaseServiceContext> {
  /** The caches of `@simpleCache` methods, by method name. */
  protected readonly simpleCaches = new Map<string, SimpleCache<unknown>>();
  /** The caches of `@mappedCache` methods, by method name. */
  protected readonly mappedCaches = new Map<string, MappedCache<unknown, string>>();

  constructor(protected readonly context: TContext) {
    bindMethods(this);
  }

  /** The methods whose answers a change makes stale, whoever makes it. */
  get staleAfter(): Partial<Record<SharedTopic, Read[]>> {
    return {};
  }

  protected get serviceProvider(): ServiceProvider {
    return this.context.serviceProvider;
  }

  protected get mbrUid(): string {
    const memberContext = this.context.state?.memberContext;
    if (!memberContext) throw new Error('memberContext not in state, cannot get mbrUid');
    return getMbrUid(memberContext);
  }

  /** Attaches the texts that the screen shows for this error. */
  protected getUIError<TError>(error: TError, extra: UIErrorTexts): TError {
    return getUIError(error, extra);
  }
}

/** The answer of an operation that a line of business does not offer. */
export function notImplemented(): Promise<never> {
  return Promise.reject(new Error('Method not implemented.'));
}

function bindMethods(service: object): void {
  let prototype: object = Object.getPrototypeOf(service);
  while (prototype !== AbstractService.prototype) {
    for (const [name, { value }] of Object.entries(Object.getOwnPropertyDescriptors(prototype))) {
      // The chain is walked from the subclass up, so a name that is bound already is an override.
      if (name === 'constructor' || typeof value !== 'function' || Object.hasOwn(service, name)) continue;
      const bound = value.bind(service);
      rememberMethod(bound, service, name);
      Object.defineProperty(service, name, { value: bound, configurable: true, writable: true });
    }
    prototype = Object.getPrototypeOf(prototype);
  }
}
