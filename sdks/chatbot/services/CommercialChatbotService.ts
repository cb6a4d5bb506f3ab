/*
 * Carries out the chatbot's operations over the network. A method picks an endpoint, fills in its
 * params, calls serviceProvider and, in most cases, lets an adapter turn the answer into what the
 * chat uses. Where an operation has two endpoints, isMigrated chooses between them on each call.
 * Plain reads go through read, which turns an error response into a throw; the other calls hand
 * their answer on as it came, to an adapter or, for closeChat, to the caller.
 */
import { isErrorResponse } from '@core/errors';
import type { CallServiceOptions, ServiceEndpoint } from '@core/service';
import { retry } from '@core/utils';
import { device } from '@platform/device';
import { vendorSettings } from '@platform/settings';

import { ChatbotFeatures } from '../contract';
import { isWithAgent } from '../utils/liveAgent';
import {
  AdvocateDetailsAdapter,
  CreateConversationIDAdapter,
  GetDigestAdapter,
  SendMessageAdapter,
} from './adapters/conversation';
import { RefreshConversationAdapter } from './adapters/refreshConversation';
import { CommercialUploadChatAttachmentAdapter, type UploadRequest } from './adapters/uploadChatAttachment';
import { ChatbotService, type LiveAgentClosureOrigin } from './ChatbotService';
import {
  ADVOCATE_DETAILS,
  CLOSE_CHAT,
  CLOSE_CHAT_V2,
  CREATE_CONVERSATION_ID,
  CREATE_CONVERSATION_ID_V2,
  DOWNLOAD_CHAT_ATTACHMENT,
  GET_DIGEST,
  GET_DIGEST_V2,
  REFRESH_CONVERSATION,
  REFRESH_CONVERSATION_V2,
  SEND_MESSAGE,
  SEND_MESSAGE_V2,
  UPLOAD_CHAT_ATTACHMENT,
} from './endpoints';
import type { RefreshRequest, SendMessageRequest } from './wire';

export class CommercialChatbotService extends ChatbotService {
  /**
   * Field initializers run after the base constructor, so this.context can be handed on here. Only
   * the refresh adapter gets it; the others are built without any state.
   */
  private readonly adapters = {
    advocateDetailsAdapter: new AdvocateDetailsAdapter(),
    createConversationIdAdapter: new CreateConversationIDAdapter(),
    getDigestAdapter: new GetDigestAdapter(),
    refreshConversationAdapter: new RefreshConversationAdapter(this.context),
    sendMessageAdapter: new SendMessageAdapter(),
    uploadChatAttachmentAdapter: new CommercialUploadChatAttachmentAdapter(),
  };

  /** The chat vendor's key for this build, no credential of the member. */
  private readonly token = vendorSettings.chatToken;

  private get brand() {
    return this.context.state.memberContext.brand?.primaryBrand;
  }

  async createConversationId() {
    const body = {
      targetedSrc: 'BOT',
      chatBotInfo: {
        transcriptFormat: 'BLOCKKIT',
        token: this.token,
        emulated: false,
        brandCode: this.brand,
        chatbotVersion: device.appVersion,
      },
    };
    // The mbrUid getter throws when the profile has no primaryId. Here it is read only in the
    // branch that needs it, so the migrated call works without one.
    const endpoint = this.isMigrated
      ? CREATE_CONVERSATION_ID_V2.setParams({})
      : CREATE_CONVERSATION_ID.setParams({ mbrUid: this.mbrUid });
    const answer = await this.serviceProvider.callService(endpoint, body);
    return this.adapters.createConversationIdAdapter.transformResponse(answer);
  }

  getDigest(isDynamic = false) {
    // The error check in read lies inside the retried function, so a refused answer counts as a
    // failed attempt just as a failed call does. The endpoint is chosen anew for each attempt.
    return retry({ maxAttempts: 2 }, async () => {
      const dynamic = String(isDynamic);
      const endpoint = this.isMigrated
        ? GET_DIGEST_V2.setParams({ dynamic, module: 'chat' })
        : GET_DIGEST.setParams({ mbrUid: this.mbrUid, dynamic, forModule: 'chat' });
      const answer = await this.read(endpoint, 'Failed to getDigest');
      return this.adapters.getDigestAdapter.transformResponse(answer);
    });
  }

  /**
   * The default is worked out at each call. An id that is passed in wins over the state, even
   * while an agent is there.
   */
  async sendMessage(request: SendMessageRequest, conversationId = this.getUsableConversationId()) {
    const endpoint = this.isMigrated
      ? SEND_MESSAGE_V2.setParams({ conversationId })
      : SEND_MESSAGE.setParams({ mbrUid: this.mbrUid, conversationId });
    const answer = await this.serviceProvider.callService(endpoint, request);
    return this.adapters.sendMessageAdapter.transformResponse(answer);
  }

  async refreshConversation(request: RefreshRequest) {
    // The same choice as for sendMessage, so that polling follows the conversation the messages go
    // to. The flag isLiveChatConversation in the request is the caller's and isn't derived from
    // this id.
    const conversationId = this.getUsableConversationId();
    const endpoint = this.isMigrated
      ? REFRESH_CONVERSATION_V2.setParams({ conversationId })
      : REFRESH_CONVERSATION.setParams({ mbrUid: this.mbrUid, conversationId });
    const answer = await this.serviceProvider.callService(endpoint, request);
    return this.adapters.refreshConversationAdapter.transformResponse(answer);
  }

  async closeChat(
    closureOrigin: LiveAgentClosureOrigin,
    conversationId = this.context.state.liveAgent?.conversationId,
  ) {
    // There is no falling back to the bot's conversation, because this request closes a live chat
    // only. As the method is async, the caller sees a rejection.
    if (!conversationId) throw new Error('Tried to disconect a chat not open!');
    const endpoint = this.isMigrated ? CLOSE_CHAT_V2 : CLOSE_CHAT;
    // Unlike the other operations with two endpoints, this one names the member in both, so it
    // fails without a primaryId even after the migration.
    return this.serviceProvider.callService(endpoint.setParams({ mbrUid: this.mbrUid, conversationId }), {
      isLiveChatConversation: true,
      closureOrigin,
    });
  }

  async uploadChatAttachment(upload: UploadRequest, onUploadProgress?: CallServiceOptions['onUploadProgress']) {
    const { uploadChatAttachmentAdapter } = this.adapters;
    // The form is built before the call, so a file the adapter refuses is not sent at all.
    const form = uploadChatAttachmentAdapter.transformRequest(upload);
    const endpoint = UPLOAD_CHAT_ATTACHMENT.setParams({ conversationId: upload.conversationId });
    const answer = await this.serviceProvider.callService(endpoint, form, { onUploadProgress });
    return uploadChatAttachmentAdapter.transformResponse(answer);
  }

  async downloadChatAttachment({ attachmentId, conversationId }: { attachmentId?: string; conversationId?: string }) {
    const endpoint = DOWNLOAD_CHAT_ATTACHMENT.setParams({ conversationId, attachmentId });
    const answer = await this.read(endpoint, 'Failed to downloadChatAttachment');
    // An empty string counts as no content too, so the caller can rely on getting some base64.
    if (!answer) throw new Error('The attachment has no content');
    return answer;
  }

  async getAdvocateDetails() {
    // The flag comes before mbrUid is read: while it is off, a profile without a primaryId gives
    // undefined instead of an error.
    if (!this.context.features.isEnabled(ChatbotFeatures.ADVOCATE_DETAILS)) return undefined;
    const endpoint = ADVOCATE_DETAILS.setParams({ mbrUid: this.mbrUid });
    const answer = await this.read(endpoint, 'Failed to getAdvocateDetails');
    return this.adapters.advocateDetailsAdapter.transformResponse(answer);
  }

  private get isMigrated(): boolean {
    return this.context.features.isEnabled(ChatbotFeatures.MEDBOT_FED_MIGRATION);
  }

  /** Whom a message is for: the agent for as long as one is called or there, else the bot. */
  private getUsableConversationId(): string {
    const { conversationId, liveAgent } = this.context.state;
    // With bot-1 and an agent's live-1 in the state, this gives live-1 while isWithAgent holds and
    // bot-1 afterwards. An agent without an id leads to the bot as well.
    return (isWithAgent(liveAgent) && liveAgent?.conversationId) || conversationId;
  }

  /** Nothing that the chat reads has a code of its own. */
  private async read<TResponse>(endpoint: ServiceEndpoint<TResponse>, refusal: string) {
    const answer = await this.serviceProvider.callService(endpoint);
    // callService can resolve with an error response, which would otherwise reach an adapter as if
    // it were data. What callService itself rejects with passes through unchanged.
    if (isErrorResponse(answer)) throw new Error(refusal);
    return answer;
  }
}
