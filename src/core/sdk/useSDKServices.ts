import { useEffect, useMemo, useState } from 'react';

import { AbstractService } from '../service/AbstractService';
import type { ServiceContext } from '../service/ServiceContext';
import { lazyValues } from '../utils/lazyParts';
import { refreshOnChange } from './resources';

type ServiceScope = Pick<ServiceContext, 'language' | 'serviceProvider'>;

/** One object for the whole mount that always holds the fields of the newest context. Services are built with it. */
export function useServiceContext<TContext extends object>(sdkContext: TContext): TContext {
  const [serviceContext] = useState(() => ({ ...sdkContext }));
  // Not in an effect: the screens below call services while they render.
  return Object.assign(serviceContext, sdkContext);
}

/**
 * Builds the services that the configuration names, each when it is first read. They are built again only for another
 * language or back end, which leaves their caches, and the resources keyed by their methods, behind.
 */
export function useSDKServices<
  TContext extends ServiceScope,
  TFactories extends { [K in keyof TFactories]: (context: TContext) => unknown },
>(sdkContext: TContext, config: { services: TFactories }): { [K in keyof TFactories]: ReturnType<TFactories[K]> };
export function useSDKServices(
  sdkContext: ServiceScope,
  config: { services: Record<string, (context: ServiceScope) => unknown> },
): object {
  const serviceContext = useServiceContext(sdkContext);
  const { inUse, services } = useMemo(
    () => {
      const built: AbstractService[] = [];
      const lazyServices = lazyValues(config.services, (build) => {
        const service = build(serviceContext);
        if (service instanceof AbstractService) built.push(service);
        return service;
      });
      return { inUse: built, services: lazyServices };
    },
    // oxlint-disable-next-line react/exhaustive-deps -- the host makes new factories with every configuration
    [sdkContext.language, sdkContext.serviceProvider],
  );
  useEffect(() => refreshOnChange(inUse), [inUse]);
  return services;
}
