/*
 * Makes the health news services on demand: nothing is created before a factory is called, and no
 * instance is kept here.
 */
import type { ServiceScope } from '../../core/types';
import { HealthNewsContentService } from './HealthNewsContentService';
import { HealthNewsService } from './HealthNewsService';

export const healthNewsServices = {
  healthNewsContentService: (scope: ServiceScope) => new HealthNewsContentService(scope),
  healthNewsService: (scope: ServiceScope) => new HealthNewsService(scope),
};
