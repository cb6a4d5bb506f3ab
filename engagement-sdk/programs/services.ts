/*
 * Offers the factory that builds the programs service for a scope, with a fresh transformer.
 */
import type { ServiceScope } from '../core/types';
import { ProgramsService } from './services/ProgramsService';
import { ProgramsTransformer } from './services/ProgramsTransformer';

export const programServices = {
  programsService: (scope: ServiceScope) => new ProgramsService(scope, new ProgramsTransformer()),
};
