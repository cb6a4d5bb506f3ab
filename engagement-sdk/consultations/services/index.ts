/*
 * Provides a factory that builds a `CpccService` for the scope it is given.
 */
import type { ServiceScope } from '../../core/types';
import { CpccService } from './CpccService';

export const consultationServices = {
  cpccService: (scope: ServiceScope) => new CpccService(scope),
};
