import { endpointsOf, http } from '@core/service';
import type { ChatHoursResponse, TolvaChatHoursResponse } from '@sdks/myhealthdashboard/services/programs/wire';

/** The Tolva line may answer with the bare list. */
export type ProgramChatHoursResponse = ChatHoursResponse | NonNullable<TolvaChatHoursResponse['chatDetails']>;

export const engagementHostEndpoints = {
  GET_PROGRAM_CHAT_HOURS: http.get<ProgramChatHoursResponse>('/engagement/chat/hours'),
};

export const { GET_PROGRAM_CHAT_HOURS } = endpointsOf(engagementHostEndpoints);
