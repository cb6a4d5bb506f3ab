import { AbstractAdapter } from '@core/service';

import type { ChatHours } from '../types';
import type { ChatHoursResponse } from '../wire';

const cleanChatHours = (text: string) => text.split(';').map((line) => line.trim());

export abstract class ChatHoursAdapter extends AbstractAdapter {
  abstract transformResponse(body: ChatHoursResponse): ChatHours;
}

export class CommercialChatHoursAdapter extends ChatHoursAdapter {
  transformResponse({ topicsInfo = [] }: ChatHoursResponse): ChatHours {
    return {
      topics: topicsInfo.map(({ chatOpen, scheduleDesc }) => ({
        chatOpen: chatOpen === 'Y',
        scheduleDescription: scheduleDesc ? cleanChatHours(scheduleDesc) : [],
      })),
    };
  }
}

export class TolvaChatHoursAdapter extends ChatHoursAdapter {
  transformResponse(): never {
    throw new Error('Method not implemented.');
  }
}
