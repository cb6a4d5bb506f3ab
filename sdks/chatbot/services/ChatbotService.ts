import { AbstractService, type CallServiceOptions } from '@core/service';

import type { ChatbotServiceContext } from './ChatbotServiceContext';
import type {
  AdvocateDetails,
  ChatDirective,
  BlockKitItem,
  BlockKitModal,
  PendingAttachment,
  Skill,
  UnreadMessages,
} from './types';
import type { RefreshRequest, SendMessageRequest } from './wire';

export enum LiveAgentClosureOrigin {
  LOGOUT = 'LOGOUT',
  USER = 'USER',
}

export interface CreatedConversation {
  conversationId: string;
  seedBasedSkills?: Skill[];
  unreadMessageCount?: UnreadMessages;
}

/** What one poll has brought. */
export interface RefreshResult {
  newDirectives?: ChatDirective;
  newModal?: BlockKitModal;
  newNodes?: BlockKitItem[];
  /** With an agent: where the next answer begins, whichever directive this one has brought. */
  nextPosition?: number;
}

/** The way to the bot and the live agents. */
export abstract class ChatbotService extends AbstractService<ChatbotServiceContext> {
  protected override get mbrUid(): string {
    const primaryId = this.context.state.memberContext.profile?.primaryId;
    if (!primaryId) throw new Error('Missing User ID');
    return primaryId;
  }

  hasConversationId(): boolean {
    return Boolean(this.context.state.conversationId);
  }

  abstract createConversationId(): Promise<CreatedConversation>;
  abstract getDigest(dynamic?: boolean): Promise<Skill[]>;
  /** Without an id, to whomever the member is talking to. */
  abstract sendMessage(request: SendMessageRequest, conversationId?: string): Promise<unknown>;
  abstract refreshConversation(request: RefreshRequest): Promise<RefreshResult>;
  /** Without an id, the chat that is under way. */
  abstract closeChat(closureOrigin: LiveAgentClosureOrigin, conversationId?: string): Promise<unknown>;
  abstract uploadChatAttachment(
    upload: { conversationId: string; file: PendingAttachment },
    onUploadProgress?: CallServiceOptions['onUploadProgress'],
  ): Promise<{ documentNumber: string; name?: string }>;
  /** Nothing for a member without one. */
  abstract getAdvocateDetails(): Promise<AdvocateDetails | undefined>;
  /** Gives the file as base64. */
  abstract downloadChatAttachment(file: { conversationId?: string; attachmentId?: string }): Promise<string>;
}
