/*
 * Builds the programs service for a given scope, with a new transformer on each call.
 */
import type { ServiceScope } from '../../core/types';
import { ProgramsService } from './ProgramsService';
import { ProgramsTransformer } from './ProgramsTransformer';

export const programServices = {
  programsService: (scope: ServiceScope) => new ProgramsService(scope, new ProgramsTransformer()),
};
