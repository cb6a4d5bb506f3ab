import { onNotFound } from '@core/errors';
import { getMbrUid } from '@core/models';
import type { ChatHours } from '@sdks/engagement';
import { CommercialChatHoursAdapter, TolvaChatHoursAdapter } from '@sdks/myhealthdashboard';

import { type BusinessContext, hostService } from '../../business';
import { GET_PROGRAM_CHAT_HOURS, type ProgramChatHoursResponse } from './endpoints';

interface ChatHoursService {
  /** The regular hours of the chat about a program; none when the program has no chat. */
  getChatHours: (programCode: string) => Promise<ChatHours[]>;
}

/** Hours without a day are those of every day. */
const withDays = (hours: ChatHours[]) =>
  hours.map(({ scheduleDay, ...times }) => ({ ...times, scheduleDay: scheduleDay || 'Monday-Sunday' }));

const bodyOf = (answer: ProgramChatHoursResponse) => (Array.isArray(answer) ? { chatDetails: answer } : answer);

function commercialChatHours({ serviceProvider, state }: BusinessContext): ChatHoursService {
  const endpoint = GET_PROGRAM_CHAT_HOURS.setParams({ mbrUid: getMbrUid(state.current.memberContext) });
  return {
    async getChatHours(programCode) {
      const answer = await serviceProvider.callService(endpoint).catch(onNotFound<ProgramChatHoursResponse>({}));
      return withDays(new CommercialChatHoursAdapter().transformResponse(bodyOf(answer), programCode));
    },
  };
}

const tolvaChatHours = ({ serviceProvider }: BusinessContext): ChatHoursService => ({
  async getChatHours(programCode) {
    const answer = await serviceProvider.callService(GET_PROGRAM_CHAT_HOURS);
    return withDays(new TolvaChatHoursAdapter().transformResponse(bodyOf(answer), programCode));
  },
});

export const getChatHoursService = hostService((businessContext): ChatHoursService =>
  businessContext.forLine({ COMMERCIAL: commercialChatHours, TOLVA: tolvaChatHours })(businessContext),
);
