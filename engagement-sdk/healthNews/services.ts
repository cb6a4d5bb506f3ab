/*
 * Builds the health news services for a scope; each call makes a new instance, so sharing one is
 * up to the caller.
 */
import type { ServiceScope } from '../core/types';
import { HealthNewsContentService } from './services/HealthNewsContentService';
import { HealthNewsService } from './services/HealthNewsService';

export const healthNewsServices = {
  healthNewsContentService: (scope: ServiceScope) => new HealthNewsContentService(scope),
  healthNewsService: (scope: ServiceScope) => new HealthNewsService(scope),
};
