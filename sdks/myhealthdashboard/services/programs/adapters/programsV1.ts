/*
 * Asks for the programs with the shared query and splits the answer into two views of the same
 * display programs. One keeps only the id with the member's indicators, the other is the Program
 * shape that the newer list gives too. Vendor programs pass through unchanged.
 */
import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import { PROGRAMS_QUERY } from '../programsQuery';
import type { Program, ProgramsV1Result } from '../types';
import type { DisplayProgramDTO, ProgramsV1Response } from '../wire';

function toProgram(program: DisplayProgramDTO): Program {
  // A program without hours gets an empty list, so readers of Program need no check.
  const hours = (program.hours?.regularHoursOfOperation ?? []).map(
    ({ closeTime, openTime, scheduleDay, timeZone }) => ({
      closes: closeTime,
      days: scheduleDay,
      opens: openTime,
      timezone: timeZone,
    }),
  );
  // The same hours array stands at the top level and under the telephone number, so changing one
  // changes the other. Without a number phoneInfo is empty, though hours may still be filled.
  return {
    chatInfo: {
      channelInquiryProgramCd: program.channelInquiryProgramCd,
      channelInquiryProgramDesc: program.channelInquiryProgramDesc,
      isChatAvailable: program.isChatAvailable,
    },
    hasDetailScreen: true,
    hours,
    id: program.displayProgramId,
    phoneInfo: program.phone ? [{ hours, number: program.phone }] : [],
    title: program.displayProgramNm,
  };
}

export class ProgramsV1Adapter extends AbstractAdapter<DashboardServiceContext> {
  transformRequest() {
    return { query: PROGRAMS_QUERY };
  }

  transformResponse({ data }: ProgramsV1Response): ProgramsV1Result {
    if (!data) throw new Error('The programs list has no data');
    const { displayPrograms = [], vendorPrograms = [] } = data.programs;
    return {
      displayPrograms: displayPrograms.map(({ displayProgramId, indicators }) => ({ displayProgramId, indicators })),
      programs: displayPrograms.map(toProgram),
      vendorPrograms,
    };
  }
}
