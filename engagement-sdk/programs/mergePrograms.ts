import { consoleLog, retry } from '@core/utils';

import { EngagementFeatures } from '../contract';
import type { ProgramsResult, ProgramUIModel } from './data/types';
import type { ProgramsService } from './services/ProgramsService';

/** The newer list is an extra: without it the member still has the others. */
export async function readProgramsV2(
  programsService: ProgramsService,
  enabledFlags: ReadonlySet<string>,
): Promise<ProgramUIModel[]> {
  if (!enabledFlags.has(EngagementFeatures.PROGRAMS_V2)) return [];
  try {
    return await retry({ maxAttempts: 2 }, () => programsService.getProgramsV2());
  } catch (error) {
    consoleLog.warn('Could not read the newer programs', error);
    return [];
  }
}

/** Featured programs come first: the newer ones, or else the first of the others. */
export function mergePrograms(
  { displayPrograms }: Pick<ProgramsResult, 'displayPrograms'>,
  newer: ProgramUIModel[],
): ProgramUIModel[] {
  const [first, ...others] = displayPrograms;
  if (newer.length > 0 || !first) return [...newer, ...displayPrograms];
  return [{ ...first, isFeatured: true }, ...others];
}
