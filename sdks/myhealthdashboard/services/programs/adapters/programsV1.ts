import { AbstractAdapter } from '@core/service';

import type { DashboardServiceContext } from '../../serviceContext';
import type { Program, ProgramsV1Result } from '../types';
import type { DisplayProgramDTO, ProgramsV1Response } from '../wire';

const QUERY = `query {
  programs {
    displayPrograms {
      displayProgramId displayProgramNm sso hrsProgramCd hasLark staticUrl phone
      hours { regularHoursOfOperation { scheduledDay openTime closeTime timeZone } }
      channelInquiryProgramCd channelInquiryProgramDesc isChatAvailable
      displayMessage { isEnabled code }
      indicators { incentiveStatus incentiveReward vendorName }
    }
    vendorPrograms {
      title description email groupId hasDetailScreen hyperlink_text link mobileDataAnalytics modalUrl type
      vendorCode vendorName image { hash ext } programDetails { title description }
      contact { phone_num hours_of_operation { days opens closes timezone } }
    }
  }
}`;

function toProgram(program: DisplayProgramDTO): Program {
  const hours = (program.hours?.regularHoursOfOperation ?? []).map(
    ({ closeTime, openTime, scheduledDay, timeZone }) => ({
      closes: closeTime,
      days: scheduledDay,
      opens: openTime,
      timezone: timeZone,
    }),
  );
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
    return { query: QUERY };
  }

  transformResponse({ data }: ProgramsV1Response): ProgramsV1Result {
    if (!data) throw new Error('The programs list has no data');
    const { displayPrograms, vendorPrograms } = data.programs;
    return {
      displayPrograms: displayPrograms.map(({ displayProgramId, indicators }) => ({ displayProgramId, indicators })),
      programs: displayPrograms.map(toProgram),
      vendorPrograms,
    };
  }
}
