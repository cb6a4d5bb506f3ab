import { onNotFound } from '@core/errors';
import { getMbrUid } from '@core/models';
import type { ChatHours } from '@sdks/engagement';

import { type BusinessContext, hostService } from '../../business';
import {
  GET_PROGRAM_CHAT_HOURS,
  type OpenTime,
  type ProgramChatHoursResponse,
  type TolvaProgramChatHoursResponse,
} from './endpoints';

interface ChatHoursService {
  /** The regular hours of the chat about a program; none when the program has no chat. */
  getChatHours: (programCode: string) => Promise<ChatHours[]>;
}

const hasTimes = ({ closeTime, openTime, scheduleDay }: OpenTime) => Boolean(scheduleDay || (openTime && closeTime));

function commercialChatHours({ serviceProvider, state }: BusinessContext): ChatHoursService {
  const mbrUid = getMbrUid(state.current.memberContext);
  return {
    async getChatHours(programCode) {
      const endpoint = GET_PROGRAM_CHAT_HOURS.setParams({ mbrUid });
      const answer = await serviceProvider.callService(endpoint).catch(onNotFound<ProgramChatHoursResponse>({}));
      const topics = 'topicsInfo' in answer ? (answer.topicsInfo ?? []) : [];
      const topic = topics.find(({ additionalInfo }) => additionalInfo?.programCode === programCode);
      return (topic?.simpleOpenSchedule ?? []).filter(hasTimes).map(({ closeTime, openTime, scheduleDay }) => ({
        closeTime: closeTime ?? '',
        openTime: openTime ?? '',
        scheduleDay: scheduleDay ?? '',
        timeZone: topic?.timeZone ?? '',
      }));
    },
  };
}

function tolvaChatHours({ serviceProvider }: BusinessContext): ChatHoursService {
  return {
    async getChatHours(programCode) {
      const answer = await serviceProvider.callService(GET_PROGRAM_CHAT_HOURS);
      const topics: TolvaProgramChatHoursResponse = Array.isArray(answer) ? answer : [];
      const hours = topics.find(({ topicCode }) => topicCode === programCode)?.chatHours?.regularHoursOfOperation;
      return (hours ?? []).map(({ scheduledDay, ...times }) => ({ ...times, scheduleDay: scheduledDay }));
    },
  };
}

export const getChatHoursService = hostService((businessContext): ChatHoursService =>
  businessContext.forLine({ COMMERCIAL: commercialChatHours, TOLVA: tolvaChatHours })(businessContext),
);
