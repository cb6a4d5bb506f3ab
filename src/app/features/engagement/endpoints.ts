import { endpointsOf, http } from '@core/service';

export interface OpenTime {
  closeTime?: string;
  openTime?: string;
  scheduleDay?: string;
}

/** The two lines answer differently. */
export interface ProgramChatHoursResponse {
  topicsInfo?: {
    additionalInfo?: { programCode?: string };
    simpleOpenSchedule?: OpenTime[];
    timeZone?: string;
    topic?: string;
  }[];
}

export type TolvaProgramChatHoursResponse = {
  chatHours?: {
    regularHoursOfOperation?: { closeTime: string; openTime: string; scheduledDay: string; timeZone: string }[];
  };
  topicCode: string;
}[];

export const engagementHostEndpoints = {
  GET_PROGRAM_CHAT_HOURS: http.get<ProgramChatHoursResponse | TolvaProgramChatHoursResponse>('/engagement/chat/hours'),
};

export const { GET_PROGRAM_CHAT_HOURS } = endpointsOf(engagementHostEndpoints);
