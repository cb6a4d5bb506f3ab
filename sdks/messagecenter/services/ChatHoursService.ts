import { MappedCache } from '@core/cache';
import type { Features } from '@core/features';
import { AbstractService, type BaseServiceContext } from '@core/service';
import { ChatbotFeatures } from '@sdks/chatbot/contract';

import type { ChatHoursAdapter } from './adapters/chatHours';
import { GET_CHAT_HOURS, GET_CHAT_HOURS_V2 } from './endpoints';
import type { ChatHours } from './types';
import type { ChatHoursResponse } from './wire';

type ChatHoursContext = BaseServiceContext & { features: Pick<Features, 'enabledFeatures'> };

/** Whether an agent can be reached by chat about a topic, and when. */
export class ChatHoursService extends AbstractService<ChatHoursContext> {
  private readonly chatHoursCache = new MappedCache<ChatHoursResponse, string>();

  constructor(
    context: ChatHoursContext,
    private readonly chatHoursAdapter: ChatHoursAdapter,
  ) {
    super(context);
  }

  async getChatHours(topic: string): Promise<ChatHours> {
    const { mbrUid } = this;
    const isMigrated = this.context.features.enabledFeatures.has(ChatbotFeatures.MEDBOT_FED_MIGRATION);
    const body = await this.chatHoursCache.getCachedOrExecute(async () => {
      const answer = await this.serviceProvider.callService(
        isMigrated ? GET_CHAT_HOURS_V2.setParams({ topic }) : GET_CHAT_HOURS.setParams({ mbrUid, topic }),
      );
      // Kept, a garbled answer would close the chat until the next login.
      if (!answer.topicsInfo) throw new Error('The chat hours name no topics');
      return answer;
    }, topic);
    return this.chatHoursAdapter.transformResponse(body);
  }
}
